import type { ComponentRef } from 'react';
import type { View, ViewProps } from 'react-native';

export type Spoken = ComponentRef<typeof View>;

/**
 * Takes the screen reader to something that it reads: a text, an entry or a control. It skips the plain views around
 * them.
 */
export type MoveReader = (view: Spoken | null | undefined) => void;

type Said = Pick<
  ViewProps,
  'accessibilityRole' | 'accessibilityValue' | 'aria-busy' | 'aria-checked' | 'aria-expanded' | 'aria-selected'
>;

/** What a control tells of itself, beside its name. */
export interface Says {
  choice(role: 'checkbox' | 'radio', isChosen: boolean): Said;
  tab(isOpen: boolean): Said;
  /** A button that opens and closes what belongs to it. */
  fold(isOpen: boolean): Said;
  busy(isBusy: boolean | undefined): Said;
}
