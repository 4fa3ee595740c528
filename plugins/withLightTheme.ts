import { type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins';

/** The application has no dark look, so Android must not darken its fields and dialogs either. */
export const withLightTheme: ConfigPlugin = (config) =>
  withAndroidStyles(config, (mod) => {
    const theme = mod.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (!theme?.$.parent.match(/DayNight|Light/))
      throw new Error('The Android theme has changed: nothing to make light.');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    return mod;
  });
