import { type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const NAME = 'app.notifee.core.NotificationReceiverActivity';

/**
 * The notification library exports the activity that reports a press. Any application on the phone could start it, and
 * so answer a call that it has made up. The system starts the activity in our name, so it needn't be exported.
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
