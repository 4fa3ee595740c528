import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { Platform } from 'react-native';
import type { BuildFacts } from './types';

/** Facts of the running application and the settings of its build. */
export const build: BuildFacts = {
  bundleId: Application.applicationId ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  appName: Application.applicationName ?? '',
  version: Application.nativeApplicationVersion ?? '',
  release: Constants.expoConfig?.version ?? '',
  // On Android `Version` is the API level.
  systemVersion: Platform.OS === 'android' ? Platform.constants.Release : String(Platform.Version),
  platformVersion: Platform.Version,
  platformName: Platform.OS === 'ios' ? 'ios' : 'android',
  settings: Constants.expoConfig?.extra?.settings,
};
