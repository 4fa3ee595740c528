import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../../services/index';
import { untilQuiet } from '../../../../services/testing/quiet';
import { without } from '../../../../services/testing/without';
import { openFunctionality } from '../../../app/tabs/testing';
import { drawApplication, goBack, press, startOperator, tapButton } from '../../../app/testing';
import { setLoginSuccess } from '../../../core/member/slice';
import { getCurrentRoute, navigate, navigationRef, reset } from '../../../core/navigation/service';
import { store } from '../../../core/store';
import { setIdAtividade } from '../../../primarycare/slice';
import { openHome } from '../../../primarycare/testing';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
afterAll(() => services.close());

/** A form that looks up its postcode. */
const form = {
  components: [{ key: 'cep', type: 'text', label: 'CEP', eventsData: { activate: true, urlEvents: '/cep' } }],
};

async function openProgramme() {
  await openHome();
  await act(() => void store.dispatch(setIdAtividade({ idAtividade: 103, idAtendimento: 5103 })));
  const params = { idClassificacaoTipoAtendimento: 0 };
  await act(() => navigationRef.dispatch(StackActions.push('SelecaoTipoAtendimento', params)));
}

async function start() {
  services.reset();
  store.dispatch(setLoginSuccess(services.signIn('marina')));
  await drawApplication();
  await act(() => reset({ routes: [{ name: 'TabInicial' }] }));
  await screen.findByText('Serviços');
}

test.each([
  [
    'a visit',
    () => openFunctionality('53'),
    ['Nova consulta', 'Consulta presencial', 'LI E ACEITO OS TERMOS', /Caio/],
    'Continuar',
  ],
  ['the programme', openProgramme, ['Consulta presencial'], 'CONTINUAR'],
  ['a booth', () => openFunctionality('57'), ['Estou em uma cabine'], 'Continuar'],
])("who leaves %s's contact form during a look-up isn't pulled into the next step", async (_, open, way, next) => {
  await start();
  services.set('form', { body: { status: true, data: form } });
  await open();
  for (const name of way) await tapButton(name);
  await fireEvent.changeText(await screen.findByLabelText('CEP'), '88000100');
  const left = Promise.withResolvers<void>();
  services.set('formRequest', { delay: left.promise, body: { status: true } });
  const asked = services.received('formRequest').length;
  await press(next);
  await waitFor(() => expect(services.received('formRequest')).toHaveLength(asked + 1));
  await act(() => navigate('CarteirinhaVirtual', undefined));
  left.resolve();
  await act(untilQuiet);
  expect(getCurrentRoute()?.name).toBe('CarteirinhaVirtual');
});

const route = () => getCurrentRoute()?.name;

test.each([
  ['the programme', openProgramme, 'Consulta presencial', 'LocalAtendimento'],
  ['a booth', () => openFunctionality('57'), 'Estou em uma cabine', 'LeitorQRCode'],
])('where %s has no contact form, that step is left out, also on the way back', async (_, open, button, next) => {
  await start();
  services.set('funcionalidade', { rewrite: without(/^(idForm|formularioConfirmar)\w*Dados/) });
  await open();
  await screen.findByRole('button', { name: button });
  const before = route();
  await tapButton(button);
  await waitFor(() => expect(route()).toBe(next));
  await goBack();
  expect(route()).toBe(before);
});
