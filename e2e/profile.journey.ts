import type { Page } from '@playwright/test';
import { expect, test } from './journey.ts';
import { button, reachTabs, submitLogin, tabBar, tap } from './steps.ts';

const passwords = (page: Page) => page.locator('input[type=password]');

/** Reads the alert and waits until it has faded: until then it may take the focus from a field. */
async function acknowledge(page: Page, message: string) {
  const alert = page.locator('[role=alertdialog]');
  await expect(alert).toContainText(message);
  await alert.getByRole('button').click();
  await expect(alert).toHaveCount(0);
}

test('a member changes the password, and only the new one logs in', async ({ openAs }) => {
  const page = await openAs('marina');
  await page.getByRole('tab', { name: /perfil$/i }).click();
  await tap(page, 'Segurança');
  await tap(page, 'Alterar senha');
  await passwords(page).nth(0).fill('esqueci123');
  await passwords(page).nth(1).fill('farol2468');
  await passwords(page).nth(2).fill('farol2468');

  await tap(page, 'Central de ajuda');
  const helpCentre = page.getByRole('heading', { name: 'Central de ajuda' });
  await expect(helpCentre).toBeVisible();
  await tap(page, 'Voltar');
  await expect(helpCentre).toBeHidden();

  await tap(page, 'Salvar');
  await acknowledge(page, 'A senha atual não confere.');
  await passwords(page).nth(0).fill('mar12345');
  await tap(page, 'Salvar');
  await acknowledge(page, 'Sua senha foi alterada.');

  await expect(button(page, 'Conhecer como visitante')).toBeVisible();
  await submitLogin(page, 'marina');
  await acknowledge(page, 'Seus dados de acesso não conferem.');
  await passwords(page).fill('farol2468');
  await tap(page, 'Entrar');
  await reachTabs(page);
  await expect(tabBar(page)).toContainText('Avisos');
});
