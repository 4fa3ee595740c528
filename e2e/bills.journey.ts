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
  await expect(page.getByText('R$ 1.318,00', { exact: true })).toBeVisible();

  await tap(page, 'Ver boleto em PDF');
  await expect(page.locator('canvas')).toBeVisible();
  const [download] = await Promise.all([page.waitForEvent('download'), tap(page, 'Baixar')]);
  expect(download.suggestedFilename()).toMatch(/^FAT-7001_\d+\.pdf$/);
  const document = await PDFDocument.load(await readFile(await download.path()));
  expect(document.getTitle()).toBe('Boleto FAT-7001');
});
