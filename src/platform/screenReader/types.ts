import type { ComponentRef } from 'react';
import type { View } from 'react-native';

export type Spoken = ComponentRef<typeof View>;

/**
 * Takes the screen reader to something that it reads: a text, an entry or a control. It skips the plain views around
 * them.
 */
export type MoveReader = (view: Spoken | null | undefined) => void;
