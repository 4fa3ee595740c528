import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { formIds } from '../../services/features/primarycare/ids';
import type { Services } from '../../services/index';
import { untilQuiet } from '../../services/testing/quiet';
import { without } from '../../services/testing/without';
import { drawTabs, openFunctionality, payloads } from '../app/tabs/testing';
import { goBack, press, startOperator, tapText } from '../app/testing';
import { getConfigurador, updateConfigSuccess } from '../core/config';
import { selectConfigFuncionalidade, setConfigFuncionalidadeSuccess } from '../core/functionalityConfig/slice';
import { setLoginSuccess, setLogoutSuccess } from '../core/member/slice';
import { getCurrentRoute, navigateByName, navigationRef } from '../core/navigation/service';
import { store } from '../core/store';
import { answerPicker } from '../platform/browser/answerPicker';
import { pressOption } from '../platform/browser/pressOption';
import { getBeneficiario } from './slice';
import { openActivity, openHome, pick } from './testing';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => drawTabs(services));
afterAll(() => services.close());

const weekly = 'Como você está nesta semana?';
const sent = (route: string) => payloads(services, `programas/${route}`);

test('without a page that explains it the programme can be joined, also if its settings fail to renew', async () => {
  services.set('funcionalidade', { rewrite: without(/^idConteudoOrientacaoAdesao$/) }, 1);
  await openFunctionality('61');
  await screen.findByText(/^Caio/);
  await goBack();
  services.set('funcionalidade', 'errorPage');
  await openFunctionality('61');
  await act(untilQuiet);
  const posts = services.received('cms/posts/detalhe').length;
  await tapText(/^Caio/);
  await press('QUERO PARTICIPAR');
  expect(services.received('cms/posts/detalhe')).toHaveLength(posts);
});

test('a dependant enrols once, a failure keeps the answers, and going back never leads to the form', async () => {
  await pick(/^Caio/);
  await press('QUERO PARTICIPAR');
  await press('LI E ACEITO OS TERMOS');
  await screen.findByDisplayValue('Caio Bragante Tourivo');
  await fireEvent.press(screen.getByText('Regular'));
  services.set('kxHub/programas/inscricao', { status: 500, body: { message: 'Volte mais tarde.' } }, 1);
  await press('CONFIRMAR ADESÃO');
  await screen.findByText('Volte mais tarde.');
  await press('Entendi');
  await press('CONFIRMAR ADESÃO', 2);
  await screen.findByText('Adesão confirmada!');

  const formData = [
    { indicador: 11, respostas: [{ chave: 2, valor: 'Regular' }] },
    { indicador: 'nome', respostas: [{ chave: null, valor: 'Caio Bragante Tourivo' }] },
  ];
  const enrolment = {
    beneficiario: { chaveUnica: '4101-0002', numeroContrato: '0410-778812' },
    questionarios: [{ idTipoAtendimento: 12, idQuestionario: 340, formData }],
  };
  expect(sent('inscricao')).toMatchObject([enrolment, enrolment]);
  expect(services.received('kxHub/programas/inscricao')[0].body).toMatchObject({
    sistema: { app: { idFuncionalidade: '' } },
  });

  await goBack();
  await screen.findByText(weekly);
  expect(screen.queryByText('CONFIRMAR ADESÃO', { includeHiddenElements: true })).toBeNull();

  await act(() => void store.dispatch(setLogoutSuccess()));
  expect(getBeneficiario(store.getState())).toBeNull();
});

test('if the answer to an enrolment is lost, the form stays open, and going back leads to the home', async () => {
  services.set('termosUsoVerificarAceite', { body: { data: { aceito: true } } });
  await pick(/^Nina/);
  await press('QUERO PARTICIPAR');
  await screen.findByDisplayValue('Nina Corvalhes Tourivo');
  await fireEvent.press(screen.getByText('Regular'));
  services.set('kxHub/programas/inscricao', 'lost', 1);
  await press('CONFIRMAR ADESÃO');
  await press('Entendi');
  await act(untilQuiet);
  expect(screen.getByDisplayValue('Nina Corvalhes Tourivo')).toBeVisible();
  await goBack();
  await screen.findByText(weekly);
});

test('the home loads each list once, whatever the tab, and a pull reloads what the tab shows', async () => {
  const counts = () => [sent('inscrito').length, sent('atividades').length];
  await openHome();
  await fireEvent.press(screen.getByText('Linhas de cuidado'));
  // The orientation page made the first call for the programmes.
  expect(counts()).toEqual([2, 1]);
  await fireEvent(screen.getByTestId('pull-to-refresh'), 'refresh');
  await waitFor(() => expect(counts()).toEqual([3, 1]));
  await fireEvent.press(screen.getByText('Atividades'));
  await fireEvent(screen.getByTestId('pull-to-refresh'), 'refresh');
  await waitFor(() => expect(counts()).toEqual([4, 2]));
});

test('when both lists fail, each has its own retry, and the back button stays', async () => {
  await openHome();
  services.set('kxHub/programas/inscrito', { status: 500, body: { message: 'Sem programas.' } }, 1);
  services.set('kxHub/programas/atividades', { status: 500, body: { message: 'Sem atividades.' } }, 1);
  await fireEvent(screen.getByTestId('pull-to-refresh'), 'refresh');
  await screen.findByText('Sem programas.');
  expect(screen.getByRole('button', { name: 'Voltar' })).toBeTruthy();
  await press('TENTAR NOVAMENTE');
  await screen.findByText('Sem atividades.');
  await press('TENTAR NOVAMENTE');
  await screen.findByText(weekly);
});

test('of 500 activities only the first ones are drawn', async () => {
  await services.press('programme', 'crowd', { login: 'marina' });
  await pick(/^Marina/);
  expect((await screen.findAllByText(/^Registro diário/)).length).toBeLessThan(60);
});

describe('the form of an activity', () => {
  beforeEach(async () => {
    await openHome();
    const ids = { idAtividade: 101, idAtendimento: 5101, idTipoAtendimento: 22, idQuestionario: 401 };
    const form = StackActions.push('FormularioAtividade', { ...ids, idFormulario: formIds.zelumar.monitoring });
    await act(() => navigationRef.dispatch(form));
    await fireEvent.press(await screen.findByText('Quase sempre'));
  });

  test('sends a pain of 0, and the home then shows the activity as done', async () => {
    await fireEvent.changeText(screen.getByLabelText(/^Sua dor/), '0');
    await press('ENVIAR');
    await press('CONCLUIDO');
    expect(sent('atividade/realizar')).toMatchObject([
      { idAtividade: 101, formData: [{ indicador: 21 }, { indicador: 22, respostas: [{ chave: null, valor: 0 }] }] },
    ]);
    await waitFor(() => expect(screen.getByRole('button', { name: /^Como você está/ })).toBeDisabled());
  });

  test('sends the files in it by their place in the storage and their name', async () => {
    await press('Exames desta semana');
    await press('Selecionar arquivos…');
    await press('Continue');
    for (const name of ['Hemograma.pdf', 'Glicemia.pdf']) {
      if (name === 'Glicemia.pdf') await press('Selecionar arquivos…');
      await pressOption('Arquivo');
      await answerPicker({ name, type: 'application/pdf', content: `%PDF ${name}` });
      await screen.findByText(name);
    }
    await screen.findByText('2 de 2 arquivos enviados');
    await press('CONCLUIR');
    await press('ENVIAR');
    await press('CONCLUIDO');
    const chave = expect.stringMatching(/^beneficiarios\/.*\.pdf$/);
    const respostas = ['Hemograma.pdf', 'Glicemia.pdf'].map((valor) => ({ chave, valor }));
    expect(sent('atividade/realizar')).toMatchObject([{ formData: [{ indicador: 21 }, { indicador: 23, respostas }] }]);
  });

  test('stays open while it is sent', async () => {
    const answer = Promise.withResolvers<void>();
    services.set('kxHub/programas/atividade/realizar', { delay: answer.promise }, 1);
    await press('ENVIAR');
    await screen.findByRole('progressbar');
    await goBack();
    answer.resolve();
    await screen.findByText('Atividade realizada com sucesso!');
    await goBack();
    expect(getCurrentRoute()?.name).toBe('ListaAtividades');
  });
});

describe('an operator with the programme in a tab and under the services', () => {
  let config: ReturnType<typeof getConfigurador>;
  const addTab = () => {
    const tabBar = [...(config.tabBar ?? []), { id: '61', nome: 'Cuidado' }];
    return act(() => void store.dispatch(updateConfigSuccess({ ...config, tabBar })));
  };
  const openTab = async () => {
    // The services have fetched the sample configuration again.
    await addTab();
    await act(() => navigateByName('MeuPerfil'));
    await fireEvent.press(screen.getByText('Cuidado'));
  };

  beforeEach(async () => {
    config = getConfigurador(store.getState());
    await addTab();
    await drawTabs(services);
  });
  afterEach(() => void store.dispatch(updateConfigSuccess(config)));

  test('choosing a person under the services closes the programme in its tab, which then starts again', async () => {
    await openHome();
    await act(() => navigateByName('Servicos'));
    await pick(/^Caio/);
    await screen.findByText('QUERO PARTICIPAR');
    await openTab();
    await screen.findByText(/^Nina/);
    expect(screen.queryByRole('button', { name: 'Voltar' })).toBeNull();
  });

  test('a new booking closes the one that is open in the other place', async () => {
    // Without the picker, nothing closes the other place before the booking.
    const data = selectConfigFuncionalidade('61')(store.getState())?.data;
    const own = { ...data, parametros: { ...data?.parametros, exibeSelecaoBeneficiario: false } };
    services.set('funcionalidade', { body: own });
    await act(() => void store.dispatch(setConfigFuncionalidadeSuccess('61', own)));
    const book = async () => {
      await openFunctionality('61');
      await screen.findByText('A fazer');
      await openActivity(103);
      await press('AGENDAR');
      await screen.findByText('Permitir câmera e microfone');
    };
    await book();
    await act(() => navigateByName('Servicos'));
    await book();
    await openTab();
    await screen.findByText('A fazer');
  });
});

test('without the picker, a member who is no beneficiary sees a message and returns to the services', async () => {
  await act(() => void store.dispatch(setLoginSuccess({ ...services.signIn('marina'), beneficiarios: [] })));
  services.set('funcionalidade', { body: { idFuncionalidade: '61', rotas: {}, parametros: {} } });
  await openFunctionality('61');
  await screen.findByText('Nenhum beneficiario encontrado');
  await press('OK');
  await waitFor(() => expect(getCurrentRoute()?.name).toBe('Servicos'));
  expect(getBeneficiario(store.getState())).toBeNull();
});
