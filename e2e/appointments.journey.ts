import type { Page } from '@playwright/test';
import { expect, test } from './journey.ts';
import { button, openFunctionality, tap } from './steps.ts';

async function filter(page: Page, pill: string, option: RegExp) {
  await tap(page, new RegExp(`^${pill}`));
  await page.getByRole('checkbox', { name: option }).first().click();
  if (pill !== 'Beneficiário') await tap(page, 'APLICAR');
}

const members = [
  { login: 'marina', card: 'Minhas consultas', person: /Caio/ },
  { login: 'selma', card: 'Agenda da família', person: /Bento/ },
];

for (const { login, card, person } of members) {
  test(`${login} confirms from a card, cancels in the filtered history and lands on a fresh list`, async ({
    openAs,
  }) => {
    const page = await openAs(login);
    await openFunctionality(page, card);
    await page.getByRole('button', { name: 'CONFIRMAR' }).first().click();
    await expect(page.getByText(/^Tem certeza que deseja confirmar/)).toBeVisible();
    await tap(page, 'CONFIRMAR');
    await expect(page.getByText('Consulta confirmada')).toBeVisible();
    await tap(page, 'CONCLUIDO');
    await expect(button(page, /^(Cardiologia|Ortopedia).* Presença confirmada/)).toBeVisible();

    await tap(page, 'Próximas');
    await filter(page, 'Status', /Agendada/);
    await filter(page, 'Tipo de consulta', /Teleconsulta/);
    await filter(page, 'Beneficiário', person);
    await expect(page.getByRole('button', { name: /Paciente: / })).toHaveText([/^Dermatologia/]);
    await tap(page, 'CANCELAR');
    await expect(page.getByText(/^Tem certeza que deseja cancelar/)).toBeVisible();
    await tap(page, 'CANCELAR');
    await expect(page.getByText('Consulta cancelada')).toBeVisible();
    await tap(page, 'CONCLUIDO');

    await expect(page.getByRole('heading', { name: 'Consultas hoje' })).toBeVisible();
    await expect(button(page, /^Dermatologia.*Cancelada$/)).toBeVisible();
  });
}
