import type { ComponentType } from 'react';

/** Draws nothing, and keeps the screen on while it is drawn. If the system refuses, nothing happens. */
export type KeepAwakeComponent = ComponentType;
