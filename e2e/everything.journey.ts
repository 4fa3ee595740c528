import type { Page, Request } from '@playwright/test';
import { writeSettingsByHand } from '../services/testing/handwritten.ts';
import { skipCheck } from './accessibility.ts';
import { test } from './journey.ts';
import { installationOf, signIn, tabBar, tap } from './steps.ts';
import { tours } from './tour/stops.ts';
import { type Hand, type Sight, walk } from './tour/walk.ts';

const PATIENCE_MS = 30_000;

// No trace, because it would copy the page each time the tour looks at it. A failure reports what is on screen anyway.
test.use({ trace: 'off' });

/** Runs in the page: what is on screen after its next drawing. */
async function look(): Promise<Omit<Sight, 'departures'>> {
  await new Promise((resolve) => requestAnimationFrame(() => requestAnimationFrame(resolve)));
  const shown = (selector: string) =>
    [...document.querySelectorAll(selector)].filter(
      (element) => element.checkVisibility() && !element.closest('[aria-hidden=true]'),
    );
  // The browser loads a picture only when it comes near the window.
  const isInWindow = (element: Element) => {
    const { top, right, bottom, left } = element.getBoundingClientRect();
    return right > 0 && bottom > 0 && left < innerWidth && top < innerHeight;
  };
  const nameOf = (element: Element) => element.ariaLabel ?? element.textContent ?? '';
  return {
    texts: shown('[dir=auto]').map(({ textContent }) => textContent ?? ''),
    buttons: shown('[role=button]').map(nameOf),
    roles: shown('[role]')
      .filter(isInWindow)
      .map(({ role }) => role ?? ''),
    testIds: shown('[data-testid]').map((element) => element.getAttribute('data-testid') ?? ''),
    selectedTab: shown('[role=tab][aria-selected=true]').map(nameOf).join(),
  };
}

/** The application's own calls that have no answer yet. */
function callsUnderWay(page: Page) {
  const calls = new Set<Request>();
  page.on('request', (request) => {
    if (['xhr', 'fetch'].includes(request.resourceType()) && request.frame() === page.mainFrame()) calls.add(request);
  });
  page.on('requestfinished', (request) => calls.delete(request));
  page.on('requestfailed', (request) => calls.delete(request));
  return calls;
}

function handOn(page: Page): Hand {
  const calls = callsUnderWay(page);
  const passed = new Set<string>();
  let departures = 0;
  // Closes pages that the application opens outside. Behind another page the application would draw only once a second.
  page.context().on('page', async (outside) => {
    await outside.close();
    departures += 1;
  });
  const see = async () => ({ ...(await page.evaluate(look)), departures });

  async function waitFor(what: string, fits: (sight: Sight) => boolean) {
    const end = Date.now() + PATIENCE_MS;
    for (;;) {
      const wasQuiet = calls.size === 0;
      const sight = await see();
      if (wasQuiet && calls.size === 0 && fits(sight)) return sight;
      if (Date.now() > end) throw new Error(`Waited in vain for ${what}. On screen: ${sight.texts.join(' | ')}`);
    }
  }

  return {
    tap: (name) => tap(page, name),
    tapTab: (name) => tabBar(page).getByText(name, { exact: true }).click(),
    async until(what, fits) {
      const sight = await waitFor(what, fits);
      // Between two stops the tour comes back to the dashboard, which needs no second check.
      if (passed.has(JSON.stringify(sight))) await skipCheck(page);
      passed.add(JSON.stringify(sight));
      return sight;
    },
  };
}

for (const { login, tabs } of tours) {
  test(`${login} opens what ${installationOf(login)} offers, and comes back from each`, async ({ open, services }) => {
    test.slow();
    writeSettingsByHand(services);
    const page = await open(installationOf(login));
    const hand = handOn(page);
    await signIn(page, login);
    await walk(hand, tabs);
  });
}
