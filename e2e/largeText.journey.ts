import { expect, test } from './journey.ts';
import { button, openFunctionality, submitLogin, tabBar, tap } from './steps.ts';

test.use({ phone: { width: 360, height: 640, textSize: 2 } });

const isWhole = (text: HTMLElement) => text.scrollWidth <= text.clientWidth;

test('on a small phone with large texts, a member reaches the rows under headings', async ({ openAs }) => {
  const page = await openAs('marina');
  await expect(page.getByText('O que gostaria de acessar hoje?')).toHaveCSS('font-size', '28px');
  await openFunctionality(page, 'Financeiro', 'Boletos');
  await expect(page.getByText('Vencido').last()).toHaveCSS('font-size', '24px');
  await tap(page, 'Voltar');
  await tap(page, 'Coparticipação');
  await tap(page, /^Téo/);
  await expect(button(page, /Guia: /)).toBeVisible();
  await expect(page.getByText('Copart. (R$)')).toHaveCSS('font-size', '22px');
  await tap(page, 'Voltar');
  await tap(page, 'Voltar');
  await tap(page, 'Voltar');

  await openFunctionality(page, 'Autorizações e solicitações', 'Segunda via do cartão');
  await tap(page, 'Nova solicitação');
  await tap(page, /^Caio/);
  await page.getByRole('radio', { name: 'Perda ou roubo' }).click();
  await tap(page, 'PRÓXIMO');
  await tap(page, 'PRÓXIMO');
  await tap(page, 'ADICIONAR REGISTRO');
  await page.getByRole('radio', { name: 'Identidade' }).click();
  await page.getByRole('textbox', { name: /^Descrição/ }).fill('Frente e verso');
  await tap(page, 'SALVAR');
  await tap(page, 'Excluir registro 1');
  await expect(page.getByText('Ainda não há registros')).toBeAttached();
});

test('with large texts, a title before the login stands beside its back button', async ({ open }) => {
  const page = await open('zelumar');
  await tap(page, 'Entrar');
  await tap(page, 'Recuperar senha');
  const back = await button(page, 'Voltar').boundingBox();
  const title = await page.getByRole('heading', { name: 'Recuperar senha' }).boundingBox();
  expect(title?.x).toBeGreaterThan((back?.x ?? Number.NaN) + (back?.width ?? 0));
});

test('on a small phone, each of six tabs has its whole name', async ({ openAs }) => {
  const page = await openAs('selma');
  for (const name of ['Meu plano', 'Bem Viver']) {
    expect(await tabBar(page).getByText(name).evaluate(isWhole)).toBe(true);
  }
});

test('on a small phone with large texts, what a member came for is in sight', async ({ openAs }) => {
  const page = await openAs('marina');
  await openFunctionality(page, 'Financeiro', 'Reembolso');
  await tap(page, /^Fisioterapia/);
  await page.getByRole('tab', { name: 'Despesas' }).click();
  // Scrolling to the date itself would also move it within its closed block.
  await button(page, /^Despesa 2,/).scrollIntoViewIfNeeded();
  const date = page.getByText('Data da despesa').nth(1).locator('+ *');
  await expect(date).toBeInViewport({ ratio: 1 });

  await tap(page, 'Voltar');
  await tap(page, 'Voltar');
  await tap(page, 'Voltar');
  await openFunctionality(page, 'Cuidado contínuo');
  await tap(page, /Marina/);
  expect(await page.getByText('Diabetes sob co...').first().evaluate(isWhole)).toBe(true);
  await page.getByRole('tab', { name: 'Cursos' }).click();
  await tap(page, /^Conviver bem/);
  await tap(page, 'Turma Girassol');
  await expect(page.getByText('Entender o diabetes')).toBeInViewport({ ratio: 1 });

  const link = `https://${new URL(page.url()).host}/app/teleconsulta/7301/meeting-7301`;
  await page.evaluate((detail) => dispatchEvent(new CustomEvent('link', { detail })), link);
  await expect(button(page, 'Permitir câmera e microfone')).toBeInViewport({ ratio: 1 });
});

test('on a small phone with large texts, the scanner closes and the token says how long it is valid', async ({
  openAs,
}) => {
  const page = await openAs('marina');
  await openFunctionality(page, 'Eventos');
  await tap(page, /^Chegou ao evento/);
  await tap(page, 'Continue');
  const hint = page.getByText('Posicione a câmera no');
  await expect(hint).toBeVisible();
  await tap(page, 'Fechar');
  await expect(hint).toBeHidden();
  await tap(page, 'Voltar');

  await openFunctionality(page, 'Carteirinha');
  await tap(page, /9903450001/);
  await page.setViewportSize({ width: 640, height: 360 });
  await tap(page, /\d{6}/);
  await expect(button(page, 'COPIAR TOKEN')).toBeInViewport({ ratio: 1 });
  await page.getByText('Token de acesso').hover();
  await page.mouse.wheel(0, 1000);
  await expect(page.getByText(/^\d\d:\d\d:\d\d$/).last()).toBeInViewport({ ratio: 1 });
});

test.describe('with somewhat larger texts', () => {
  test.use({ phone: { width: 360, height: 640, textSize: 1.3 } });

  test('on a small phone, pictures make way for what the member can press', async ({ open, services }) => {
    await services.press('queue', 'enter');
    const page = await open('zelumar');
    await submitLogin(page, 'marina');
    await tap(page, 'Agora não');
    await expect(button(page, 'Ativar notificações')).toBeVisible();
    await expect(button(page, 'Agora não')).toBeInViewport({ ratio: 1 });
    await tap(page, 'Agora não');
    await tap(page, /^Posição na fila/);
    await expect(button(page, 'Ver detalhes da solicitação')).toBeInViewport({ ratio: 1 });
  });
});
