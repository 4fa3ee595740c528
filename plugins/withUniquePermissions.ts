import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/** The video library's plugin adds permissions that are there already, even a blocked one. The first entry holds. */
export const withUniquePermissions: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { manifest } = mod.modResults;
    const all = manifest['uses-permission'] ?? [];
    const names = all.map((permission) => permission.$['android:name']);
    manifest['uses-permission'] = all.filter((_, index) => names.indexOf(names[index] ?? '') === index);
    return mod;
  });
