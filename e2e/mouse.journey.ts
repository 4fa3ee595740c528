import { expect, test } from './journey.ts';
import { button, openFunctionality } from './steps.ts';

test('the mouse moves a row of covers sideways, and opens none of them', async ({ openAs }) => {
  const page = await openAs('marina');
  await openFunctionality(page, 'Manuais e revistas');
  const last = button(page, /^Ver mais/);
  await expect(last).not.toBeInViewport();
  await button(page, 'O sono que repara').hover();
  await page.mouse.down();
  await page.mouse.move(0, 250);
  await page.mouse.up();
  await expect(last).toBeInViewport();
  await expect(page).toHaveURL(/ListaManuaisRevistas/);
});
