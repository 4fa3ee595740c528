import { expect, test } from './journey.ts';
import { button, tap } from './steps.ts';

test('a member retries a failed slot, opens a bill and confirms an appointment', async ({ openAs, services }) => {
  test.slow();
  services.set('kxHub/boletos/lista', 'errorPage');
  const page = await openAs('marina');
  const home = page.getByRole('tab', { name: /Início$/ });
  const confirmations = page.getByRole('button', { name: 'CONFIRMAR', exact: true });

  await expect(page.getByText('Olá, Marina.')).toBeVisible();
  await expect(page.getByText('Você possui 4 tarefas pendentes')).toBeVisible();
  await expect(page.getByText('Total de copart.:')).toBeVisible();
  await page.getByText('Você chegou ao fim do feed de novidades.').scrollIntoViewIfNeeded();
  await expect(page.getByText('Erro no carregamento')).toHaveCount(1);

  services.set('kxHub/boletos/lista', 'normal');
  await tap(page, 'Recarregar');
  await page.getByRole('button', { name: 'VER FATURA' }).first().click();
  await expect(button(page, 'Gerar código para boleto')).toBeVisible();
  await tap(page, 'Voltar');

  await home.click();
  await expect(confirmations.first()).toBeVisible();
  const awaiting = await confirmations.count();
  await confirmations.first().click();
  await expect(button(page, 'AINDA NÃO')).toBeVisible();
  await tap(page, 'CONFIRMAR');
  await expect(page.getByText('Consulta confirmada')).toBeVisible();
  await tap(page, 'CONCLUIDO');

  await home.click();
  await expect(button(page, /^Cardiologia/)).toBeVisible();
  await expect(confirmations).toHaveCount(awaiting - 1);
  expect(services.received('kxHub/consultas/confirmar')).toHaveLength(1);
});
