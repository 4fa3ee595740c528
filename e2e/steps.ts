import type { Page } from '@playwright/test';

/** Touches a button of the open screen; the ones below it stand earlier in the page. */
export const tap = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/** Takes Marina, a member of the first sample operator, from its welcome screen through the login. */
export async function signIn(page: Page) {
  await tap(page, 'Entrar');
  await page.getByLabel(/^Carteirinha/).fill('41010000187');
  await page.getByLabel(/^Senha/).fill('mar12345');
  await page.getByRole('checkbox').click();
  await tap(page, 'Entrar');
}
