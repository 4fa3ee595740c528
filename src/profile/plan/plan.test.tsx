import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality } from '../../app/tabs/testing';
import { press, startOperator } from '../../app/testing';
import { getConfigurador, updateConfigSuccess } from '../../core/config';
import { store } from '../../core/store';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());

async function openPlan(name: RegExp) {
  await openFunctionality('52');
  await fireEvent.press(await screen.findByText(name));
}

test("a dependant's plan shows real days as dates, and other values unchanged", async () => {
  await drawTabs(services);
  services.set('kxHub/pinss', 'lost', 1);
  await openPlan(/^Caio/);
  services.set('kxHub/pinss', { body: { data: {}, message: 'Este plano foi cancelado.' } }, 1);
  await press('TENTAR NOVAMENTE');
  await screen.findByText('Este plano foi cancelado.');
  await press('TENTAR NOVAMENTE');
  for (const text of ['02/11/1984', '4701-56-78', '2', 'Nome social', /^Nenhuma informação disponível/])
    expect(await screen.findByText(text)).toBeVisible();
  expect(screen.queryByText('undefined')).toBeNull();
});

test('the plan leads to the contacts only if the operator has some', async () => {
  await drawTabs(services);
  await openPlan(/^Caio/);
  await screen.findByText('Falar com a Zelumar');
  const config = getConfigurador(store.getState());
  const dashBoard = config.dashBoard?.filter(({ id }) => id !== '8');
  await act(() => void store.dispatch(updateConfigSuccess({ ...config, dashBoard })));
  expect(screen.queryByText('Falar com a Zelumar')).toBeNull();
  store.dispatch(updateConfigSuccess(config));
});

test('of two quick taps the second person counts', async () => {
  await drawTabs(services);
  await openFunctionality('52');
  const people = [await screen.findByText(/^Nina/), screen.getByText(/^Caio/)];
  for (const person of people) await fireEvent.press(person);
  await screen.findByText('02/11/1984');
});

test.each([
  ['missing', 'teo', /^Téo/],
  ['dead', 'marina', /^Nina/],
])('a %s document shows an error, and the screen can be left', async (_, login, name) => {
  await drawTabs(services, login);
  await openPlan(name);
  await press('Ver documento');
  await screen.findByText('Erro ao carregar o documento');
  expect(screen.queryByLabelText('Compartilhar')).toBeNull();
  await press('Voltar');
  expect(await screen.findByText('Ver documento')).toBeVisible();
});
