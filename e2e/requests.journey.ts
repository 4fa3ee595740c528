import { join } from 'node:path';
import type { Page } from '@playwright/test';
import { expect, test } from './journey.ts';
import { button, openFunctionality, tap } from './steps.ts';

/** A text of the open screen; the screens below it stay in the page. */
const shown = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).filter({ visible: true });

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

async function fillEntry(page: Page, kind: string, description: string) {
  await page.getByRole('radio', { name: kind }).click();
  await page.getByRole('textbox').last().fill(description);
  await tap(page, 'SALVAR');
}

async function attachFile(page: Page, hasDisclosure: boolean) {
  await tap(page, 'Foto ou PDF');
  await tap(page, 'Selecionar arquivos…');
  if (hasDisclosure) await tap(page, 'Continue');
  const chooser = page.waitForEvent('filechooser');
  await tap(page, 'Gerenciador de arquivos');
  await (await chooser).setFiles(join(import.meta.dirname, '../services/files/zelumar/manual.pdf'));
  await expect(page.getByText('1 de 1 arquivos enviados')).toBeVisible();
  await tap(page, 'CONCLUIR');
}

const operators = [
  {
    login: 'marina',
    cards: ['Autorizações e solicitações', 'Segunda via do cartão'],
    newRequest: 'Nova solicitação',
    relative: /^Caio/,
    kind: 'Perda ou roubo',
    instructions: /^Tenha em mãos/,
    confirm: 'SIM, CANCELAR',
  },
  {
    login: 'selma',
    cards: ['Meus dados'],
    newRequest: 'Nova solicitacao',
    relative: /^Bento/,
    kind: 'Nome ou documento',
    instructions: /^Fotografe o documento/,
    confirm: 'DESISTIR',
  },
];

for (const { login, cards, newRequest, relative, kind, instructions, confirm } of operators) {
  test(`${login} sends a request, finds it, reads every tab and cancels it`, async ({ openAs }) => {
    test.slow();
    const page = await openAs(login);
    await openFunctionality(page, ...cards);
    await tap(page, newRequest);
    await tap(page, relative);
    await page.getByRole('radio', { name: kind }).click();
    await tap(page, 'PRÓXIMO');
    await expect(page.frameLocator('iframe').getByText(instructions)).toBeVisible();
    await tap(page, 'PRÓXIMO');
    await tap(page, 'ADICIONAR REGISTRO');
    await attachFile(page, login === 'marina');
    await fillEntry(page, 'Identidade', 'Frente e verso');
    await tap(page, 'ADICIONAR REGISTRO');
    await fillEntry(page, 'Comprovante de endereço', 'Conta de luz');
    await tap(page, 'PRÓXIMO');
    // Selma accepted hers earlier.
    if (login === 'marina') await tap(page, 'LI E ACEITO OS TERMOS');
    await tap(page, 'ENVIAR');
    const protocol = await shown(page, /^\d{12}$/).innerText();
    await tap(page, 'CONCLUIDO');

    const card = new RegExp(`${kind}.*${protocol}`);
    await expect(button(page, card)).toContainText('Aberta');
    await tap(page, 'Histórico');
    await expect(button(page, /Ordenar por/)).toBeVisible();
    await tap(page, card);
    await expect(shown(page, 'SOLICITADO POR:')).toBeVisible();
    await tap(page, 'Expandir todos');
    await expect(shown(page, /^(Frente e verso|Conta de luz)$/)).toHaveText(['Frente e verso', 'Conta de luz']);
    await openTab(page, 'Histórico');
    await expect(shown(page, 'Recebemos a sua solicitação.')).toBeVisible();
    await openTab(page, 'Anexos');
    await expect(button(page, /^manual/)).toBeVisible();

    await tap(page, 'Cancelar solicitação');
    await tap(page, confirm);
    await tap(page, 'CONCLUIDO');
    await expect(shown(page, 'Cancelada')).toBeVisible();
    await expect(button(page, 'Cancelar solicitação')).toBeHidden();
    await tap(page, 'Voltar');
    await tap(page, 'Voltar');
    await expect(button(page, card)).toContainText('Cancelada');
  });
}
