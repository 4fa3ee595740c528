import { build } from '../../platform/build';

/** Facts of the running application. */
export const appInfo = {
  bundleId: build.bundleId,
  buildNumber: build.buildNumber,
  appName: build.appName,
  version: build.version,
  systemVersion: build.systemVersion,
};
