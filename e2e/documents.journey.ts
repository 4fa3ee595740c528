import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { withFileField } from './fileField.ts';
import { expect, test } from './journey.ts';
import { button, tap } from './steps.ts';

const SELECT = 'Selecionar arquivos…';

async function attach(page: Page, source: string, file: string) {
  const chooser = page.waitForEvent('filechooser');
  await tap(page, source);
  await (await chooser).setFiles(join(import.meta.dirname, '../services/files/zelumar', file));
}

const sent = (page: Page, count: number) =>
  expect(page.getByText(`${count} de ${count} arquivos enviados`)).toBeVisible();

for (const [operator, hasDisclosure] of [
  ['zelumar', true],
  ['brisalva', false],
] as const) {
  test(`${operator}: a document, a picture and a photo are attached to a form and viewed again`, ({ open }) =>
    withFileField(async () => {
      const page = await open(operator);
      await tap(page, /^(Entrar|Já sou Brisalva)$/);
      await tap(page, 'Documentos');
      await tap(page, SELECT);
      if (hasDisclosure) await tap(page, 'Continue');
      await attach(page, 'Gerenciador de arquivos', 'manual.pdf');
      await sent(page, 1);

      await tap(page, SELECT);
      await attach(page, 'Galeria', 'cartao.png');
      await sent(page, 2);

      for (const name of [SELECT, 'Camera', 'Tirar foto', 'Repetir', 'Tirar foto', 'OK']) await tap(page, name);
      await sent(page, 3);
      await tap(page, 'CONCLUIR');

      await tap(page, 'Documentos 3 arquivos enviados');
      await button(page, /^cartao\.png/).click();
      await expect(page.getByText('Arquivo 2 de 3')).toBeVisible();
      const widths = () =>
        page
          .getByRole('dialog')
          .last()
          .locator('img')
          .evaluateAll((pictures: HTMLImageElement[]) => pictures.map(({ naturalWidth }) => naturalWidth));
      await expect.poll(async () => (await widths()).filter(Boolean).length).toBeGreaterThanOrEqual(3);
      await expect(page.getByText(/^Erro ao carregar/)).toHaveCount(0);
    }));
}
