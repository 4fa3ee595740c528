import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality } from '../../app/tabs/testing';
import { leaveFor, press, startOperator } from '../../app/testing';
import { addMinutes, formatToApiDateHourFromDate } from '../../core/helpers/dates';
import { getCurrentRoute } from '../../core/navigation/service';
import { pressOption } from '../../platform/browser/pressOption';
import { playedCamera, showCodes } from '../../platform/camera/played';
import { formatEventList } from './formatEventList';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => {
  playedCamera.present = true;
  localStorage.setItem('permission:camera', 'granted');
});
afterEach(() => void jest.useRealTimers());
afterAll(() => services.close());

const at = (valor: string) => ({ id: 1, metaDados: [{ chave: 'data_evento', valor }] });
const inMinutes = (minutes: number) => formatToApiDateHourFromDate(addMinutes(new Date(), minutes));
const checkIns = () =>
  services.received('cms/eventos/checkin').map(({ body }) => (body as { negocio: object }).negocio);

async function openEvents(login = 'heloisa') {
  await drawTabs(services, login);
  await openFunctionality('505');
  await screen.findByText('Próximos eventos');
}

const openScanner = async () => fireEvent.press(await screen.findByText('Chegou ao evento?'));

async function scan(...values: string[]) {
  await waitFor(() => expect(playedCamera.watchers.size).toBe(1));
  await act(() => {
    showCodes('qr', ...values);
    showCodes('qr', ...values);
  });
}

test.each([
  [at(inMinutes(2)), [1, 0]],
  [at(inMinutes(2).replace(' ', 'T')), [1, 0]],
  [at(inMinutes(0)), [0, 1]],
  [at(`${inMinutes(2).replace(' ', 'T')}.000-03:00`), [1, 0]],
  [at(`${inMinutes(2)}Z`), [1, 0]],
  [at(inMinutes(0).slice(0, 10)), [1, 0]],
  [at('2020-03-05'), [0, 1]],
  [at('em breve'), [1, 0]],
  [{ id: 1 }, [0, 1]],
])('event %# is listed in the right section', (post, sizes) => {
  expect(formatEventList({ publicacoes: [post] }).map(({ data }) => data.length)).toEqual(sizes);
});

test('pulling reloads the list; without any events the check-in is still offered', async () => {
  await openEvents();
  const pull = (data: object) => {
    services.set('cms/posts/lista', { body: { data } });
    return fireEvent(screen.getByTestId('pull-to-refresh'), 'refresh');
  };
  await pull({ publicacoes: [at('2020-03-05 19:30:00'), { id: 2, titulo: 'Sem data' }] });
  await screen.findByText('Não há registros cadastrados');
  expect(screen.getByRole('button', { name: /^MAR/ })).toHaveTextContent('MAR0519:30');
  expect(screen.getByRole('button', { name: /Sem data/ })).toHaveTextContent('--Sem data-');

  await pull({});
  await screen.findByText('Nenhum evento marcado');
  expect(screen.queryByText('Próximos eventos')).toBeNull();
  expect(screen.getByText('Chegou ao evento?')).toBeVisible();
});

test('a confirmation leads back to the list, and the event shows it when it is opened again', async () => {
  await openEvents();
  await fireEvent.press(screen.getByText('Jornada de cardiologia'));
  await press('CONFIRMAR PRESENÇA');
  await screen.findByText('Presença confirmada!');
  await press('CONCLUIDO', 2);
  expect(getCurrentRoute()?.name).toBe('ListaEventos');
  await openFunctionality('505', 501);
  await screen.findByText(/^CONFIRMADO EM/);
});

test('an event that has begun while the member was away is no longer a coming one', async () => {
  await openEvents();
  services.set('cms/posts/lista', { body: { data: { publicacoes: [at(inMinutes(2))] } } });
  await fireEvent(screen.getByTestId('pull-to-refresh'), 'refresh');
  const sections = () => screen.getAllByText(/^(Próximos eventos|Eventos anteriores|Não há registros cadastrados)$/);
  await waitFor(() => expect(sections()[2]).toHaveTextContent('Não há registros cadastrados'));
  services.set('cms/posts/lista', 'lost');
  await leaveFor(2.5);
  await waitFor(() => expect(sections()[1]).toHaveTextContent('Não há registros cadastrados'));
});

test('a cooperado checks in after a refused permission and a refused code', async () => {
  localStorage.removeItem('permission:camera');
  await openEvents();
  await openScanner();
  await screen.findByText('Leitura de código QR');
  expect(screen.queryByText('Imagens da galeria')).toBeNull();
  await press('Continue');
  await pressOption('Não permitir');
  await screen.findByText(/^Não foi possível obter acesso a câmera/);
  await press('OK');
  await press('Continue');
  await pressOption('Permitir');

  await scan(' outro ', '501');
  await screen.findByText(/^Não foi possível realizar o check in/);
  await press('Entendi');
  await openScanner();
  await scan('501');
  await screen.findByText('Check in realizado com sucesso!');
  await press('CONCLUIDO');

  expect(getCurrentRoute()?.name).toBe('ListaEventos');
  const cooperado = {
    nome: expect.stringMatching(/^Heloísa/),
    titulo: 'Dra.',
    chaveCooperado: 'COOP-0417',
    numeroConselhoRegional: '00000-SC',
    celular: '(48) 90000-0500',
    email: 'heloisa@correio.example',
  };
  expect(checkIns()).toEqual([' outro ', '501'].map((postId) => ({ ...cooperado, postId })));

  const { chaveCooperado, numeroConselhoRegional } = cooperado;
  await openFunctionality('505', 501);
  await waitFor(() =>
    expect(services.received('cms/posts/detalhe').at(-1)?.body).toMatchObject({
      negocio: { postId: 501, chaveCooperado, numeroConselhoRegional },
    }),
  );
});

test("without a doctor's profile only the code is sent; a late refusal shows an alert over the list", async () => {
  await openEvents('marina');
  await openScanner();
  services.set('cms/eventos/checkin', 'slow');
  await scan('outro');
  await press('Fechar');
  await screen.findByText(/^Não foi possível realizar o check in/);
  expect(checkIns().at(-1)).toEqual({ postId: 'outro' });
  expect(getCurrentRoute()?.name).toBe('ListaEventos');
});

test('on a phone without a camera the scanner can be closed', async () => {
  playedCamera.present = false;
  await openEvents();
  await openScanner();
  await waitFor(() => expect(screen.queryByText('CÓDIGO QR')).toBeNull());
  await press('Fechar');
  expect(getCurrentRoute()?.name).toBe('ListaEventos');
});
