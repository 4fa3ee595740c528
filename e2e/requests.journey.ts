import type { Page } from '@playwright/test';
import { expect, test } from './journey.ts';
import { button, openFunctionality, tap } from './steps.ts';

/** A text of the open screen; the screens below it and those of the other tabs stay in the page. */
const shown = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).and(page.locator(':visible:not([aria-hidden=true] *)'));

const openTab = (page: Page, name: string) => page.getByRole('tab', { name }).click();

const isWhole = (text: Element) => text.scrollWidth <= text.clientWidth;

async function addEntry(page: Page, kind: string, description: string, question?: string) {
  await tap(page, 'ADICIONAR REGISTRO');
  if (question) {
    expect(await shown(page, `${question} *`).evaluate(isWhole)).toBe(true);
    await tap(page, `${question}, obrigatório`);
    expect(await page.getByRole('heading', { name: question }).evaluate(isWhole)).toBe(true);
  }
  await page.getByRole('radio', { name: kind }).click();
  await page.getByRole('textbox', { name: /^Descrição/ }).fill(description);
  await tap(page, 'SALVAR');
  await expect(button(page, 'SALVAR')).toBeHidden();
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
    question: 'Qual destes documentos você quer enviar agora?',
  },
];

for (const { login, cards, newRequest, relative, kind, instructions, confirm, question } of operators) {
  test(`${login} sends a request, finds it, reads every tab and cancels it`, async ({ openAs }) => {
    // Some thirty screens, each checked for accessibility: a busy machine needs several times as long.
    test.slow();
    const page = await openAs(login);
    await openFunctionality(page, ...cards);
    await tap(page, newRequest);
    await tap(page, relative);
    await page.getByRole('radio', { name: kind }).click();
    await tap(page, 'PRÓXIMO');
    await expect(page.frameLocator('iframe').getByText(instructions)).toBeVisible();
    await tap(page, 'PRÓXIMO');
    await addEntry(page, 'Identidade', 'Frente e verso', question);
    await addEntry(page, 'Comprovante de endereço', 'Conta de luz', question);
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
    await expect(shown(page, 'Nenhum anexo')).toBeVisible();

    await tap(page, 'Cancelar solicitação');
    await tap(page, confirm);
    await tap(page, 'CONCLUIDO');
    await expect(shown(page, 'Cancelada')).toBeVisible();
    await expect(button(page, 'Cancelar solicitação')).toBeHidden();
    // Both the history and the list show the request as it is now.
    await tap(page, 'Voltar');
    await expect(button(page, /Ordenar por/)).toBeVisible();
    await expect(button(page, card)).toContainText('Cancelada');
    await tap(page, 'Voltar');
    await expect(button(page, /Ordenar por/)).toBeHidden();
    await expect(button(page, card)).toContainText('Cancelada');
  });
}
