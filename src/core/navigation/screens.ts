import type { ComponentType } from 'react';

type ScreenLoader = () => ComponentType<never>;

const loaders = new Map<string, ScreenLoader>();

/** Tells where the screens of features come from. A loader runs when its screen first opens. */
export function registerScreens(screens: Record<string, ScreenLoader>): void {
  for (const [name, loader] of Object.entries(screens)) loaders.set(name, loader);
}

export const findScreenLoader = (name: string) => loaders.get(name);
