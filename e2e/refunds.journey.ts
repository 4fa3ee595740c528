import { expect, test } from './journey.ts';
import { button, openFunctionality, tap } from './steps.ts';

test('a member asks for a refund, finds it first in its contract, and reads the expenses of another', async ({
  openAs,
}) => {
  const page = await openAs('marina');
  await openFunctionality(page, 'Financeiro', 'Reembolso');
  await tap(page, 'Novo Reembolso');
  await tap(page, /^Caio/);
  await page.getByRole('radio', { name: 'Outras despesas de saúde' }).click();
  await tap(page, 'PRÓXIMO');
  await tap(page, 'ADICIONAR REGISTRO');
  await page.getByRole('textbox', { name: 'Carteirinha de quem foi atendido' }).fill('7788120001');
  await page.keyboard.press('Tab');
  await expect(page.getByRole('textbox', { name: /^Nome$/ })).toHaveValue(/^Marina/);
  await page.getByRole('radio', { name: 'Remédio' }).click();
  await page.getByRole('textbox', { name: 'Valor pago' }).fill('180,00');
  await tap(page, 'SALVAR');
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
  await expect(button(page, 'Despesa 2')).not.toBeInViewport();
  await tap(page, /2 arquivos enviados/);
  await tap(page, /^Nota fiscal/);
  await expect(page.locator('canvas').first()).toBeVisible();
});
