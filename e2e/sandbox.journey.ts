import { staff } from '../services/data/staff.ts';
import type { Journeys } from './journeys.ts';

const [joana] = staff;

export const journeys: Journeys = {
  "staff type their way into an operator's application, and leave it": async ({ open }) => {
    const page = await open('sandbox');
    const fields = page.getByRole('textbox');
    await page.evaluate(() => document.fonts.ready);
    // The text that rests on a field belongs to it; the return key leads on.
    await page.getByText('Código da operadora *').click({ force: true });
    for (const [index, text] of [joana.operadora, joana.login, joana.senha].entries()) {
      await fields.nth(index).and(page.locator(':focus')).waitFor();
      await page.keyboard.type(text);
      await page.keyboard.press('Enter');
    }
    await page.getByRole('button', { name: 'ACESSAR' }).click();
    await page.getByRole('button', { name: /^Brisalva Vida/ }).click();
    await page.getByRole('button', { name: 'Já sou Brisalva' }).click();
    await page.getByText('Sair (Sandbox)').click();
    await page.getByRole('button', { name: 'Sair', exact: true }).click();
    await page.getByRole('button', { name: 'ACESSAR' }).waitFor();
  },
};
