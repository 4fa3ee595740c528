// Copies the drawings that the application uses from the icon set into src/ui/icons/paths.ts.
import { readFile, writeFile } from 'node:fs/promises';
import { dashboardSymbols, kitSymbols } from '../src/ui/icons/symbols.ts';

const set = new URL('../node_modules/@material-symbols/svg-400/rounded/', import.meta.url);
const target = new URL('../src/ui/icons/paths.ts', import.meta.url);

/** Drawings are filled, unless their name ends in `_outline`. */
const fileOf = (name) => (name.endsWith('_outline') ? `${name.replace(/_outline$/, '')}.svg` : `${name}-fill.svg`);

async function readPath(name) {
  const drawing = await readFile(new URL(fileOf(name), set), 'utf8').catch(() => {
    throw new Error(`The icon set has no drawing named ${name}.`);
  });
  const path = drawing.match(/<path d="([^"]+)"\/><\/svg>/)?.[1];
  if (!path) throw new Error(`The drawing ${name} is not a single path.`);
  return `  ${name}: '${path}',`;
}

const names = [...new Set([...Object.values(dashboardSymbols), ...kitSymbols])].sort();
const lines = await Promise.all(names.map(readPath));

await writeFile(
  target,
  `// Written by scripts/icons.mjs; don't edit.\n// biome-ignore format: one drawing a line\nexport const paths = {\n${lines.join('\n')}\n} as const;\n`,
);
