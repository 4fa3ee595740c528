import { staff } from '../services/data/staff.ts';
import type { Journeys } from './journeys.ts';

const [joana] = staff;

export const journeys: Journeys = {
  "staff type their way into an operator's application, and leave it": async ({ open }) => {
    const page = await open('sandbox');
    // The splash screen still lies over the form for a moment.
    await page.getByRole('textbox').first().click({ trial: true });
    // The text that rests on a field belongs to it; the return key leads on.
    const { x, y, height } = (await page.getByText('Código da operadora *').boundingBox()) ?? { x: 0, y: 0, height: 0 };
    await page.mouse.click(x + 5, y + height / 2);
    for (const text of [joana.operadora, joana.login, joana.senha]) {
      await page.keyboard.type(text);
      await page.keyboard.press('Enter');
      await page.waitForTimeout(500);
    }
    await page.getByRole('button', { name: 'ACESSAR' }).click();
    await page.getByRole('button', { name: /^Brisalva Vida/ }).click();
    await page.getByRole('button', { name: 'Já sou Brisalva' }).click();
    await page.getByText('Sair (Sandbox)').click();
    await page.getByRole('button', { name: 'Sair', exact: true }).click();
    await page.getByRole('button', { name: 'ACESSAR' }).waitFor();
  },
};
