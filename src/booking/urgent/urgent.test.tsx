import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality, payloads } from '../../app/tabs/testing';
import { goBack, press, startOperator } from '../../app/testing';
import { setPrimeiroAcessoProntoAtendimento } from '../../appointments';
import { clearPAData, getDataPA } from '../../calls/slice';
import { navigate } from '../../core/navigation/service';
import { store } from '../../core/store';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
  for (const name of ['camera', 'microphone', 'fullScreen']) localStorage.setItem(`permission:${name}`, 'granted');
});
afterAll(() => services.close());

const choose = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));
const symptoms = () => screen.findByLabelText(/O que o paciente está sentindo/);

test('patient, specialty and answers are sent once for two taps, again after a failure, and not while a place is known', async () => {
  await drawTabs(services);
  store.dispatch(setPrimeiroAcessoProntoAtendimento({ primeiroAcesso: false }));
  await openFunctionality('53');
  await screen.findByText('Consultas hoje');
  await act(() =>
    navigate('MinhasConsultas', { screen: 'SelecaoTipoConsulta', params: { iniciaProntoAtendimento: true } }),
  );
  await press('LI E ACEITO OS TERMOS');
  await screen.findAllByText('Para quem é a consulta?');
  await choose(/^Caio/);
  await choose('Clínica médica');
  await fireEvent.changeText(await symptoms(), 'Tosse');
  await goBack();
  await goBack();

  await choose(/^Nina/);
  await choose('Pediatria');
  await press('Entendi');
  expect(await symptoms()).toHaveDisplayValue('');
  await fireEvent.changeText(await symptoms(), 'Febre');
  await press('PRÓXIMO');
  await choose('Hoje');
  await press('PRÓXIMO');
  await press('CONCLUIR');
  expect(store.getState().minhasConsultas.novaConsulta.questionario).toEqual({});
  await fireEvent.changeText(screen.getByLabelText(/Tem alergia/), 'Não');
  await press('CONCLUIR');

  services.set('kxHub/consultas/pronto-atendimento/entrar', 'errorPage', 1);
  await press('Confirmar e entrar na fila');
  await screen.findByText('Atenção');
  await press('Entendi');
  services.set('kxHub/consultas/pronto-atendimento/entrar', 'lost', 1);
  await press('Confirmar e entrar na fila');
  await screen.findByText('Atenção');
  await press('Entendi');
  const confirm = screen.getByRole('button', { name: 'Confirmar e entrar na fila' });
  await waitFor(() => expect(confirm).toBeDisabled(), { timeout: 10_000 });
  await act(() => void store.dispatch(clearPAData()));
  await press('Confirmar e entrar na fila', 2);
  await waitFor(() => expect(getDataPA(store.getState()).idSenha).toMatch(/^PA/));
  const sent = {
    paciente: { nome: 'Nina Corvalhes Tourivo' },
    idEspecialidade: 902,
    questionario: { sintomas: { value: 'Febre' } },
  };
  expect(payloads(services, 'consultas/pronto-atendimento/entrar')).toMatchObject([sent, sent, sent]);
  await choose('Nova consulta');
  expect(await screen.findByRole('button', { name: 'Entrar na fila' })).toBeDisabled();
});
