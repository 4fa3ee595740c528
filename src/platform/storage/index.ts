/*
 * Keeps texts in expo-sqlite's key-value store, handing each call straight on.
 */
import Store from 'expo-sqlite/kv-store';
import type { Storage } from './types';

export const storage: Storage = {
  getItem: (key) => Store.getItem(key),
  setItem: (key, value) => Store.setItem(key, value),
  removeItem: async (key) => {
    // Awaited, not returned, as the interface promises no value.
    await Store.removeItem(key);
  },
  getAllKeys: () => Store.getAllKeys(),
};
