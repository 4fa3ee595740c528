import { operators } from '../services/data/operators.ts';
import { systemBars } from './browser.ts';
import { expect, test } from './journey.ts';
import { reachTabs, tap } from './steps.ts';

// Each sample operator greets with its own words.
for (const { key, configuracaoAcesso } of operators) {
  test(`${key} opens on its welcome screen`, async ({ open }) => {
    const page = await open(key);
    await expect(page.getByText(`${configuracaoAcesso.boasVindas?.parametros?.botaoEntrarLabel}`)).toBeVisible();
  });
}

test('the login in place of a tab keeps clear of the status bar', async ({ open }) => {
  const page = await open('zelumar');
  await tap(page, 'Conhecer como visitante');
  await reachTabs(page);
  await page.getByRole('tab', { name: /Avisos$/ }).click();
  const logo = await page.locator('input[type=password]').locator('xpath=preceding::img[1]').boundingBox();
  expect(logo?.y).toBeGreaterThanOrEqual(systemBars.top);
});
