import { setTimeout } from 'node:timers/promises';
import type { Locator, Page } from '@playwright/test';
import { expect, test } from './journey.ts';
import { button, openFunctionality, reachTabs, submitLogin, tap } from './steps.ts';

/**
 * Two touches of a finger at the same place. Only they meet the pause that other journeys do without. The second doesn't
 * wait until the page has taken the first: on a busy machine that would make two single taps of them.
 */
async function doubleTap(page: Page, control: Locator) {
  await control.scrollIntoViewIfNeeded();
  // A member has looked at the control before: too early a tap would be ignored, too.
  await page.waitForTimeout(600);
  const { x, y, width, height } = (await control.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  const finger = await page.context().newCDPSession(page);
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
  const touch = () =>
    Promise.all([
      finger.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints }),
      finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] }),
    ]);
  await page.evaluate('answersAtOnce = false');
  await Promise.all([touch(), setTimeout(150).then(touch)]);
  await page.evaluate('answersAtOnce = true');
}

test('a double tap asks and opens, but neither answers nor cancels, and goes back by one screen', async ({
  open,
  services,
}) => {
  const page = await open('zelumar');
  await submitLogin(page, 'marina');
  await doubleTap(page, button(page, 'Agora não'));
  await expect(button(page, 'Ativar notificações')).toBeVisible();
  await expect(button(page, 'Permitir')).toBeHidden();
  await reachTabs(page);
  await openFunctionality(page, 'Minhas consultas');
  await expect(page.getByRole('heading', { name: 'Consultas hoje' })).toBeVisible();
  await doubleTap(page, page.getByRole('button', { name: 'CANCELAR', exact: true }).first());
  await expect(page.getByRole('alertdialog')).toContainText(/Paciente: .+, \d\d\/\d\d\/\d{4}, \d\d:\d\d/);
  await tap(page, 'AINDA NÃO');
  expect(services.received('kxHub/consultas/cancelar')).toEqual([]);

  await openFunctionality(page, 'Cuidado contínuo');
  await tap(page, /^Marina/);
  await tap(page, /^Consulta de enfermagem/);
  await doubleTap(page, button(page, 'VER CONSULTA'));
  await expect(button(page, 'CANCELAR CONSULTA')).toBeVisible();
  await doubleTap(page, button(page, 'Voltar'));
  await expect(button(page, 'VER CONSULTA')).toBeVisible();
  expect(services.received('kxHub/programas/agenda/cancelar')).toEqual([]);
});
