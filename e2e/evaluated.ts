import type { BrowserContext, Page } from '@playwright/test';

interface SourceMap {
  /** One for each module of the script. */
  sections: { offset: { line: number }; map: { sources: string[] } }[];
}

/** The bundler defines each module through `__d`. Only the development server gives it the file's name. */
const recorder = `
  let define;
  window.evaluated = [];
  Object.defineProperty(window, '__d', {
    get: () => define,
    set(given) {
      define = (factory, id, needs, name) =>
        given((...all) => (evaluated.push(name ?? id), factory(...all)), id, needs, name);
    },
  });`;

/** From their next load on, the pages note the modules that they evaluate. */
export const recordModules = (context: BrowserContext) => context.addInitScript(`{${recorder}}`);

/** The files of an exported build by their numbers. A module ends with its number and what it needs. */
async function filesByNumber(page: Page): Promise<Map<number, string>> {
  const read = (ending: string) =>
    page.evaluate<string>(
      `fetch(document.querySelector('script[src*="/index-"]').src + '${ending}').then((file) => file.text())`,
    );
  const lines = (await read('')).split('\n');
  const { sections }: SourceMap = JSON.parse(await read('.map'));
  return new Map(
    sections.map(({ offset, map }, index) => {
      const code = lines.slice(offset.line, sections[index + 1]?.offset.line).join('\n');
      return [Number(code.match(/\},(\d+),(\[[\d,nul]*\]|\{.*\})\);$/m)?.[1]), `${map.sources[0]}`.slice(1)];
    }),
  );
}

/** The files that a page has evaluated so far, from the project's root. */
export async function evaluatedFiles(page: Page): Promise<string[]> {
  const modules = await page.evaluate<(string | number)[]>('evaluated');
  const files = modules.some((module) => typeof module === 'number') ? await filesByNumber(page) : undefined;
  return modules.map((module) =>
    typeof module === 'string' ? module : (files?.get(module) ?? 'node_modules/(a script of its own)/'),
  );
}
