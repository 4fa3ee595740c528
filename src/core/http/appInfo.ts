import { build } from '../../platform/build';

/** The release number of the application's own code. */
export const version = build.release;

/** Facts of the running application. */
export const appInfo = {
  bundleId: build.bundleId,
  buildNumber: build.buildNumber,
  appName: build.appName,
  version: build.version,
  systemVersion: build.systemVersion,
};
