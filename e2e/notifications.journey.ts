import type { Page } from '@playwright/test';
import type { Services } from '../services/index.ts';
import { expect, test } from './journey.ts';
import { button, submitLogin, tabBar, tap } from './steps.ts';

const BILL = 'Seu boleto de março chegou.';
const CAMPAIGN = 'A vacina contra a gripe chegou';

async function allowNotifications(page: Page, services: Services) {
  await tap(page, 'Ativar notificações');
  await tap(page, 'Permitir');
  await expect.poll(() => services.shown('push').length).toBe(1);
}

/**
 * Finds and presses the button in one step, because the tray closes after some seconds and a busy machine may take
 * longer for a click.
 */
const pressInTray = (page: Page, name: string) =>
  page.evaluate(
    (text) =>
      new Promise<void>((resolve) => {
        const press = () => {
          const buttons = [...document.querySelectorAll<HTMLElement>('[aria-label="Bandeja do telefone"] button')];
          const find = (part: string) => buttons.find(({ textContent }) => textContent?.includes(part));
          const wanted = find(text);
          if (!wanted) {
            find('Bandeja (')?.click();
            return requestAnimationFrame(press);
          }
          wanted.click();
          resolve();
        };
        press();
      }),
    name,
  );

/** The press ends or starts the application, so the page may load anew before the press has returned. */
const restartFromTray = (page: Page, name: string) =>
  Promise.all([page.waitForEvent('load', { timeout: 60_000 }), pressInTray(page, name).catch(() => undefined)]);

const clicks = (services: Services) =>
  services.received('inbox/status').filter(({ body }) => JSON.stringify(body).includes('"statusInbox":3'));

const inboxTab = (page: Page) => tabBar(page).getByRole('tab', { name: /Avisos/ });

test('a member presses a pushed message, and finds it again in the inbox', async ({ open, services }) => {
  const page = await open('zelumar');
  await submitLogin(page, 'marina');
  await expect(button(page, 'Ativar biometria')).toBeVisible();
  await tap(page, 'Agora não');
  await allowNotifications(page, services);

  await services.press('push', 'send', { text: BILL, idf: '14' });
  await pressInTray(page, BILL);
  await expect(page).toHaveURL(/Boleto/);
  await expect.poll(() => clicks(services).length).toBe(1);

  await expect(inboxTab(page)).toContainText(/\d/);
  await inboxTab(page).click();
  await expect(button(page, BILL)).toBeVisible();

  await expect(page.getByText(CAMPAIGN)).toBeVisible();
  await page.getByText('Mensagens diretas').click();
  await expect(page.getByText(CAMPAIGN)).toBeHidden();

  await page.getByRole('button', { name: 'Opções da mensagem' }).first().click();
  await tap(page, 'Copiar mensagem');
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe(BILL);

  await tap(page, BILL);
  await expect(page).toHaveURL(/Boleto/);
  // Messages that arrive while the inbox is open count as unread only until the member leaves it.
  await expect(inboxTab(page)).not.toContainText(/\d/);
});

test('a closed application refuses a call, and opens what started it after the unlock', async ({ open, services }) => {
  const page = await open('zelumar');
  await submitLogin(page, 'marina');
  for (const step of ['Ativar biometria', 'Reconhecer', 'Continuar']) await tap(page, step);
  await allowNotifications(page, services);
  await services.press('push', 'send', { text: BILL, idf: '14' });
  await restartFromTray(page, 'Fechar o aplicativo');
  await expect(page.getByText('Zelumar Saúde está fechado')).toBeVisible();

  await services.press('call', 'ring');
  await pressInTray(page, 'Recusar');
  await expect.poll(() => services.shown('meetings')).toEqual([{ text: 'meeting-7301: marina recusou (3)' }]);

  await restartFromTray(page, BILL);
  await tap(page, 'Acessar meus dados');
  expect(clicks(services)).toEqual([]);
  await tap(page, 'Reconhecer');
  await expect(page).toHaveURL(/Boleto/);
  await expect.poll(() => clicks(services).length).toBe(1);
});

test('a tap on a ringing call only shows which way to swipe, and a swipe accepts it', async ({ open, services }) => {
  const answers = () => services.received('meeting/responderLigacao').map(({ body }) => Object(body).evento);
  const page = await open('zelumar');
  await submitLogin(page, 'marina');
  await tap(page, 'Agora não');
  await allowNotifications(page, services);
  await services.press('call', 'ring');
  await pressInTray(page, 'Dra. Iolanda');

  const control = button(page, 'Aceitar chamada');
  await control.evaluate((rail) => {
    const note = () => Number(rail.lastElementChild?.clientWidth) > 100 && rail.setAttribute('data-shown', '');
    new MutationObserver(note).observe(rail, { attributeFilter: ['style'], subtree: true });
  });
  await control.tap();
  await expect(control).toHaveAttribute('data-shown');
  expect(answers()).toEqual([]);

  const { x = 0, y = 0, width = 0 } = (await control.boundingBox()) ?? {};
  await page.mouse.move(x + width - 10, y + 10);
  await page.mouse.down();
  await page.mouse.move(x + 10, y + 10, { steps: 3 });
  await page.mouse.up();
  await expect.poll(answers).toEqual([2]);
});
