import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { startCrashReporting } from '../core/crash';
import { listenToNotifications } from '../notifications';
import { audio } from '../platform/audio';
import { callActivity } from '../platform/callActivity';
import { loadFonts } from '../platform/fonts';
import { splash } from '../platform/splash';
import { protectSession } from '../session/encryption';
import { composeApplication } from './composition';
import { HeadlessCheck } from './ProviderApp';

const applicationName = { name: 'corvenal', displayName: 'corvenal' };

/** The development pages are in no production build. They load without their types, which need a browser's. */
const chooseRoot = (): ComponentType =>
  __DEV__ ? require('./development/start').chooseRoot(HeadlessCheck) : HeadlessCheck;

/** The start of the process. Runs once, before any screen. */
export function startApplication(): void {
  startCrashReporting();
  void splash.keep();
  loadFonts();
  const restored = composeApplication();
  listenToNotifications(() => restored.then(protectSession));
  const root = chooseRoot();
  AppRegistry.registerComponent(applicationName.name, () => root);
  callActivity.register(
    () => (require('./ProviderAppTelecare') as typeof import('./ProviderAppTelecare')).ProviderAppTelecare,
  );
  audio.registerPlaybackService();
  // The generated phone projects start a root named "main", and the browser version starts here.
  registerRootComponent(root);
}
