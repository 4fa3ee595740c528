import { CommonActions, StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../services/index';
import { press, startOperator } from '../app/testing';
import type { TelecareRoutes } from '../calls/routes';
import { getCurrentRoute, navigationRef } from '../core/navigation/service';
import { life } from '../platform/browser/life';
import { drawOverTabs, startOver } from './waitingRoom/testing';

const OWN = 'meeting-7301';
const ending = { tipoMeeting: 1, origem: 2, idMeeting: 'meeting-7302', idAgenda: 7302 };
const refusal = { idMeeting: 'meeting-7302', backHandlerOptions: { exitApp: true } };

let services: Services;

beforeAll(async () => {
  services = await startOperator();
});
beforeEach(async () => {
  life.isClosed = false;
  await startOver(services);
  await drawOverTabs('SalaEsperaTelecare', { idMeeting: OWN });
  await screen.findByText(/^Você está na sala de espera/);
});
afterAll(() => services.close());

async function open<Name extends keyof TelecareRoutes>(name: Name, params: TelecareRoutes[Name]) {
  await act(() => navigationRef.dispatch(CommonActions.navigate('TelecareStack', { screen: name, params })));
}

async function rate() {
  await screen.findByText(/^Téo/);
  await press('CONCLUÍDO');
  await fireEvent.press(await screen.findByRole('radio', { name: '4 estrelas' }));
  for (const name of ['PRÓXIMO', 'CONCLUIR', 'CONCLUIDO']) await press(name);
}

async function pressAll(...names: string[]) {
  for (const name of names) await press(name);
}

/** The last screens of another member's call, which has opened the application, and how the member leaves them. */
const otherCalls: Record<string, () => Promise<unknown>> = {
  'that was rated': () => open('FinalizaAtendimentoTelecare', ending).then(rate),
  'that was not rated': async () => {
    await open('FinalizaAtendimentoTelecare', ending);
    await screen.findByText(/^Téo/);
    await pressAll('CONCLUÍDO', 'Voltar', 'SAIR');
  },
  'that was not authorised': () => open('AutorizationError', refusal).then(() => pressAll('Voltar')),
  'that came while another screen lay over the room': async () => {
    await act(() => navigationRef.dispatch(StackActions.push('Opener')));
    await open('AutorizationError', refusal);
    await press('Voltar');
  },
  'that was interrupted, and whose own waiting room they leave': async () => {
    await open('FinalizaAtendimentoTelecare', { ...ending, appAberto: true, connectionFailed: true });
    await press('VOLTAR PARA SALA DE ESPERA');
    await screen.findByText(/^Téo/);
    await press('Voltar');
  },
};

test.each(Object.entries(otherCalls))(
  "whoever waits for a professional waits again after somebody else's call %s",
  async (_, end) => {
    await end();
    await waitFor(() =>
      expect(getCurrentRoute()).toMatchObject({ name: 'SalaEsperaTelecare', params: { idMeeting: OWN } }),
    );
    expect(life.isClosed).toBe(false);
  },
);

test.each([
  [
    'is over',
    () => open('FinalizaAtendimentoTelecare', { ...ending, idMeeting: OWN, connectionFailed: true }),
    'CONCLUÍDO',
  ],
  ['is refused', () => open('AutorizationError', { ...refusal, idMeeting: OWN }), 'Voltar'],
  [
    'is denied',
    async () => {
      services.set('obterAutorizacaoTeleconsulta', { status: 403 });
      await open('CallScreen', { idRegistro: 7301, meeting: { idMeeting: OWN, tipoMeeting: 1 } });
      await screen.findByText('Erro no carregamento');
    },
    'Voltar',
  ],
])(
  'when their own call %s, the application that it has opened ends, though they had waited for it',
  async (_, end, name) => {
    await end();
    await press(name);
    await waitFor(() => expect(life.isClosed).toBe(true));
  },
);
