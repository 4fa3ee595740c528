import type { Page } from '@playwright/test';
import { expect, test } from './journey.ts';
import { button, reachTabs, submitLogin, tabBar, tap } from './steps.ts';

const passwords = (page: Page) => page.locator('input[type=password]');

test('a member changes the password, and only the new one logs in', async ({ openAs }) => {
  const page = await openAs('marina');
  await page.getByRole('tab', { name: /perfil$/i }).click();
  await tap(page, 'Segurança');
  await tap(page, 'Alterar senha');
  await passwords(page).nth(0).fill('esqueci123');
  await passwords(page).nth(1).fill('farol2468');
  await passwords(page).nth(2).fill('farol2468');

  await tap(page, 'Central de ajuda');
  await expect(page.getByRole('heading', { name: 'Central de ajuda' })).toBeVisible();
  await tap(page, 'Voltar');

  await tap(page, 'Salvar');
  await expect(page.getByRole('alertdialog')).toContainText('A senha atual não confere.');
  await tap(page, 'Entendi');
  await passwords(page).nth(0).fill('mar12345');
  await tap(page, 'Salvar');
  await expect(page.getByRole('alertdialog')).toContainText('Sua senha foi alterada.');
  await tap(page, 'Entendi');

  await expect(button(page, 'Conhecer como visitante')).toBeVisible();
  await submitLogin(page, 'marina');
  await tap(page, /^(Entendi|OK)$/);
  await passwords(page).fill('farol2468');
  await tap(page, 'Entrar');
  await reachTabs(page);
  await expect(tabBar(page)).toContainText('Avisos');
});
