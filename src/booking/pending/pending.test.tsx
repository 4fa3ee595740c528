import { act, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs } from '../../app/tabs/testing';
import { goBack, press, startOperator } from '../../app/testing';
import { navigate } from '../../core/navigation/service';
import { store } from '../../core/store';
import { pressOption } from '../../platform/browser/pressOption';
import { formataBeneficiario, getInstrucoes, templateShare } from './instructions';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());

const open = (idAgenda: number) =>
  act(() => navigate('MinhasConsultas', { screen: 'ListaPendencias', params: { idAgenda } }));

async function resolve(position: number) {
  const buttons = await screen.findAllByRole('button', { name: 'COMO RESOLVER?' });
  await act(() => buttons[position].props.onClick({}));
}

test("another person's item is shared with names and store links, and disappears once resolved", async () => {
  await drawTabs(services);
  const share = jest.fn(async (_: { text: string }) => {});
  Object.assign(navigator, { share });
  await open(5306);
  await resolve(0);
  await press('COMPARTILHAR INSTRUÇÕES');
  await waitFor(() => expect(share).toHaveBeenCalled());
  expect(share.mock.calls[0][0].text).toBe(`
*Pendência: Instalar app*

*Paciente*:
Nina Corvalhes Tourivo
0410-778812 - Dependente

*Responsável*:
Caio Bragante Tourivo

---------------

Baixe o aplicativo na loja do seu celular e entre com o seu CPF.

---------------


    *Download Android:* https://loja-android.example/zelumar
    *Download iPhone:* https://loja-iphone.example/zelumar
${'    '}
`);
  await services.press('pending', 'resolve', { idAgenda: '5306' });
  await goBack();
  await screen.findByText('Tudo pronto');
});

test('the responsible member is asked for both permissions, and sees the success only if both are given', async () => {
  await drawTabs(services);
  await services.press('pending', 'flag', { idAgenda: '5301' });
  await open(5301);
  await resolve(2);
  await screen.findByText('PACIENTE E RESPONSÁVEL:');
  expect(screen.queryByText('COMPARTILHAR INSTRUÇÕES')).toBeNull();
  await press('ATIVAR PERMISSÃO DE CÂMERA E MICROFONE');
  await pressOption('Permitir');
  await pressOption('Não permitir');
  await waitFor(() => expect(store.getState().alert.title).toBe('Atenção'));
  await press('OK');
  await press('ATIVAR PERMISSÃO DE CÂMERA E MICROFONE');
  await pressOption('Permitir');
  await screen.findByText(/Câmera e Microfone foram ativadas/);
});

test('an unknown kind of item is left out, and without a responsible person nothing is pending', async () => {
  await drawTabs(services);
  const responsavelAtendimento = { pendencias: [{ tipo: 'constructor' }, { tipo: 'push' }] };
  services.set('kxHub/consultas/detalhe', { body: { data: { meeting: { responsavelAtendimento } } } }, 1);
  await open(5306);
  expect(await screen.findAllByText('COMO RESOLVER?')).toHaveLength(1);
  await open(5303);
  await screen.findByText('Tudo pronto');
});

test('the shared message leaves out missing names and numbers', () => {
  const message = templateShare({
    pendencia: 'Instalar app',
    beneficiarioPaciente: formataBeneficiario([], { nome: 'Zuleica', numeroContrato: '0410' }),
    beneficiarioResponsavel: formataBeneficiario([], undefined),
    instrucoes: getInstrucoes({ appInfo: { appName: 'Zelumar' }, tipoPendencia: 'appInstalado' }),
  });
  expect(message).toContain('Zuleica\n0410\n\n');
  expect(message).not.toMatch(/undefined|null|Download/);
});
