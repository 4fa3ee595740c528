import { readFileSync } from 'node:fs';
import { writeFile } from 'node:fs/promises';
import { basename, join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

type Settings = Record<string, string | undefined>;

const NOTE = 'settings.json';

/** The settings that a project is generated with. Firebase's files are copied into it, so their content counts. */
const readAll = ({ android, ios }: ExpoConfig, settings: Settings) => ({
  ...settings,
  GOOGLE_SERVICES_ANDROID: readFileSync(`${android?.googleServicesFile}`, 'utf8'),
  GOOGLE_SERVICES_IOS: readFileSync(`${ios?.googleServicesFile}`, 'utf8'),
});

const withNote =
  (platform: 'android' | 'ios'): ConfigPlugin<Settings> =>
  (config, settings) =>
    withDangerousMod(config, [
      platform,
      async (mod) => {
        await writeFile(join(mod.modRequest.platformProjectRoot, NOTE), JSON.stringify(readAll(config, settings)));
        return mod;
      },
    ]);

function checkRelease(platform: 'android' | 'ios', config: ExpoConfig, settings: Settings) {
  const found: Settings = readAll(config, settings);
  const firebase = `GOOGLE_SERVICES_${platform.toUpperCase()}`;
  const id = `${config.ios?.bundleIdentifier}`;
  // The whole id: the sandbox's may begin like the members'.
  if (!found[firebase]?.split(/[^\w.-]+/).includes(id))
    throw new Error(`The build setting ${firebase} names a file for another application than ${id}.`);

  if (platform === 'android' && found.GOOGLE_MAPS_KEY === 'sample')
    throw new Error('The build setting GOOGLE_MAPS_KEY is still the sample: the maps would stay grey.');

  const noted: Settings = JSON.parse(readFileSync(join(platform, NOTE), 'utf8'));
  const names = Object.keys({ ...noted, ...found }).filter((name) => noted[name] !== found[name]);
  if (names.length > 0)
    throw new Error(
      `The ${platform} project was generated with other build settings: ${names.join(', ')}. ` +
        'Keep them in the file .env in the root, and run "npx expo prebuild" after each change.',
    );
}

/**
 * Gradle and Xcode read the settings again at each build. A release stops if they differ from those that the project
 * was generated with, because it would contain a mixture of both, and if some of them are still samples.
 */
export const withSameSettings: ConfigPlugin<Settings> = (config, settings) => {
  // Gradle and Xcode both run this script to embed the settings.
  const [, script = '', , , platform, , mode] = process.argv;
  if (basename(script) === 'getAppConfig.js' && mode === 'production')
    checkRelease(platform === 'ios' ? 'ios' : 'android', config, settings);
  return withNote('android')(withNote('ios')(config, settings), settings);
};
