import type { Page } from '@playwright/test';
import { expect, test } from './journey.ts';
import { button, openFunctionality, tap } from './steps.ts';

const cards = (page: Page) => page.getByRole('button', { name: /Paciente: / });

/** Chooses an option of a filter, and waits until the cards with the text `dropped` are gone. */
async function filter(page: Page, pill: string, option: RegExp, dropped?: RegExp) {
  const unwanted = dropped && cards(page).filter({ hasText: dropped });
  if (unwanted) await expect(unwanted).not.toHaveCount(0);
  await tap(page, new RegExp(`^${pill}`));
  const choice = page.getByRole('checkbox', { name: option }).first();
  await choice.click();
  if (pill !== 'Beneficiário') await tap(page, 'APLICAR');
  await expect(choice).toBeHidden();
  if (unwanted) await expect(unwanted).toHaveCount(0);
}

/**
 * Presses a button on the first card that has it, then the same button in the question, and closes the success screen.
 */
async function decide(page: Page, name: string, result: string) {
  await page.getByRole('button', { name, exact: true }).first().click();
  await page.getByRole('alertdialog').getByRole('button', { name, exact: true }).click();
  await expect(page.getByRole('heading', { name: result, exact: true })).toBeVisible();
  await tap(page, 'CONCLUIDO');
  await expect(page.getByRole('heading', { name: 'Consultas hoje' })).toBeVisible();
}

// The appointments acted on lie a day or more ahead, so the hour of the run makes no difference.
const members = [
  { login: 'marina', card: 'Minhas consultas', first: /^Cardiologia/, person: /Caio/ },
  { login: 'selma', card: 'Agenda da família', first: /^Ortopedia/, person: /Bento/ },
];

for (const { login, card, first, person } of members) {
  test(`${login} confirms from a card, cancels in the filtered history and lands on a fresh list`, async ({
    openAs,
  }) => {
    // Axe looks at a dozen long screens on the way.
    test.slow();
    const page = await openAs(login);
    await openFunctionality(page, card);
    // Waits for the list, because other screens show appointments too.
    await expect(page.getByRole('heading', { name: 'Consultas hoje' })).toBeVisible();
    await decide(page, 'CONFIRMAR', 'Consulta confirmada');
    await expect(
      cards(page).filter({ hasText: first }).getByRole('img', { name: 'Presença confirmada' }),
    ).toBeVisible();

    await tap(page, 'Próximas');
    await expect(button(page, /^Ordenar por/)).toBeVisible();
    await filter(page, 'Status', /Agendada/, first);
    await filter(page, 'Tipo de consulta', /Teleconsulta/, /Consulta presencial/);
    await filter(page, 'Beneficiário', person);
    await expect(cards(page)).toHaveText([/^Dermatologia/]);
    await decide(page, 'CANCELAR', 'Consulta cancelada');
    await expect(button(page, /^Dermatologia.*Cancelada$/)).toBeVisible();
  });
}
