/*
 * Adds a second activity to the generated Android project, in two parts: a Kotlin class written
 * into the package's folder and an entry in the manifest that declares it. Both are built from the
 * same class name and package name, which is what ties them together. On the phone the activity
 * shows the React component "incomingCall", apart from the main activity.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type ConfigPlugin, withAndroidManifest, withDangerousMod } from 'expo/config-plugins';

const NAME = 'IncomingCallActivity';

/**
 * "incomingCall" must be a name under which the JavaScript registers a component, or the screen
 * can't load. `BuildConfig` has no import, so the class has to be in the package where the build
 * generates it. The last override makes the back button close the activity together with its task.
 */
const source = (packageName: string) => `package ${packageName}

import android.os.Bundle
import com.corvenal.callsupport.CallActivity
import com.facebook.react.ReactActivity
import com.facebook.react.ReactActivityDelegate
import com.facebook.react.defaults.DefaultNewArchitectureEntryPoint.fabricEnabled
import com.facebook.react.defaults.DefaultReactActivityDelegate
import expo.modules.ReactActivityDelegateWrapper

class ${NAME} : ReactActivity() {
  // The navigation's screens can't be restored from a saved state.
  override fun onCreate(savedInstanceState: Bundle?) {
    CallActivity.open(this)
    super.onCreate(null)
  }

  override fun getMainComponentName(): String = "incomingCall"

  override fun createReactActivityDelegate(): ReactActivityDelegate =
    ReactActivityDelegateWrapper(
      this,
      BuildConfig.IS_NEW_ARCHITECTURE_ENABLED,
      object : DefaultReactActivityDelegate(this, mainComponentName, fabricEnabled) {
        // React would take this activity for the only one, and end the main one's pages and dialogs with it.
        override fun onDestroy() {
          reactDelegate?.unloadApp()
        }
      },
    )

  override fun invokeDefaultOnBackPressed() = finishAndRemoveTask()
}
`;

const withSource: ConfigPlugin<string> = (config, packageName) =>
  withDangerousMod(config, [
    'android',
    async (mod) => {
      // The folders follow the package: "com.example.app" gives app/src/main/java/com/example/app.
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/java', ...packageName.split('.'));
      await mkdir(folder, { recursive: true });
      // Replaces the file at each generation, so changes belong in the template above and not in
      // the Kotlin file.
      await writeFile(join(folder, `${NAME}.kt`), source(packageName));
      return mod;
    },
  ]);

const withEntry: ConfigPlugin<string> = (config, packageName) =>
  withAndroidManifest(config, (mod) => {
    const application = mod.modResults.manifest.application?.[0];
    const main = application?.activity?.find(({ $ }) => $['android:name'] === '.MainActivity');
    // The new entry copies `configChanges` from the main activity, so generation stops here if
    // that can't be found.
    if (!application?.activity || !main) throw new Error('AndroidManifest.xml has changed: it has no main activity.');
    // The leading dot makes Android complete the name with the application's package. With
    // `singleTask`, another launch reaches the activity that is already open instead of putting a
    // second one on top.
    const $ = {
      'android:name': `.${NAME}`,
      'android:configChanges': main.$['android:configChanges'],
      'android:exported': 'false',
      'android:launchMode': 'singleTask',
      'android:screenOrientation': 'portrait',
      // Only at first: the application takes it back when the call has ended.
      'android:showWhenLocked': 'true',
      // In the main activity's task, a press on the application's icon would end the call.
      'android:taskAffinity': `${packageName}.call`,
      'android:theme': '@style/AppTheme',
      'android:turnScreenOn': 'true',
      'android:windowSoftInputMode': 'adjustResize',
    } as const;
    // An entry from an earlier generation is taken out first, so repeated runs leave exactly one.
    application.activity = [...application.activity.filter((other) => other.$['android:name'] !== `.${NAME}`), { $ }];
    return mod;
  });

/** Gives Android the activity that a call notification launches, also over the phone's lock screen. */
export const withCallActivity: ConfigPlugin = (config) => {
  const packageName = config.android?.package;
  if (!packageName) throw new Error('The call activity needs the name of the Android package.');
  // This only registers the two steps, which run later, when the project is generated. Neither
  // reads what the other writes.
  return withSource(withEntry(config, packageName), packageName);
};
