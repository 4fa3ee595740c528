import { AndroidConfig, type ConfigPlugin, withAndroidStyles } from 'expo/config-plugins';

/**
 * The application has no dark look, so Android must not darken its fields and dialogs either. In dark mode some makers'
 * phones would even recolour all of it, and texts, icons and QR codes could vanish.
 */
export const withLightTheme: ConfigPlugin = (config) =>
  withAndroidStyles(config, (mod) => {
    const theme = mod.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (!theme?.$.parent.match(/DayNight|Light/))
      throw new Error('The Android theme has changed: nothing to make light.');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    AndroidConfig.Styles.assignStylesValue(mod.modResults, {
      add: true,
      parent: { name: 'AppTheme' },
      name: 'android:forceDarkAllowed',
      value: 'false',
      targetApi: '29',
    });
    return mod;
  });
