import type { Locator } from '@playwright/test';
import { usualPhone } from './browser.ts';
import { expect, test } from './journey.ts';
import { button, tabBar, tap } from './steps.ts';

const plays = (video: Locator) =>
  expect.poll(() => video.evaluate((element: HTMLVideoElement) => element.videoWidth)).toBeGreaterThan(0);

test('a member follows a link to the waiting room, talks to a professional and rates the call', async ({
  openAs,
  context,
  services,
}) => {
  // Two pages that draw, send and receive video: on a busy machine that takes minutes.
  test.slow();
  const reports = () => services.received('meeting/atualizar').map(({ body }) => body);
  const idMeeting = 'meeting-7301';
  const page = await openAs('marina');
  const link = `https://${new URL(page.url()).host}/app/teleconsulta/7301/${idMeeting}`;
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('link', { detail })), link);
  await expect(page.getByText('Antes de entrar na sala')).toBeVisible();
  // This browser says yes to every request, but remembers only what is granted here.
  await context.grantPermissions(['camera', 'microphone']);
  await tap(page, 'Permitir câmera e microfone');
  await expect(page.getByText('Você está na sala de espera')).toBeVisible();
  await expect.poll(reports).toContainEqual({ evento: 5, idMeeting });
  expect(services.received('obterAutorizacaoTeleconsulta').at(-1)?.status).toBe(200);

  const professional = await context.newPage();
  await professional.goto(`${services.url}/profissional`);
  await professional.getByLabel('Meeting').selectOption(idMeeting);
  await professional.getByLabel('Imagem').selectOption('drawing');
  await tap(professional, 'Iniciar a consulta');
  await plays(page.getByTestId('remote-video').locator('video'));
  await plays(professional.locator('#patient'));

  // Another application takes half of the screen.
  await page.setViewportSize({ width: 390, height: 420 });
  await tap(page, 'Ver detalhes da consulta');
  await expect(page.getByText('Detalhes da consulta')).toBeVisible();
  await expect(button(page, 'Encerrar chamada')).toBeHidden();
  await tap(page, 'Fechar detalhes');
  await page.setViewportSize(usualPhone);

  await tap(page, 'Encerrar chamada');
  await tap(page, 'Sim');
  await expect(professional.getByText('O paciente encerrou')).toBeVisible();
  await expect(page.getByText('Consulta finalizada')).toBeVisible();
  expect(reports().at(-1)).toEqual({ evento: 9, idMeeting });

  await page.setViewportSize({ width: 320, height: 568 });
  await expect(button(page, 'CONCLUÍDO')).toBeInViewport({ ratio: 1 });
  await tap(page, 'CONCLUÍDO');
  await page.getByLabel('4 estrelas').click();
  await tap(page, /^PRÓXIM/);
  await page.getByRole('textbox').fill('Fui bem atendida.');
  await tap(page, 'CONCLUIR');
  await expect(page.getByText('Obrigado pela avaliação!')).toBeVisible();
  expect(services.received('registraPesquisaOcorrencia').map(({ body }) => body)).toMatchObject([
    { protocolo: '41010020260007301', avaliacao: 4, comentario: 'Fui bem atendida.' },
  ]);
  await tap(page, 'CONCLUIDO');
  await expect(tabBar(page)).toBeVisible();
});
