import { expect, test } from './journey.ts';
import { button, openFunctionality, tap } from './steps.ts';

test('a member enrols a dependant, completes an activity for him and sees a measure in his chart', async ({
  openAs,
}) => {
  const page = await openAs('marina');
  await openFunctionality(page, 'Cuidado contínuo');
  await tap(page, /Caio/);
  await tap(page, 'QUERO PARTICIPAR');
  await tap(page, 'NÃO ACEITO');
  await tap(page, 'QUERO PARTICIPAR');
  await tap(page, 'LI E ACEITO OS TERMOS');
  await expect(page.getByRole('textbox', { name: /^Nome de quem/ })).toHaveValue('Caio Bragante Tourivo');
  await page.getByRole('radio', { name: 'Regular' }).click();
  await tap(page, 'CONFIRMAR ADESÃO');
  await tap(page, 'VER ATIVIDADES');

  await tap(page, /^Como você está/);
  await tap(page, 'RESPONDER');
  await page.getByRole('radio', { name: 'Todos os dias' }).click();
  await tap(page, 'ENVIAR');
  await tap(page, 'CONCLUIDO');
  await expect(button(page, /^Como você está.*Concluído/)).toBeDisabled();

  await tap(page, 'Registrar medida');
  await tap(page, /^Peso/);
  await page.getByRole('textbox', { name: /^Seu peso/ }).fill('81,5');
  await tap(page, 'ENVIAR');
  await tap(page, 'CONCLUIDO');
  await tap(page, 'Voltar');
  await page.getByRole('tab', { name: 'Evolução' }).click();
  await expect(
    page
      .locator('svg')
      .getByText(/^81[.,]5$/)
      .first(),
  ).toBeVisible();
});
