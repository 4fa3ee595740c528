import type { BrowserContext, Locator, Page } from '@playwright/test';
import { expect, test } from './journey.ts';
import { button, openFunctionality, reachTabs, tap } from './steps.ts';

// Each passes many screens, all checked for accessibility: on a busy machine that takes minutes.
test.slow();

async function standInFlorianopolis(context: BrowserContext) {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: -27.5954, longitude: -48.548 });
}

async function tapAll(page: Page, ...names: (string | RegExp)[]) {
  for (const name of names) await tap(page, name);
}

async function chooseArrhythmias(page: Page) {
  await openFunctionality(page, 'Rede credenciada');
  await tapAll(page, /^Plano /, /Maré Alta/, /^Onde /, 'Santa Catarina', 'Florianópolis', 'Centro');
  await tapAll(page, /^Tipo de atendimento /, 'Consultórios e clínicas', /^Especialidade /, 'Cardiologia', 'Arritmias');
}

const results = (page: Page, count = '[1-9]\\d*') => page.getByText(new RegExp(`^Resultados \\(${count}\\)$`)).last();

/** The names on the cards of the open screen, in their order. */
const cards = (page: Page) => page.getByRole('button', { name: /^(Abel|Clínica|Murilo) / });

const leftEdge = async (element: Locator) => Math.round((await element.boundingBox())?.x ?? Number.NaN);

test('a member narrows a search down to a subspecialty, reorders, filters, and calls from the map', async ({
  openAs,
  context,
  services,
}) => {
  await standInFlorianopolis(context);
  const page = await openAs('marina');
  await chooseArrhythmias(page);
  await tap(page, 'Buscar');
  await expect(results(page, '3')).toBeVisible();

  await tap(page, /Ordenar por|Ordenação alfabética/);
  await page.getByRole('radio', { name: 'Menor distância' }).click();
  await expect
    .poll(() => services.received('kxHub/rede/busca').at(-1)?.body)
    .toMatchObject({ negocio: { idPlano: '101', bairro: 'Centro', subespec: '225120-1', orderDist: true } });
  await expect(page.getByText('Carregando...')).toBeHidden();

  await tap(page, 'Pesquisar');
  await page.getByRole('textbox', { name: 'Pesquisar' }).last().fill('murilo');
  await page.keyboard.press('Enter');
  await expect(cards(page)).toHaveText([/^Murilo/]);
  await tap(page, 'Limpar');
  await expect(results(page, '3')).toBeVisible();

  await tap(page, 'Ampliar o mapa');
  await expect(button(page, 'Ampliar o mapa')).toBeHidden();
  await expect(cards(page)).toHaveText([/^Clínica/, /^Murilo/, /^Abel/]);
  await cards(page).first().hover();
  const inFront = await leftEdge(cards(page).first());
  // By exactly one card, and until it rests: a carousel that still moves would cancel the next tap.
  await page.mouse.wheel(330, 0);
  await expect.poll(() => leftEdge(cards(page).nth(1))).toBe(inFront);
  await page.getByRole('button', { name: 'LIGAR' }).nth(1).click();
  await expect(page.getByText('tel://04830000046')).toBeVisible();
});

test('on a low screen the large map starts with a pin above the cards', async ({ openAs }) => {
  const page = await openAs('marina');
  await page.setViewportSize({ width: 390, height: 615 });
  await chooseArrhythmias(page);
  await tapAll(page, 'Buscar', 'Ampliar o mapa');
  await expect(button(page, 'Ampliar o mapa')).toBeHidden();

  const pin = page.getByRole('button', { name: 'Local no mapa' }).first();
  const gap = async () => {
    const above = await pin.boundingBox();
    const below = await button(page, /^Clínica /).boundingBox();
    return above && below ? below.y - above.y - above.height : Number.NaN;
  };
  await expect.poll(gap).toBeGreaterThan(0);

  await page.setViewportSize({ width: 844, height: 390 });
  await expect(button(page, /^Clínica /)).toBeInViewport();
  await expect(pin).toBeInViewport();
});

test('a visitor searches by position, and without it by a favourite, the history and a name', async ({
  open,
  context,
  services,
}) => {
  await standInFlorianopolis(context);
  const page = await open('brisalva');
  await tap(page, 'Dar uma olhada');
  await reachTabs(page);
  await openFunctionality(page, 'Onde me atendem');
  await tapAll(page, /^Meu plano /, /Essencial/, /^Perto de /, /Mais próximos.*Próximos da posição atual/);
  await tapAll(page, /^Tipo /, 'Hospitais', 'Achar');
  await expect(results(page)).toBeVisible();
  await page.getByRole('button', { name: 'Adicionar aos favoritos' }).first().click();
  await expect.poll(() => page.evaluate<string>('JSON.stringify(localStorage)')).toContain('Hospital ');

  // With an empty list the browser refuses every permission.
  await context.clearPermissions();
  await context.grantPermissions([]);
  await page.reload();
  await tap(page, 'Dar uma olhada');
  await reachTabs(page);
  await openFunctionality(page, 'Onde me atendem');
  await tap(page, 'Favoritos');
  await expect(button(page, /^Hospital /)).toBeVisible();
  await tapAll(page, 'Voltar', 'Histórico buscas', /Hospitais.*Próximos da posição atual/);
  await expect(results(page)).toBeVisible();
  expect(services.received('kxHub/rede/busca').at(-1)?.body).toMatchObject({
    negocio: { idPlano: '201', lat: '-27.5954', lon: '-48.548', dist: 200, tip: 'HOS' },
  });

  await tapAll(page, 'Voltar', 'Voltar', /^Perto de /);
  await expect(button(page, /Toque para acessar as configurações/)).toBeVisible();

  await tap(page, 'Voltar');
  await page.getByRole('radio', { name: 'Quem procuro' }).click();
  await page.getByRole('textbox').fill('abel');
  await tap(page, 'Achar');
  await expect(button(page, 'Abel Quintelar')).toBeVisible();
});
