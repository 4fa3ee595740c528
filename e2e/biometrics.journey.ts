import type { Page } from '@playwright/test';
import { expect, test } from './journey.ts';
import { submitLogin, tabBar, tap } from './steps.ts';

/** The finger is recognised, as often as the phone asks. */
async function touchSensor(page: Page, times: number) {
  for (let time = 0; time < times; time++) await tap(page, 'Reconhecer');
}

test('biometrics unlocks the application and signs its member in', async ({ open }) => {
  const page = await open('zelumar');
  await submitLogin(page, 'marina');
  await tap(page, 'Ativar biometria');
  await touchSensor(page, 1);
  await tap(page, 'Continuar');
  await tap(page, 'Agora não');
  await expect(tabBar(page)).toContainText('Avisos');

  await page.reload();
  await tap(page, 'Acessar meus dados');
  await touchSensor(page, 1);
  await expect(tabBar(page)).toContainText('Avisos');

  await page.reload();
  await tap(page, 'Novo acesso');
  await tap(page, 'CONFIRMAR');
  // The session is stored encrypted; an empty one is short.
  await page.waitForFunction(() => (localStorage.getItem('auth') ?? '').length < 1000);
  await page.reload();
  await tap(page, 'Acessar meus dados');
  await touchSensor(page, 2);
  await expect(page.getByText('E então, vamos ativar as notificações?')).toBeVisible();
});
