import { test as base, expect, type Page } from '@playwright/test';
import { chromium } from '../scripts/chromium.ts';
import { type Services, startServices } from '../services/index.ts';
import { watchAccessibility } from './accessibility.ts';
import { addSystemBars, launch, newPhone, type Phone, usualPhone } from './browser.ts';
import { installationOf, signIn } from './steps.ts';

interface Stage {
  phone: Phone;
  /** Local services that no other journey uses. */
  services: Services;
  /** Opens the application of an installation, as build settings name it: "zelumar", "brisalva", "sandbox". */
  open: (installation: string, path?: string) => Promise<Page>;
  /** Opens the application of a sample member, such as "marina", signs in and arrives at the tabs. */
  openAs: (login: string) => Promise<Page>;
}

/** Reads the size of the window and of texts, such as 360x640x2. */
function phoneOf(sizes?: string): Phone {
  if (!sizes) return usualPhone;
  const [width, height, textSize = 1] = sizes.split('x').map(Number);
  return { width, height, textSize };
}

/** A journey fails by an error in one of its pages, and by a serious accessibility finding on a screen that it passed. */
export const test = base.extend<Stage>({
  phone: [phoneOf(process.env.PHONE), { option: true }],

  // biome-ignore lint/correctness/noEmptyPattern: the runner reads from this pattern what a fixture needs
  services: async ({}, use, testInfo) => {
    const services = await startServices();
    await use(services);
    await services.close();
    if (testInfo.status === testInfo.expectedStatus) return;
    const calls = services
      .received()
      .map(({ method, path, status, refusal = '' }) => `${status} ${method} ${path} ${refusal}`);
    await testInfo.attach('calls, the last first', { body: calls.reverse().join('\n') });
  },

  // A browser can only be given other services when it is launched, so each journey has its own browser.
  context: async ({ services, phone }, use) => {
    const browser = await launch(await chromium(), services);
    const context = await newPhone(browser, phone);
    // Blocks the development server's hot reload.
    await context.routeWebSocket(new RegExp(`:${process.env.APP_PORT}/(hot|message)`), () => {});
    const errors: string[] = [];
    context.on('weberror', (error) => errors.push(error.error().stack || error.error().message));
    await use(context);
    expect.soft(errors, 'errors in the page').toEqual([]);
    await context.close();
    await browser.close();
  },

  open: async ({ context }, use) => {
    const findings = new Set<string>();
    const lastChecks: (() => Promise<void>)[] = [];
    await use(async (installation, path = '/') => {
      const page = await context.newPage();
      await addSystemBars(page);
      lastChecks.push(await watchAccessibility(page, findings));
      await page.goto(`http://${installation}.localhost:${process.env.APP_PORT}${path}`);
      return page;
    });
    for (const check of lastChecks) await check();
    expect([...findings], 'accessibility findings').toEqual([]);
  },

  openAs: ({ open }, use) =>
    use(async (login) => {
      const page = await open(installationOf(login));
      await signIn(page, login);
      return page;
    }),
});

export { expect };
