import type { Page } from '@playwright/test';
import jsQR from 'jsqr';
import { usualPhone } from './browser.ts';
import { expect, test } from './journey.ts';
import { openFunctionality, tap } from './steps.ts';

const SIDE = 400;

/** The text that a reader at the desk finds in the drawing. */
async function scan(page: Page) {
  const picture = await page.getByRole('img', { name: 'QR Code do cartão' }).locator('..').screenshot();
  const pixels = await page.evaluate(
    async ([base64, side]) => {
      const bitmap = await createImageBitmap(await (await fetch(`data:image/png;base64,${base64}`)).blob());
      const canvas = new OffscreenCanvas(side, side).getContext('2d');
      canvas?.drawImage(bitmap, 0, 0, side, side);
      return canvas?.getImageData(0, 0, side, side).data.join() ?? '';
    },
    [picture.toString('base64'), SIDE] as const,
  );
  return jsQR(Uint8ClampedArray.from(pixels.split(','), Number), SIDE, SIDE)?.data;
}

test('a member turns the family card, reads its tooltips and sees the QR code change with the token', async ({
  openAs,
  services,
}) => {
  const page = await openAs('teo');
  await openFunctionality(page, 'Carteirinha');
  await tap(page, /Téo Corvalhes/);
  const [front, back] = [0, 1].map((side) => page.locator('iframe').nth(side).contentFrame());
  await expect(front.getByRole('heading')).toHaveText('Téo Corvalhes Tourivo');
  const roomToSpare = () => innerHeight - document.body.offsetHeight;
  await expect.poll(() => front.locator('body').evaluate(roomToSpare)).toBe(0);
  await tap(page, 'Mais informações');
  await expect(page.getByText('Estaleiro Vento Sul')).toBeVisible();
  await tap(page, 'Fechar');

  await page.getByRole('switch').click();
  await expect(back.getByText('31/01/2025')).toBeVisible();
  await tap(page, 'Mais informações');
  await expect(page.getByText('Zelumar Litoral Norte')).toBeVisible();
  await tap(page, 'Fechar');

  await tap(page, 'QR Code + Token');
  const token = page.getByText(/^\d{6}$/);
  const person = `7788120003=Téo Corvalhes Tourivo=21/06/2011=M=700007788120003=31/01/${new Date().getFullYear() + 2}`;
  const codeHoldsToken = () =>
    expect(async () => {
      expect(await scan(page)).toBe(`2=01=${person}=RD04=000.410/22-1==${await token.textContent()}`);
    }).toPass({ timeout: 30_000 });
  await codeHoldsToken();

  const first = await token.innerText();
  await services.press('hora', 'shift', { seconds: '120' });
  await page.clock.setSystemTime(Date.now() + 120_000);
  await expect(token).not.toHaveText(first);
  await codeHoldsToken();
  await expect.poll(() => [...new Set(services.received('registraLog').map(({ status }) => status))]).toEqual([200]);
});

test('a name on the card that reads like markup stays as it is, in the QR code too', async ({ openAs }) => {
  const name = "Dalva D'Areia <b>Itapoã $&";
  const page = await openAs('dalva');
  await openFunctionality(page, 'Carteirinha');
  await tap(page, /Dalva/);
  const front = page.locator('iframe').first().contentFrame();
  await expect(front.getByRole('heading')).toHaveText(name);
  await tap(page, 'QR Code + Token');
  await expect(async () => expect(await scan(page)).toContain(`=${name}=`)).toPass({ timeout: 30_000 });
});

test.describe('a phone that was held sideways at the start', () => {
  test.use({ phone: { ...usualPhone, width: usualPhone.height, height: usualPhone.width } });

  test('shows the whole QR code when it is held upright', async ({ openAs }) => {
    const page = await openAs('teo');
    await page.setViewportSize(usualPhone);
    await openFunctionality(page, 'Carteirinha');
    await tap(page, /Téo Corvalhes/);
    await tap(page, 'QR Code + Token');
    await expect(async () => expect(await scan(page)).toContain('=Téo Corvalhes Tourivo=')).toPass({ timeout: 30_000 });
  });
});

test.describe('a small phone', () => {
  test.use({ phone: { width: 360, height: 640, textSize: 1 } });

  test('shows the whole QR code at once, and moves only to keep it in sight', async ({ openAs, context }) => {
    const page = await openAs('teo');
    await openFunctionality(page, 'Carteirinha');
    await tap(page, /Téo Corvalhes/);
    await tap(page, 'QR Code + Token');
    await expect(page.getByText(/^\d{6}$/)).toBeVisible();
    const code = page.getByRole('img', { name: 'QR Code do cartão' });
    await expect(code).toBeInViewport({ ratio: 1 });

    const notice = page.getByText('Token gerado sem conexão');
    await context.setOffline(true);
    await expect(notice).toBeAttached();
    await expect(code).toBeInViewport({ ratio: 1 });

    await notice.scrollIntoViewIfNeeded();
    await tap(page, 'Fechar aviso');
    await expect(notice).toBeHidden();
    await expect(page.getByText('Tudo pronto')).toBeInViewport({ ratio: 1 });
  });
});
