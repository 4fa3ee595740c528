import type { BrowserContext, Page } from '@playwright/test';

export const slowdown = 4;
/** Pixels a second. */
export const scrollSpeed = 1000;
const scrollDistance = 6000;
const sentence = 'barulho da rua e calor de madrugada';

async function slowDown(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  return devTools;
}

/** Waits until a page has drawn what is off screen, and until its fonts have loaded. */
const settle = (page: Page) => page.waitForTimeout(1500);

/** Milliseconds from the request of the page until it shows the text, with nothing over it. */
export async function firstScreen(phone: BrowserContext, address: string, text: string): Promise<number> {
  const page = await phone.newPage();
  const devTools = await slowDown(page);
  await devTools.send('Network.setCacheDisabled', { cacheDisabled: true });
  await page.addInitScript((expected) => {
    new MutationObserver((_, observer) => {
      const root = document.getElementById('root');
      if (!root?.textContent?.includes(expected)) return;
      if (!root.contains(document.elementFromPoint(innerWidth / 2, innerHeight / 2))) return;
      observer.disconnect();
      requestAnimationFrame(() => {
        document.documentElement.dataset.shown = `${performance.now()}`;
      });
    }).observe(document, { childList: true, subtree: true, characterData: true });
  }, text);
  await page.goto(address);
  const shown = await page.waitForFunction(() => document.documentElement.dataset.shown, null, { polling: 100 });
  const time = Number(await shown.jsonValue());
  await page.close();
  return time;
}

/** Runs in the page: scrolls the list that holds this row, and gives its longest frame. */
async function scroll(row: Element, { speed, distance }: { speed: number; distance: number }) {
  let list: Element | null = row;
  while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
  if (!list) throw new Error('The row is in no list.');
  const nextFrame = () => new Promise<number>((resolve) => requestAnimationFrame(() => resolve(performance.now())));
  const start = await nextFrame();
  let [last, longest] = [start, 0];
  while (last - start < (distance / speed) * 1000) {
    list.scrollTop = ((last - start) * speed) / 1000;
    const now = await nextFrame();
    [last, longest] = [now, Math.max(longest, now - last)];
  }
  if (list.scrollTop < distance * 0.9) throw new Error(`The list stopped at ${list.scrollTop} px.`);
  return longest;
}

/** Milliseconds of the longest frame while the list with this row scrolls. */
export async function longestFrame(phone: BrowserContext, address: string, rowText: string): Promise<number> {
  const page = await phone.newPage();
  await page.goto(address);
  const row = page.getByText(rowText, { exact: true });
  await row.waitFor();
  await settle(page);
  await slowDown(page);
  const longest = await row.evaluate(scroll, { speed: scrollSpeed, distance: scrollDistance });
  await page.close();
  return longest;
}

/** Milliseconds that the page works for one keystroke in an input: script, layout and painting. */
export async function keystroke(phone: BrowserContext, address: string, label?: string): Promise<number> {
  const page = await phone.newPage();
  await page.goto(address);
  const input = page.getByRole('textbox', { name: label });
  // A mouse pointer, which phones don't have, would make the browser look for what lies under it at every frame.
  await input.tap();
  await settle(page);
  const devTools = await slowDown(page);
  await devTools.send('Performance.enable');
  const worked = async () => {
    const { metrics } = await devTools.send('Performance.getMetrics');
    return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN);
  };
  const before = await worked();
  await page.keyboard.type(sentence, { delay: 80 });
  const time = (await worked()) - before;
  if ((await input.inputValue()) !== sentence) throw new Error('The input lost what was typed.');
  await page.close();
  return time / sentence.length;
}
