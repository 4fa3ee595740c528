import type { Locator, Page } from '@playwright/test';
import type { Services } from '../services/index.ts';
import { expect, test } from './journey.ts';
import { button, openFunctionality, tap } from './steps.ts';

/** The room between two expenses. */
const BLOCK_GAP = 10;

async function gapBetween(upper: Locator, lower: Locator) {
  const [above, below] = [await upper.boundingBox(), await lower.boundingBox()];
  return above && below ? below.y - above.y - above.height : 0;
}

async function fillExpense(page: Page, services: Services) {
  const card = page.getByRole('textbox', { name: 'Carteirinha de quem foi atendido' });
  const kind = page.getByRole('radio', { name: 'Remédio' });
  await card.fill('7788120002');

  // Pressing this leaves the card number's field, which starts a lookup. The press must count all the same.
  services.set('formRequest', { delay: 1000 }, 1);
  await kind.click({ delay: 100 });
  await expect(kind).toBeChecked();

  // The form gives a lookup five seconds, which a busy machine may exceed.
  await expect(async () => {
    if (await page.getByText(/^Não foi possivel obter/).isVisible()) await card.press('Tab');
    await expect(page.getByRole('textbox', { name: /^Nome$/ })).toHaveValue(/^Caio/, { timeout: 6000 });
  }).toPass();
  await page.getByRole('textbox', { name: 'Valor pago' }).fill('180,00');
}

test('a member asks for a refund, finds it first in its contract, and reads the expenses of another', async ({
  openAs,
  services,
}) => {
  test.slow();
  const page = await openAs('marina');
  await openFunctionality(page, 'Financeiro', 'Reembolso');
  await tap(page, 'Novo Reembolso');
  await tap(page, /^Caio/);
  await page.getByRole('radio', { name: 'Outras despesas de saúde' }).click();
  await tap(page, 'PRÓXIMO');
  await tap(page, 'ADICIONAR REGISTRO');
  await fillExpense(page, services);
  await tap(page, 'SALVAR');
  await expect(button(page, 'SALVAR')).toBeHidden();
  await tap(page, 'PRÓXIMO');
  await tap(page, 'LI E ACEITO OS TERMOS');
  await tap(page, 'ENVIAR');
  const protocol = await page.getByText(/^\d{12}$/).innerText();
  await tap(page, 'CONCLUIDO');
  await expect(page.getByRole('button', { name: /Protocolo: / }).first()).toContainText(protocol);

  await tap(page, /^Fisioterapia/);
  await page.getByRole('tab', { name: 'Despesas' }).click();
  await expect(page.getByText('Despesas enviadas (12)')).toBeVisible();
  await tap(page, 'Expandir todos');
  const files = page.getByRole('button', { name: '2 arquivos enviados' }).first();
  // The blocks open with an animation, and a press on a row that isn't fully visible yet would miss it.
  await expect.poll(() => gapBetween(files, button(page, /^Despesa 2,/))).toBeGreaterThan(BLOCK_GAP);
  await files.click();
  await tap(page, /^Nota fiscal 31010/);
  // The first document loads the PDF reader, which a development server has yet to bundle.
  await expect(page.locator('canvas').first()).toBeVisible({ timeout: 120_000 });
});
