import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { join, resolve } from 'node:path';
import { parseEnv } from 'node:util';
import { readBuildSettings } from '../settings/index.ts';
import { run } from './processes.ts';

const scripts = resolve('node_modules/expo-constants/scripts');

// These builds take the machine's Node, which may not read TypeScript.
const env = { EXPO_NO_DOTENV: undefined, NODE_OPTIONS: '--no-experimental-strip-types' };

/** What Gradle runs at each build to embed the settings in the application. */
function embedForAndroid(project: string, folder: string, isRelease: boolean) {
  const cwd = join(project, 'android');
  const mode = isRelease ? 'production' : 'development';
  return run('node', [join(scripts, 'getAppConfig.js'), cwd, folder, 'android', 'false', mode], { cwd, env });
}

/** The same for Xcode, which names the folders in variables. */
function embedForIos(project: string, folder: string, isRelease: boolean) {
  const pods = join(project, 'ios/Pods');
  const names = { CONFIGURATION_BUILD_DIR: folder, PODS_ROOT: pods, PROJECT_DIR: pods, BUNDLE_FORMAT: 'shallow' };
  return run('bash', [join(scripts, 'get-app-config-ios.sh')], {
    env: { ...env, ...names, CONFIGURATION: isRelease ? 'Release' : 'Debug' },
  });
}

const example = await readFile('settings/example.env', 'utf8');

/** Gives a project the settings of an invented operator, with Firebase's files and a key for its application. */
export async function writeSettings(project: string) {
  const settings = example.replaceAll('./settings/sample/', './').replace('_KEY=sample', '_KEY=of-aurelva');
  await writeFile(join(project, '.env'), settings);
  for (const file of ['google-services.json', 'GoogleService-Info.plist']) {
    const sample = await readFile(join('settings/sample', file), 'utf8');
    await writeFile(join(project, file), sample.replace('com.example.zelumar', 'br.example.aurelva'));
  }
}

/** A build embeds exactly the settings of the project's .env. A release stops if the project has others. */
export async function findWrongSettings(project: string): Promise<string[]> {
  const file = join(project, '.env');
  const given = await readFile(file, 'utf8');
  const asEmbedded = (variables: NodeJS.Dict<string>) => `"settings":${JSON.stringify(readBuildSettings(variables))}`;
  const builds = [
    { name: 'the same settings', variables: given, says: asEmbedded(parseEnv(given)) },
    {
      name: 'a new build number',
      variables: given.replace('BUILD_NUMBER=1', 'BUILD_NUMBER=2'),
      says: 'other build settings: BUILD_NUMBER.',
    },
    { name: 'sample files', variables: example, says: 'for another application than br.example.aurelva' },
    {
      name: 'files for an id that begins like its own',
      variables: given.replace('br.example.aurelva:', 'br.example.aurel:'),
      says: 'for another application than br.example.aurel.',
    },
    {
      name: 'the sample key for maps',
      variables: given.replace('of-aurelva', 'sample'),
      says: { android: 'GOOGLE_MAPS_KEY is still the sample', ios: 'other build settings: GOOGLE_MAPS_KEY.' },
    },
    { name: 'no settings', variables: '', says: 'other build settings: API_HOST,' },
    { name: 'no settings, for debugging,', variables: '', says: asEmbedded({}), isRelease: false },
  ];

  const faults: string[] = [];
  const folder = join(project, 'embedded');
  await mkdir(folder);
  await mkdir(join(project, 'ios/Pods'));
  for (const { name, variables, says, isRelease = true } of builds) {
    await writeFile(file, variables);
    for (const [platform, embed, config] of [
      ['android', embedForAndroid, 'app.config'],
      ['ios', embedForIos, 'EXConstants.bundle/app.config'],
    ] as const) {
      const expected = typeof says === 'string' ? says : says[platform];
      const { ok, output } = await embed(project, folder, isRelease);
      const result = ok ? await readFile(join(folder, config), 'utf8') : output;
      if (!result.includes(expected)) faults.push(`A build with ${name} doesn't say ${expected}, but\n${result}`);
    }
  }
  return faults;
}
