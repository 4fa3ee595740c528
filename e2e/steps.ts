import { expect, type Page } from '@playwright/test';
import { findMember } from '../services/data/members.ts';

/** A button of the open screen; the ones below it stand earlier in the page. */
export const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

export const tap = (page: Page, name: string | RegExp) => button(page, name).click();

export const tabBar = (page: Page) => page.getByRole('tablist').filter({ has: servicesTab(page) });

const servicesTab = (page: Page) => page.getByRole('tab', { name: /(Serviços|Meu plano)$/ });

export const installationOf = (login: string) => findMember(login).operator;

/** From the welcome screen of either operator until the login of a sample member is sent. */
export async function submitLogin(page: Page, login: string) {
  const { cpf, senha = '' } = findMember(login);
  await tap(page, /^(Entrar|Já sou Brisalva)$/);
  await page.locator('input[type=password]').fill(senha);
  await page.getByRole('textbox').first().fill(cpf);
  await page.getByRole('checkbox').click();
  await tap(page, /^(Entrar|Acessar)$/);
}

/** Declines the invitations that stand between a login or a start and the tabs. */
export async function reachTabs(page: Page) {
  const decline = button(page, 'Agora não');
  for (;;) {
    await expect(decline.or(tabBar(page)).first()).toBeVisible();
    const [invitation] = await decline.elementHandles();
    if (!invitation) return;
    await invitation.click();
    await invitation.waitForElementState('hidden');
  }
}

/** From the welcome screen to the tabs. */
export async function signIn(page: Page, login: string) {
  await submitLogin(page, login);
  await reachTabs(page);
}

/** Touches cards of the services tab: a functionality, or a group and then one of its functionalities. */
export async function openFunctionality(page: Page, ...cards: string[]) {
  await servicesTab(page).click();
  for (const card of cards) await tap(page, card);
}
