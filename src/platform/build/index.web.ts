import Constants from 'expo-constants';
import type { BuildSettings } from '../../../settings/types';
import type { BuildFacts } from './types';

const settings: BuildSettings = Constants.expoConfig?.extra?.settings;

/** The host name chooses the installation: http://NAME.localhost. Each has its own storage, as each phone has. */
const name = globalThis.location?.hostname?.split('.')[0] ?? '';
const installation = settings.installations[name] ?? settings.installations[settings.installation];

/** The browser version reports itself as Android. */
export const build: BuildFacts = {
  bundleId: installation?.bundleId ?? '',
  buildNumber: '1',
  appName: installation?.name ?? '',
  version: Constants.expoConfig?.version ?? '',
  release: Constants.expoConfig?.version ?? '',
  systemVersion: '16',
  platformVersion: 36,
  platformName: 'android',
  settings,
};
