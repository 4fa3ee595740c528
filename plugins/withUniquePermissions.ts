import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/**
 * Removes permissions that the video library's plugin has added a second time, even one that is blocked. The first
 * entry stays.
 */
export const withUniquePermissions: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const all = manifest['uses-permission'] ?? [];
    const names = all.map((permission) => permission.$['android:name']);
    manifest['uses-permission'] = all.filter((_, index) => names.indexOf(names[index] ?? '') === index);
    return mod;
  });
