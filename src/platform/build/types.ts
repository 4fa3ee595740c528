import type { BuildSettings } from '../../../settings/types';

/** Facts of the running application, the same for the life of the process. */
export interface BuildFacts {
  /** The application's own bundle (package) identifier. */
  bundleId: string;
  buildNumber: string;
  appName: string;
  version: string;
  /** The release number of the application's own code; `version` is what the device reports. */
  release: string;
  /** Version of the operating system. */
  systemVersion: string;
  /** The API level on Android, the system's version on iOS. */
  platformVersion: number | string;
  /** The platform's name as the servers get it. */
  platformName: 'android' | 'ios';
  settings: BuildSettings;
}
