import { mkdir, readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { findLibraries } from './autolinking.ts';
import { run } from './processes.ts';

/** What a library's `package.json` says of its generated code. */
interface CodegenConfig {
  name: string;
  jsSrcsDir: string;
  includesGeneratedCode?: boolean;
  android?: { javaPackageName: string };
}

async function runScript(name: string, parameters: string[], env = {}) {
  const command = [join('node_modules', name), ...parameters];
  const { ok, output } = await run('node', command, { env });
  if (!ok) throw new Error(`node ${command.join(' ')}\n${output}`);
}

/** Generates the code of one library, as Gradle does for each that it links. */
async function generateForAndroid(library: string, folder: string) {
  const { codegenConfig }: { codegenConfig?: CodegenConfig } = JSON.parse(
    await readFile(join(library, 'package.json'), 'utf8'),
  );
  if (!codegenConfig || codegenConfig.includesGeneratedCode) return;
  const { name, jsSrcsDir, android } = codegenConfig;
  const schema = join(folder, `${name}.json`);
  const toSchema = '@react-native/codegen/lib/cli/combine/combine-js-to-schema-cli.js';
  await runScript(toSchema, ['--platform', 'android', schema, join(library, jsSrcsDir)]);
  await runScript('react-native/scripts/generate-specs-cli.js', [
    ...['--platform', 'android', '--schemaPath', schema, '--outputDir', join(folder, name), '--libraryName', name],
    ...(android ? ['--javaPackageName', android.javaPackageName] : []),
  ]);
}

/** As CocoaPods does for the whole project. The script never removes its temporary folders. */
const generateForIos = (project: string) =>
  runScript(
    'react-native/scripts/generate-codegen-artifacts.js',
    ['--path', project, '--outputPath', join(project, 'ios'), '--targetPlatform', 'ios'],
    { TMPDIR: project },
  );

/** Generates the native code that React Native's libraries are compiled with, as each phone's build does first. */
export async function generateCode(project: string) {
  const folder = join(project, 'codegen');
  await mkdir(folder);
  for (const library of await findLibraries()) await generateForAndroid(library, folder);
  await generateForIos(project);
}
