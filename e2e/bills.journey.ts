import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { PDFDocument } from 'pdf-lib';
import { expect, test } from './journey.ts';
import { openFunctionality, tap } from './steps.ts';

// The library brings no types.
const validator: { boletoBancario(line: string, checkFields: boolean): boolean } = createRequire(import.meta.url)(
  'boleto-brasileiro-validator',
);

test('a member has the line of an overdue bill generated, copies it and shares the bill', async ({
  openAs,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const page = await openAs('marina');
  await openFunctionality(page, 'Financeiro', 'Boletos');
  await tap(page, /^Mensalidade em atraso/);
  await tap(page, 'Gerar código para boleto');
  await tap(page, 'Confirmar');
  await tap(page, 'COPIAR CÓDIGO');
  await expect(page.getByText('Código copiado')).toBeVisible();

  const line = await page.evaluate<string>('navigator.clipboard.readText()');
  // It ends in the updated amount.
  expect(line.replace(/\D/g, '')).toMatch(/^\d{37}0000131800$/);
  expect(validator.boletoBancario(line, true)).toBe(true);
  await expect(page.getByText('R$ 1.318,00', { exact: true }).last()).toBeVisible();

  await tap(page, 'Ver boleto em PDF');
  await expect(page.locator('canvas')).toBeVisible();
  const [download] = await Promise.all([page.waitForEvent('download'), tap(page, 'Compartilhar')]);
  expect(download.suggestedFilename()).toMatch(/^FAT-7001_\d+\.pdf$/);
  const document = await PDFDocument.load(await readFile(await download.path()));
  expect(document.getTitle()).toBe('Boleto FAT-7001');
});

test('a relative without the right to the bills reads the co-payment, and no bill is fetched', async ({
  openAs,
  services,
}) => {
  const page = await openAs('bento');
  await page.getByRole('tab', { name: /Boletos$/ }).click();
  await expect(page.getByText('Os boletos ficam com a titular.')).toBeVisible();
  await tap(page, 'Entendi');

  await openFunctionality(page, 'Quanto usei', 'Histórico de Coparticipação');
  await page
    .getByRole('button', { name: /^\d{4} / })
    .first()
    .click();
  await expect(page.locator('svg').getByText('31%').last()).toBeVisible();
  await tap(page, /^Bento/);
  await tap(page, /Guia: /);
  await expect(page.getByText('Valor total da coparticipação')).toBeVisible();
  expect(services.received('kxHub/boletos/lista')).toEqual([]);
});
