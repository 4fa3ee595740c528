/*
 * Passes addresses and incoming links through React Native's `Linking`, and turns its subscription
 * object into a plain function that ends it.
 */
import { Linking, Platform } from 'react-native';
import { readIntent } from './intent';
import type { Links } from './types';

export const links: Links = {
  canOpen: async (url) => {
    try {
      return await Linking.canOpenURL(url);
    } catch {
      return false;
    }
  },
  open: async (url) => {
    // A refused `intent:` address makes `readIntent` throw before anything opens, which the caller
    // sees as a rejection.
    await Linking.openURL(Platform.OS === 'android' ? readIntent(url) : url);
  },
  initial: async () => (await Linking.getInitialURL()) ?? null,
  subscribe: (listener) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  openSettings: () => Linking.openSettings().catch(() => undefined),
};
