import type { Locator, Page } from '@playwright/test';
import { expect, test } from './journey.ts';
import { button, openFunctionality } from './steps.ts';

async function dragLeft(page: Page, handle: Locator) {
  await handle.hover();
  await page.mouse.down();
  await page.mouse.move(0, 250);
  await page.mouse.up();
}

test('the mouse moves a row sideways by an icon or a cover, and opens nothing', async ({ openAs }) => {
  const page = await openAs('marina');
  await openFunctionality(page, 'Minhas consultas');
  const today = page.getByRole('heading', { name: 'Consultas hoje' });
  await expect(today).toBeVisible();
  const history = button(page, 'Histórico');
  await dragLeft(page, history.locator('svg').first());
  await expect(history).toBeInViewport({ ratio: 1 });
  await expect(today).toBeVisible();

  await openFunctionality(page, 'Manuais e revistas');
  const last = button(page, /^Ver mais/);
  await expect(last).not.toBeInViewport();
  await dragLeft(page, button(page, 'O sono que repara'));
  await expect(last).toBeInViewport();
  await expect(page).toHaveURL(/ListaManuaisRevistas/);
});
