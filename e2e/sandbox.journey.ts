import { staff } from '../services/data/staff.ts';
import { expect, test } from './journey.ts';
import { button, tap } from './steps.ts';

const [joana] = staff;

test("staff type their way into an operator's application, and leave it", async ({ open }) => {
  const page = await open('sandbox');
  const fields = page.getByRole('textbox');
  await page.evaluate(() => document.fonts.ready);
  // The text that rests on a field belongs to it; the return key leads on.
  await page.getByText('Código da operadora *').click({ force: true });
  for (const [index, text] of [joana.operadora, joana.login, joana.senha].entries()) {
    await expect(fields.nth(index)).toBeFocused();
    await page.keyboard.type(text);
    await page.keyboard.press('Enter');
  }
  await tap(page, 'ACESSAR');
  await tap(page, /^Brisalva Vida/);
  await tap(page, 'Já sou Brisalva');
  await page.getByText('Sair (Sandbox)').click();
  await tap(page, 'Sair');
  await expect(button(page, 'ACESSAR')).toBeVisible();
});
