import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';
import { startCrashReporting } from '../core/crash';
import { listenToNotifications } from '../notifications';
import { audio } from '../platform/audio';
import { callActivity } from '../platform/callActivity';
import { loadFonts } from '../platform/fonts';
import { pickers } from '../platform/pickers';
import { splash } from '../platform/splash';
import { protectSession } from '../session/encryption';
import { composeApplication } from './composition';
import { HeadlessCheck } from './ProviderApp';

const applicationName = { name: 'corvenal', displayName: 'corvenal' };

/**
 * Production builds don't contain the development pages. `require` without a type, because theirs need a browser's
 * types.
 */
const chooseRoot = (): ComponentType =>
  __DEV__ ? require('./development/start').chooseRoot(HeadlessCheck) : HeadlessCheck;

/** Starts the process. Runs once, before any screen. */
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
  // Once for each process, after the first drawing: nobody can have picked a file yet, so all copies are old.
  setTimeout(() => void pickers.clear().catch(() => undefined), 0);
  // Registers the root as "main", which is what the phone projects start. In a browser this also starts it.
  registerRootComponent(root);
}
