import type { Page } from '@playwright/test';
import { magicLink } from '../services/hints.ts';
import type { Journeys } from './journeys.ts';
import { signIn, tap } from './steps.ts';

/** A member without biometrics and notifications is invited to them on the way. */
async function arrive(page: Page, invitations: string[]) {
  for (const invitation of invitations) {
    await page.getByText(invitation).waitFor();
    await tap(page, 'Agora não');
  }
  await page.getByText('Avisos', { exact: true }).waitFor();
}
const biometrics = 'Entre mais rápido';
const notifications = 'E então, vamos ativar as notificações?';

export const journeys: Journeys = {
  'a member signs in, stays signed in, and leaves no trace when the session ends': async ({ services, open }) => {
    const page = await open('zelumar');
    await signIn(page);
    await arrive(page, [biometrics, notifications]);
    await page.reload();
    await arrive(page, [notifications]);

    services.set('termosUsoVerificarAceite', 'unauthorized', 1);
    await page.reload();
    await page.getByRole('button', { name: 'OK' }).waitFor();
    // Closed before the session has ended: the next start goes on with it.
    await page.reload();
    await page.getByText('Conhecer como visitante').waitFor();
    const stored = await page.evaluate(() => JSON.stringify(localStorage));
    if (/Marina|41010000187/.test(stored)) throw new Error(`The member is still there: ${stored}`);
  },

  'a link signs its member in': async ({ open }) => {
    const page = await open('brisalva', new URL(magicLink('selma', 'brisalva.localhost')).pathname);
    await page.getByText(notifications).waitFor();
  },
};
