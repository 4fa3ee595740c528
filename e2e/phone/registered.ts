import { globSync, readFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { askAutolinking } from '../../scripts/autolinking.ts';
import type { System } from './device.ts';

/** A React Native library, as the build links it. */
interface Library {
  root: string;
  platforms: { android?: { sourceDir: string; packageInstance: string } };
}

/** An Expo package, as the build links it. */
interface Package {
  projects?: { sourceDir: string; modules: { classifier: string }[] }[];
  pods?: { podspecDir: string }[];
  modules?: { class: string }[];
}

interface Source {
  file: string;
  text: string;
}

/** How a script asks for a native view or module that must be there. */
const needs =
  /uiViewClassName: ["'](\w+)|requireNativeComponent\)?\(["'](\w+)|getEnforcing\(["'](\w+)|NativeModules\.([A-Z]\w+)|requireNative(?:Module|View|ViewManager)\)?\(["'](\w+)/g;

/** Names that a library mentions, but that are never drawn or called on that phone. */
const unused = {
  android:
    /^(ExpoGo|EXDevLauncher|RNS(FullWindowOverlay|ScreenNavigationContainer)|RNSVGSvgView|RNMaps(Google\w+|Polygon))$/,
  ios: /^(ExpoGo|EXDevLauncher|RNSVGSvgViewAndroid|RCTPdfPageView|RNMaps(Callout|Circle|Overlay|Polyline|\w+Tile))$/,
};

const all = (text: string, pattern: RegExp) =>
  [...text.matchAll(pattern)].flatMap((match) => match.slice(1).find(Boolean) ?? []);

const quoted = ({ text }: Source) => all(text, /["'](\w+)["']/g);

const isBuilt = (file: string) => !/(^|\/)(node_modules|build|test|androidTest|paper|oldarch)\//.test(file);

function readSources(folder: string, files: string): Source[] {
  const withoutComments = (text: string) => text.replace(/\/\*[\s\S]*?\*\/|^\s*\/\/.*/gm, '');
  return globSync(files, { cwd: folder })
    .filter(isBuilt)
    .map((file) => ({ file, text: withoutComments(readFileSync(join(folder, file), 'utf8')) }));
}

/** The quoted texts in the linked classes and in the classes that those mention. Other classes register nothing. */
function follow(linked: string[], classes: Map<string, Source>): string[] {
  const reached = new Set(linked.filter((name) => classes.has(name)));
  const sources = new Set<Source>();
  for (const name of reached) {
    const source = classes.get(name);
    if (!source || sources.has(source)) continue;
    sources.add(source);
    for (const other of all(source.text, /\b([A-Z]\w+)/g)) if (classes.has(other)) reached.add(other);
  }
  return [...sources].flatMap(quoted);
}

const classesIn = (sources: Source[]) =>
  sources.flatMap((source) =>
    all(source.text, /\b(?:class|object|interface) (\w+)/g).map((name) => [name, source] as const),
  );

function onAndroid({ root, platforms: { android } }: Library): string[] {
  if (!android) return [];
  // The native interface of a new-style module is generated from a script, and the module's name is only in that
  // script.
  const specs = readSources(root, '{src,specs,codegenSpecs}/**/Native*.{ts,js}').map(
    (source) => [`${basename(source.file).replace(/\..*/, '')}Spec`, source] as const,
  );
  const classes = classesIn(readSources(android.sourceDir, 'src/**/*.{kt,java}'));
  return follow(all(android.packageInstance, /(\w+)\(/g), new Map([...specs, ...classes]));
}

/** On iOS each linked module registers itself, under a given name or its class's. */
function onIos({ root }: Library): string[] {
  const { ios = {} } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8')).codegenConfig ?? {};
  const listed = Object.values<object>(ios).flatMap(Object.keys);
  const sources = readSources(root, '{ios,apple}/**/*.{m,mm}');
  const found = sources.flatMap(({ text }) =>
    all(text, /RCT_EX(?:PORT|TERN)_MODULE\((\w+)|@implementation (\w+)|\b(\w+)Cls\(/g),
  );
  return [...listed, ...found, ...found.map((name) => name.replace(/Manager$/, ''))];
}

function inExpo({ projects = [], pods = [], modules = [] }: Package): string[] {
  const folders = [...projects.map(({ sourceDir }) => sourceDir), ...pods.map(({ podspecDir }) => podspecDir)];
  const sources = folders.flatMap((folder) => readSources(folder, '**/*.{kt,swift}'));
  const linked = [
    ...modules.map((module) => module.class),
    ...projects.flatMap((project) => project.modules.map(({ classifier }) => classifier.replace(/.*\./, ''))),
    ...sources.flatMap(({ text }) => all(text, /@ExpoModule\([\s\S]*?\bclass (\w+)/g)),
  ];
  return follow(linked, new Map(classesIn(sources)));
}

/** The names under which a phone finds native views and modules, React Native's own among them. */
export async function readRegistered(os: System): Promise<Set<string>> {
  const [{ dependencies, reactNativePath }, { modules }] = await Promise.all([
    askAutolinking<{ dependencies: Record<string, Library>; reactNativePath: string }>('react-native-config', os),
    askAutolinking<{ modules: Package[] }>('resolve', os === 'ios' ? 'apple' : os),
  ]);
  return new Set([
    ...readSources(reactNativePath, '{Libraries,src}/**/*.js').flatMap(quoted),
    ...Object.values(dependencies).flatMap(os === 'ios' ? onIos : onAndroid),
    ...modules.flatMap(inExpo),
  ]);
}

/** What the script needs and that phone doesn't have. */
export const findMissing = (os: System, script: string, registered: Set<string>): string[] =>
  [...new Set(all(script, needs))].filter((name) => !registered.has(name) && !unused[os].test(name));
