import type { Page } from '@playwright/test';
import { toSVG } from 'bwip-js/node';
import { expect, test } from './journey.ts';
import { button, openFunctionality, tap } from './steps.ts';

/** Shows this code to the camera from now on. */
function holdUp(page: Page, bcid: 'qrcode' | 'ean13', text: string) {
  return page.evaluate(async (svg) => {
    const code = Object.assign(new Image(), { src: `data:image/svg+xml,${encodeURIComponent(svg)}` });
    await code.decode();
    navigator.mediaDevices.getUserMedia = async () => {
      const canvas = Object.assign(document.createElement('canvas'), { width: 720, height: 1280 });
      const stream = canvas.captureStream();
      const pen = canvas.getContext('2d');
      const draw = () => {
        if (!pen || !stream.active) return;
        pen.fillStyle = 'white';
        pen.fillRect(0, 0, canvas.width, canvas.height);
        pen.drawImage(code, 170, 450, 380, 380);
        setTimeout(draw, 100);
      };
      draw();
      return stream;
    };
  }, toSVG({ bcid, text }));
}

test("a member scans a booth, queues and is cancelled, then opens the partner's link for a dependant", async ({
  openAs,
  services,
  context,
}) => {
  test.slow();
  const page = await openAs('marina');
  await openFunctionality(page, 'Cabine de atendimento');
  await tap(page, 'Estou em uma cabine');
  await page.getByRole('textbox', { name: /Celular/ }).fill('48991234567');
  await tap(page, 'Continuar');

  await holdUp(page, 'ean13', '0200000000424');
  await tap(page, 'Abrir a câmera');
  await expect(page.getByRole('heading', { name: /^Cabine do Terminal/ })).toBeVisible();
  await tap(page, 'Voltar');
  await holdUp(page, 'qrcode', 'ZLM-CABINE-01');
  await tap(page, 'Abrir a câmera');
  await expect(page.getByRole('heading', { name: 'Cabine Gaivotas' })).toBeVisible();

  services.set('kxHub/cabine/entrar', 'errorPage', 1);
  await tap(page, 'Quero ser atendido');
  await tap(page, 'Entendi');
  await tap(page, 'Quero ser atendido');
  await expect(page.getByText('Você está na fila da cabine')).toBeVisible();
  await expect(page.getByText('4º').last()).toBeVisible();
  expect(services.received('kxHub/cabine/entrar')[0].body).toMatchObject({
    negocio: { idCabine: 'ZLM-CABINE-01', dadosContato: { telefone: '(48) 99123-4567' } },
  });

  await tap(page, 'Voltar ao início');
  await tap(page, 'Posição na fila: Consulta | Cabine de atendimento 4º');
  await expect(page.getByText('Você está na fila da cabine')).toBeVisible();

  await expect.poll(() => JSON.stringify(services.shown('realtime'))).toContain('fila-espera');
  await services.press('queue', 'cancel');
  await expect(page.getByText('Seu atendimento foi cancelado!')).toBeVisible();
  await tap(page, 'Entendi');

  await openFunctionality(page, 'Plantão parceiro');
  const [partner] = await Promise.all([context.waitForEvent('page'), tap(page, /Nina/)]);
  await expect(partner.getByRole('heading', { name: /^Olá, Nina/ })).toBeVisible();
  await partner.close();
  await expect(button(page, /Nina/)).toBeVisible();
});
