import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Services } from '../../../services/index';
import { drawTabs, openFunctionality, payloads } from '../../app/tabs/testing';
import { startOperator } from '../../app/testing';
import { setLogoutSuccess } from '../../core/member/slice';
import { store } from '../../core/store';
import { getHistoricoBusca, getPlano } from './selectors';

let services: Services;
beforeAll(async () => {
  services = await startOperator();
});
beforeEach(() => drawTabs(services));
afterAll(() => services.close());

const button = (name: string | RegExp) => screen.findByRole('button', { name });
async function tap(...names: (string | RegExp)[]) {
  for (const name of names) await fireEvent.press(await button(name));
}

test('the search history stores no person’s name, and the next member finds no plan of the last one', async () => {
  await openFunctionality('5');
  expect(await button('Buscar medicamento')).toBeDisabled();
  await fireEvent.changeText(screen.getByLabelText('Princípio ativo'), 'losartana ');
  await tap('Plano Selecionar', /Maré Alta.*Caio Bragante/, 'Buscar medicamento', /Brandovex 50/);
  await screen.findByText('60% sobre o preço de tabela');
  await tap('Voltar', 'Voltar', 'Histórico buscas', /losartana/);
  await screen.findByText('Resultado da busca (2)');
  expect(payloads(services, 'medicamentos/lista')).toEqual(
    Array(2).fill({ idPlano: 101, principioAtivo: 'losartana' }),
  );

  await screen.unmount();
  await drawTabs(services, 'dalva');
  await openFunctionality('5');
  await button('Plano Zelumar Maré Baixa');
  const stored = getHistoricoBusca(store.getState());
  expect(stored).toHaveLength(1);
  expect(JSON.stringify(stored)).not.toContain('Tourivo');
}, 60_000);

test('a failure to load the plans shows only in their list, whose filter needs at least three characters', async () => {
  services.set('kxHub/medicamentos/planos', 'errorPage', 2);
  await openFunctionality('5');
  await tap('Plano Selecionar', 'TENTAR NOVAMENTE');
  for (const [text, plans] of [
    ['ma', 5],
    ['MARE ', 2],
    ['ma ', 2],
    ['', 5],
  ] as const) {
    await fireEvent.changeText(await screen.findByLabelText('Pesquisar...'), text);
    expect(screen.getAllByText(/^Zelumar /)).toHaveLength(plans);
    expect(screen.queryByText('Sua busca não retornou resultados') !== null).toBe(plans === 2);
  }
});

test('a failed search is repeated as typed, and an answer without medications is an empty list', async () => {
  services.set('kxHub/medicamentos/lista', 'lost', 1);
  await openFunctionality('5');
  await tap('Plano Selecionar', /Sorriso/);
  await fireEvent.changeText(screen.getByLabelText('Princípio ativo'), 'losartana');
  await tap('Buscar medicamento', 'TENTAR NOVAMENTE');
  await screen.findByText('Resultado da busca (0)');
  await screen.findByText('Nenhum medicamento');
  await tap('Voltar');
  await screen.findByDisplayValue('losartana');
});

test("if the session ends on the form, the last member's only plan isn't chosen for the next member", async () => {
  const vinculoPlano = [{ titulo: 'Planos', planos: [{ idPlano: 101, titulo: 'Plano único' }] }];
  services.set('kxHub/medicamentos/planos', { status: 200, body: { status: true, data: { vinculoPlano } } });
  await openFunctionality('5');
  await button('Plano Plano único');
  await act(async () => store.dispatch(setLogoutSuccess()));
  expect(getPlano(store.getState())).toBeNull();
});
