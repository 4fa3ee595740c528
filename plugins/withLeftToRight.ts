import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

/**
 * Android must not mirror the application for members whose phone is in Arabic or Hebrew: it speaks only Portuguese.
 * iOS mirrors an application only if it has texts in such a language.
 */
export const withLeftToRight: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const { $ } = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults);
    $['android:supportsRtl'] = 'false';
    // Without this the build stops at libraries that say otherwise.
    $['tools:replace'] = [$['tools:replace'], 'android:supportsRtl'].filter(Boolean).join();
    return mod;
  });
