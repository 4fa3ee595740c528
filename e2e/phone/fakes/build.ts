/*
 * Answers as the installation that the settings select, with its bundle id and name and the
 * version from `package.json`. The settings themselves travel as JSON in the manifest, under
 * `extra`.
 */
import project from '../../../package.json' with { type: 'json' };
import type { Fake } from '../device.ts';

export const fake: Fake = ({ settings }) => {
  const { bundleId, name } = settings.installations[settings.installation];
  return {
    expo: {
      ExponentConstants: { manifest: JSON.stringify({ extra: { settings } }), executionEnvironment: 'bare' },
      ExpoApplication: {
        applicationId: bundleId,
        applicationName: name,
        nativeApplicationVersion: project.version,
        nativeBuildVersion: '1',
      },
    },
  };
};
