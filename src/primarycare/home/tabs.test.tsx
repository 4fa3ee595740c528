import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { untilQuiet } from '../../../services/testing/quiet';
import { drawTabs, payloads, shared } from '../../app/tabs/testing';
import { press, startOperator } from '../../app/testing';
import { getConfigurador, updateConfigSuccess } from '../../core/config';
import { selectConfigFuncionalidade, setConfigFuncionalidadeSuccess } from '../../core/functionalityConfig/slice';
import { getCurrentRoute } from '../../core/navigation/service';
import { store } from '../../core/store';
import { files } from '../../platform/files';
import { links } from '../../platform/links';
import { pick } from '../testing';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(async () => {
  await drawTabs(services);
  await pick(/^Marina/);
  await screen.findByText('Registrar medida');
});
afterAll(() => services.close());

const tap = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));
const asked = (route: string) => payloads(services, `programas/${route}`);
const answer = (route: string, data: object) => services.set(`kxHub/programas/${route}`, { body: { data } }, 1);
const pull = () => fireEvent(screen.getByTestId('pull-to-refresh'), 'refresh');
const beneficiario = expect.objectContaining({ chaveUnica: '4101-0001' });

describe('evolution', () => {
  test('a measure is sent once and shows when the member returns, with the same indicator selected', async () => {
    await tap('Evolução');
    await tap('Intensidade da dor');
    await tap('Registrar medida');
    await tap('Hemoglobina glicada');
    await screen.findByText(/^Não foi possível acessar o formulário/);
    await press('Entendi');
    await tap('Intensidade da dor');
    await fireEvent.changeText(await screen.findByLabelText(/Sua dor agora/), '0');
    await press('ENVIAR', 2);
    await press('CONCLUIDO');
    const formData = [{ indicador: 303, respostas: [{ chave: null, valor: 0 }] }];
    expect(asked('indicadores/resposta')).toEqual([{ beneficiario, codigoIndicador: 303, formData }]);
    await press('Voltar');
    await screen.findByRole('radio', { name: 'Intensidade da dor 0 de 0 a 10', checked: true });
    expect(asked('indicadores/evolucao')).toEqual(Array(2).fill({ beneficiario, quantidadeRespostas: 10 }));
    expect(asked('indicadores')).toHaveLength(1);
  });

  test('words and empty answers show without a chart; if the selected indicator is gone, the first shows', async () => {
    await tap('Evolução');
    await screen.findByLabelText('Gráfico de Peso');
    await tap('Sono');
    expect(screen.getByText('Quase nada')).toBeTruthy();
    expect(screen.queryByLabelText(/^Gráfico/)).toBeNull();
    await tap(/^Circunferência/);
    expect(screen.getByText('Nenhuma medida registrada')).toBeTruthy();
    expect(screen.queryByText('Data')).toBeNull();

    const historicoRespostas = [{ data: '2026-03-02 23:30:00', valor: null }];
    answer('indicadores/evolucao', { indicadores: [{ codigo: 1, nome: 'Altura', historicoRespostas }] });
    await pull();
    await screen.findByText('02/03/2026');
    expect(screen.queryByLabelText(/^Gráfico/)).toBeNull();
  });
});

describe('attachments', () => {
  const titles = () =>
    screen.queryAllByText(/^(Plano de|Receita de|Hemograma|Eletro)/).map(({ props }) => props.children.split(' ')[0]);
  const choose = async (pill: string, option: string, button = 'APLICAR') => {
    await press(pill);
    await fireEvent.press(await screen.findByRole('radio', { name: option }));
    await press(button);
  };
  const serverOrder = ['Plano', 'Receita', 'Eletrocardiograma', 'Hemograma'];

  test("the server's order stays until a choice is applied; a cancelled choice stays marked in the modal", async () => {
    services.set('kxHub/programas/anexos', { delay: 300 }, 1);
    await tap('Anexos');
    expect(screen.queryByText('Nenhum item disponível')).toBeNull();
    await choose('Mais recentes', 'Mais antigos', 'CANCELAR');
    await waitFor(() => expect(titles()).toEqual(serverOrder));
    await press('Mais recentes');
    await press('APLICAR');
    expect(titles()).toEqual(['Hemograma', 'Eletrocardiograma', 'Plano', 'Receita']);
    await choose('Todos os tipos', 'Exames');
    await waitFor(() => expect(titles()).toEqual(['Hemograma', 'Eletrocardiograma']));
    expect(asked('anexos')).toEqual([{ beneficiario }, { beneficiario, idTipoDocumento: 1 }]);
  });

  test.each([
    ['the retry', () => press('TENTAR NOVAMENTE')],
    ['a pull', pull],
  ])('after a failure %s removes the filter, and the filter bar shows that', async (_, recover) => {
    await tap('Anexos');
    await screen.findByText('Plano de cuidado');
    services.set('kxHub/programas/anexos', 'errorPage', 1);
    await choose('Todos os tipos', 'Exames');
    await screen.findByText('TENTAR NOVAMENTE');
    await recover();
    await screen.findByText('Todos os tipos');
    await waitFor(() => expect(titles()).toEqual(serverOrder));
    await pull();
    await waitFor(() => expect(asked('anexos').slice(2)).toEqual([{ beneficiario }, { beneficiario }]));
  });

  test('a document is shared with its name and extension; a missing document shows an error', async () => {
    await tap('Anexos');
    for (const [index, title] of [
      'Receita de uso contínuo 1/2',
      'Leituras do mês passado',
      'Hemograma antigo',
    ].entries()) {
      await tap(title);
      await waitFor(() => expect(asked('anexo')).toHaveLength(index + 1));
      await waitFor(() => expect(screen.queryByText('Carregando...')).toBeNull());
      await press('Compartilhar', 2);
      if (index === 2) break;
      await waitFor(() => expect(shared).toHaveLength(index + 1));
      await press('Voltar');
    }
    await screen.findByText('Não foi possível carregar o arquivo para fazer o compartilhamento.');
    expect(shared).toEqual(['Receita de uso contínuo 1-2.pdf', 'Leituras do mês passado.zip']);
    const others = /documento_|svgCache/;
    expect((await files.listCache('')).filter((path) => !others.test(path))).toEqual([]);
  });

  test('a document whose address has expired is shared at the second press', async () => {
    answer('anexo', { mimeType: 'application/zip', url: `${services.url}/files/zelumar/vencido.zip` });
    await tap('Anexos');
    await tap('Leituras do mês passado');
    await screen.findByText(/^Formato de arquivo não suportado/);
    await press('Compartilhar', 2);
    await press('Entendi');
    await waitFor(() => expect(asked('anexo')).toHaveLength(2));
    await act(untilQuiet);
    await press('Compartilhar');
    await waitFor(() => expect(shared).toEqual(['Leituras do mês passado.zip']));
  });

  test('of two quick taps the second document opens', async () => {
    await tap('Anexos');
    const documents = [await screen.findByText('Plano de cuidado'), screen.getByText('Leituras do glicosímetro')];
    for (const document of documents) await fireEvent.press(document);
    await screen.findByText(/^Formato de arquivo não suportado/);
  });

  test('an answer with neither content nor address is a failure', async () => {
    answer('anexo', { mimeType: 'application/zip' });
    await tap('Anexos');
    await tap('Leituras do glicosímetro');
    await press('TENTAR NOVAMENTE');
    expect(await screen.findByText(/^Formato de arquivo não suportado/)).toBeTruthy();
  });
});

test('the team shows the contacts and hours that it has, and nothing for missing ones', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue();
  const profissional = {
    codigoProfissional: 1,
    nome: 'Ana Exemplar',
    dadosConselho: { tipoConselho: { sigla: 'CRM' } },
    contato: { telefoneCelular: '9 0001', fax: '1', email: '', link: null, telefone: '3000-2' },
    horarioAtendimento: [{ horaInicio: '2026-01-01T08:00:00', horaFim: '12:30' }, { horaInicio: '14:00' }],
  };
  answer('equipe', { profissionais: [profissional, { codigoProfissional: 2, horarioAtendimento: [] }] });
  await tap('Minha equipe');
  await screen.findByText('CRM');
  for (const button of screen.getAllByText(/^(Ligar|E-mail|Conversar|Abrir link)$/)) await fireEvent.press(button);
  expect(open.mock.calls).toEqual([['tel://90001'], ['tel://30002']]);
  await tap('Ver horários');
  expect(screen.getAllByText(/\d:\d\d$/).map(({ props }) => props.children)).toEqual(['08:00 às 12:30', '14:00']);
  await press('Voltar');
  await tap('Conversar com a equipe');
  expect(getCurrentRoute()).toMatchObject({ name: 'ChatEquipeSaude', params: { idFuncionalidade: '9010' } });
});

test("the platform's own chat opens from the team, even if nothing else leads to it", async () => {
  const config = getConfigurador(store.getState());
  const { data } = selectConfigFuncionalidade('61')(store.getState()) ?? {};
  const dashBoard = config.dashBoard?.filter(({ id }) => id !== '46');
  await act(() => {
    store.dispatch(updateConfigSuccess({ ...config, dashBoard }));
    const parametros = { ...data?.parametros, idFuncionalidadeChat: '46' };
    store.dispatch(setConfigFuncionalidadeSuccess('61', { ...data, parametros }));
  });
  await tap('Minha equipe');
  await tap('Conversar com a equipe');
  const frame = () => screen.container.queryAll(({ type }) => type === 'iframe')[0];
  await waitFor(() => expect(frame()?.props.srcDoc).toContain('Atenção à família'));
  store.dispatch(updateConfigSuccess(config));
});
