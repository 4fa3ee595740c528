import type { Page } from '@playwright/test';
import library from 'axe-core';

/** The library as the page has it. */
declare const axe: typeof library;

/** Runs in the page: marks it whenever it shows something new. */
function markChanges() {
  const mark = () => document.documentElement.toggleAttribute('data-unchecked', true);
  new MutationObserver(mark).observe(document, { subtree: true, childList: true, attributeFilter: ['aria-hidden'] });
}

/** Runs in the page: waits until nothing slides or fades in any more. */
async function settle() {
  const ending = document.getAnimations().filter(({ effect }) => Number(effect?.getComputedTiming().endTime) <= 1000);
  await Promise.allSettled(ending.map(({ finished }) => finished));
  await new Promise((resolve) => setTimeout(resolve, ending.length > 0 ? 50 : 0));
  document.documentElement.removeAttribute('data-unchecked');
}

/** Runs in the page: gives the words by which a developer finds an element. */
function textAround(selector: string) {
  let element = document.querySelector(selector);
  while (element && !element.textContent) element = element.parentElement;
  return element?.textContent?.slice(0, 80);
}

/** Runs in the page: a region that still loads may lack what a keyboard reaches, and only chance has axe look just then. */
function configure() {
  axe.configure({
    checks: [{ id: 'still-loads', evaluate: (region) => region.querySelector('[role=progressbar]') !== null }],
    rules: [{ id: 'scrollable-region-focusable', any: ['focusable-content', 'focusable-element', 'still-loads'] }],
  });
}

/** Runs in the page. A frame shows somebody else's page, and the colours are the operator's, so neither is checked. */
async function examine() {
  const rules = { 'color-contrast': { enabled: false } };
  const { violations } = await axe.run({ iframes: false, resultTypes: ['violations'], rules });
  return violations;
}

/**
 * The browser's `Modal` always has "aria-modal", but a role only while it is in front and at rest. That is no fault.
 */
const isCoveredModal = (rule: string, html: string) =>
  rule === 'aria-allowed-attr' && /^<div(?![^>]* role=)[^>]* aria-modal=/.test(html);

async function findingsOf(page: Page): Promise<string[]> {
  await page.evaluate(settle);
  if (!(await page.evaluate(() => 'axe' in window))) {
    await page.evaluate(library.source);
    await page.evaluate(configure);
  }
  const violations = await page.evaluate(examine);
  const findings = violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, help, nodes }) => nodes.map((node) => ({ ...node, id, help })))
    .filter(({ id, html }) => !isCoveredModal(id, html));
  return Promise.all(
    findings.map(async ({ id, help, html, target }) => {
      const element = html.replaceAll(/ (class|style)="[^"]*"/g, '');
      return `${id}: ${help}\n${element}\nnear: ${await page.evaluate(textAround, `${target}`)}`;
    }),
  );
}

/**
 * Checks whatever the page newly shows: before each action and each expectation, and before the page is left. Returns
 * the function for the last check.
 */
export async function watchAccessibility(page: Page, findings: Set<string>): Promise<() => Promise<void>> {
  const unchecked = page.locator('html[data-unchecked]');
  let running = Promise.resolve();

  async function look() {
    if (page.isClosed() || (await unchecked.count()) === 0) return;
    for (const finding of await findingsOf(page)) findings.add(finding);
  }
  // Axe takes one run at a time.
  const check = () => {
    running = running.then(look);
    return running;
  };
  const afterCheck =
    <Parameters extends unknown[], Result>(leave: (...parameters: Parameters) => Promise<Result>) =>
    async (...parameters: Parameters) => {
      await check();
      return leave.apply(page, parameters);
    };

  await page.addInitScript(markChanges);
  // If two actions start at once and both wait for a check, the library never lets one of them go on.
  await page.addLocatorHandler(unchecked, check, { noWaitAfter: true });
  page.goto = afterCheck(page.goto);
  page.reload = afterCheck(page.reload);
  page.close = afterCheck(page.close);
  return check;
}

/** For a screen that has already passed the check. It is checked again once it changes. */
export const skipCheck = (page: Page) =>
  page.evaluate(() => document.documentElement.removeAttribute('data-unchecked'));
