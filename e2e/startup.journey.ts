import type { Page } from '@playwright/test';
import type { Mode } from '../services/index.ts';
import type { Journeys } from './journeys.ts';

const greeting = (page: Page) => page.getByText('Conhecer como visitante');
const retry = (page: Page) => page.getByText('TENTAR NOVAMENTE');

/** What fails at a first start, and what the application says then. */
const failures: [route: string, mode: Mode, text: string][] = [
  ['bundleConfig', 'down', 'O sistema está passando por instabilidade'],
  ['setup', 'errorPage', 'Não foi possivel carregar os dados do app'],
  ['setup', 'brokenJson', 'Não foi possivel carregar os dados do app'],
  ['esquemaCor', 'down', 'Por favor verifique o esquema de cor da sua aplicação.'],
];

const firstStarts: Journeys = Object.fromEntries(
  failures.map(([route, mode, text]) => [
    `a first start with ${route} ${mode} is left by its retry`,
    async ({ services, open }) => {
      services.set(route, mode);
      const page = await open('zelumar');
      await page.getByText(text).waitFor();
      services.reset();
      await retry(page).click();
      await greeting(page).waitFor();
    },
  ]),
);

export const journeys: Journeys = {
  ...firstStarts,

  'a first start without a connection is left by its retry': async ({ open }) => {
    const page = await open('zelumar');
    await page.context().setOffline(true);
    await page.getByText('Sem sinal de internet').waitFor();
    await page.context().setOffline(false);
    await retry(page).click();
    await greeting(page).waitFor();
  },

  'a damaged stored state costs no more than the damaged slice': async ({ services, open }) => {
    const page = await open('zelumar');
    await greeting(page).waitFor();
    await page.evaluate(() => localStorage.setItem('root/esquemaCor', '{"data":{"aplic'));
    await page.reload();
    await greeting(page).waitFor();
    const asked = services.received('bundleConfig').length;
    if (asked !== 1) throw new Error(`The bundle was asked for ${asked} times, though it was stored.`);
  },

  'a start without a connection shows what was stored': async ({ services, open }) => {
    const page = await open('zelumar');
    await greeting(page).waitFor();
    for (const route of ['bundleConfig', 'setup', 'esquemaCor']) services.set(route, 'down');
    await page.reload();
    await greeting(page).waitFor();
  },
};
