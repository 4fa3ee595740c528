import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const NAME = 'app.notifee.core.NotificationReceiverActivity';

/**
 * The notification library lets every application on the phone start the activity that reports a press, and so answer a
 * call of its own making. The system starts it in our name, which needs no export.
 */
export const withPrivatePresses: ConfigPlugin = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = mod.modResults.manifest.application?.[0];
    if (!application) throw new Error('AndroidManifest.xml has changed: it has no application.');
    const $ = { 'android:name': NAME, 'android:exported': 'false', 'tools:replace': 'android:exported' } as const;
    const others = application.activity?.filter((activity) => activity.$['android:name'] !== NAME) ?? [];
    application.activity = [...others, { $ }];
    return mod;
  });
