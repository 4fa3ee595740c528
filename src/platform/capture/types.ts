import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

export interface Capture {
  /**
   * Draws a view at its own size, including web pages in it, and gives an address for the share sheet. The view needs
   * `collapsable={false}` and must be on the screen as a whole; a view around it may scale it down to fit.
   */
  png(view: RefObject<ComponentRef<typeof View> | null>): Promise<string>;
  /** Removes the picture. */
  release(address: string): void;
}
