import { readdir } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { type Services, startServices } from '../services/index.ts';
import { launch, newPhone } from './browser.ts';
import { serveSite } from './site.ts';

/** What a journey has: local services of its own and a phone-sized browser of its own. */
interface Stage {
  services: Services;
  /** Opens the application of an installation, as build settings name it: "zelumar", "brisalva", "sandbox". */
  open: (installation: string, path?: string) => Promise<Page>;
}

export type Journeys = Record<string, (stage: Stage) => Promise<void>>;

export interface Outcome {
  name: string;
  /** What went wrong; nothing after a good end. */
  failure?: string;
}

const patience = 30_000;

async function withStage(browserFile: string, sitePort: number, play: (stage: Stage) => Promise<void>) {
  const services = await startServices();
  const browser = await launch(browserFile, services);
  const context = await newPhone(browser);
  context.setDefaultTimeout(patience);
  const errors: string[] = [];
  context.on('weberror', (error) => errors.push(error.error().message));
  try {
    await play({
      services,
      open: async (installation, path = '/') => {
        const page = await context.newPage();
        await page.goto(`http://${installation}.localhost:${sitePort}${path}`);
        return page;
      },
    });
    if (errors.length > 0) throw new Error(`The page met errors: ${errors.join('; ')}`);
  } catch (error) {
    const shown = await Promise.all(
      context.pages().map((page) =>
        page
          .locator('body')
          .innerText()
          .catch(() => ''),
      ),
    );
    const calls = services.received().map(({ method, path, status }) => `${status} ${method} ${path}`);
    throw new Error([`${error}`, 'On screen:', ...shown, 'Calls:', ...calls, 'Page errors:', ...errors].join('\n'));
  } finally {
    await browser.close();
    await services.close();
  }
}

/** Plays the journeys of every file *.journey.ts of this folder over an exported browser build. */
export async function playJourneys(build: string, browserFile: string): Promise<Outcome[]> {
  const site = await serveSite(build);
  const files = (await readdir(import.meta.dirname)).filter((file) => file.endsWith('.journey.ts')).sort();
  const outcomes = await Promise.all(
    files.map(async (file) => {
      const { journeys }: { journeys: Journeys } = await import(`./${file}`);
      const done: Outcome[] = [];
      for (const [name, play] of Object.entries(journeys)) {
        const failure = await withStage(browserFile, site.port, play).then(
          () => undefined,
          (error) => `${error.message}`,
        );
        done.push({ name, failure });
      }
      return done;
    }),
  );
  site.close();
  return outcomes.flat();
}
