import type { Splash } from './types';

let cover: HTMLElement | undefined;

/** A white sheet over the page, as the phone's picture covers the application. */
export const splash: Splash = {
  keep: () => {
    if (cover || !globalThis.document) return;
    cover = document.createElement('div');
    cover.style.cssText = 'position: fixed; inset: 0; background: #fff; z-index: 2147483647';
    document.body.append(cover);
  },
  hide: () => {
    cover?.remove();
    cover = undefined;
  },
};
