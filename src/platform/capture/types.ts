import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';

export interface Capture {
  /**
   * Draws a view at its own size, with the web pages in it, and gives an address that the share sheet takes. The view
   * needs `collapsable={false}`, and all of it on the screen: a view around it may scale it down for that.
   */
  png(view: RefObject<ComponentRef<typeof View> | null>): Promise<string>;
  /** Removes the picture. */
  release(address: string): void;
}
