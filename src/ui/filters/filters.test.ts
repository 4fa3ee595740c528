import type { FamiliarLinha } from '../../core/member';
import { setInitialValue } from './initialValues';
import { getOptionsFromLista, mapValuesRadioFiltro, mapValuesRadioSemFiltroPadrao, withId } from './options';
import { orderFiltros, orderFiltrosDesc } from './ordering';
import type { EntradaFamiliar, FiltroComponent, FiltroRadio } from './records';
import {
  filterBeneficiario,
  getFiltrosAtivos,
  limparFiltros,
  toggleBeneficiario,
  toggleContrato,
  updateFiltroComponent,
  withPeople,
} from './selection';

const ordenacao: FiltroRadio = {
  id: 1,
  titulo: 'Ordenar por',
  tipo: 'radio',
  opcoes: [{ valor: 2, descricao: 'Mais novos' }],
};
const situacao = { id: 3, titulo: 'Situação', tipo: 'checkbox' } as const;
const aberto = { valor: 'A', descricao: 'Aberto' };

describe('sorting', () => {
  const list = (valores: unknown[]) => valores.map((valor) => ({ campo: { valor } }));
  test.each([
    ['Number', ['10', '9', undefined, '9.5 km'], ['9', '9.5 km', '10', undefined], ['10', '9.5 km', '9', undefined]],
    ['Number', ['1.318,00', 'isento', '200,5'], ['200,5', '1.318,00', 'isento'], ['1.318,00', '200,5', 'isento']],
    ['String', ['b', 'Z', 'a', undefined], ['Z', 'a', 'b', undefined], ['b', 'a', 'Z', undefined]],
    ['String', ['b', 2025, 'a', 192], [192, 2025, 'a', 'b'], ['b', 'a', 2025, 192]],
    ['Data', [1000, null, 3000, 2000], [3000, 2000, 1000, null], [1000, 2000, 3000, null]],
    [
      'Data',
      ['2024-01-15', 'a confirmar', '2024-03-01', '01/03/2024 10:00:00', Date.UTC(2024, 1, 1)],
      ['01/03/2024 10:00:00', '2024-03-01', Date.UTC(2024, 1, 1), '2024-01-15', 'a confirmar'],
      ['2024-01-15', Date.UTC(2024, 1, 1), '2024-03-01', '01/03/2024 10:00:00', 'a confirmar'],
    ],
    ['toString', [2, 1], [2, 1], [2, 1]],
  ])('by %s', (tipo, valores, cresc, desc) => {
    const lista = list(valores);
    expect(orderFiltros(lista, 'campo.valor', tipo)).toEqual(list(cresc));
    expect(orderFiltrosDesc(lista, 'campo.valor', tipo)).toEqual(list(desc));
    expect(lista).toEqual(list(valores));
  });
});

test('the options are the different values in the records', () => {
  const registros = [
    { situacao: { id: 1, nome: 'Aberto', cor: '#00AA00' } },
    { situacao: { id: '1', nome: 'aberto' } },
    { situacao: { id: 2, nome: 'Pago' } },
    {},
    { situacao: null },
  ];
  expect(getOptionsFromLista(registros, 'situacao.id', 'situacao.nome', 'situacao.cor')).toEqual([
    { valor: 1, descricao: 'Aberto', cor: '#00AA00' },
    { valor: 2, descricao: 'Pago', cor: undefined },
    { valor: '', descricao: '', cor: '' },
  ]);
  expect(getOptionsFromLista(registros.slice(0, 1), 'situacao.id', 'situacao.nome')[0].cor).toBe('');
});

test('"Padrão" is the choice if no other option is chosen, but only in lists that offer it', () => {
  expect(mapValuesRadioFiltro({ ...ordenacao, selecionado: null })).toMatchObject({
    selected: { descricao: 'Padrão' },
    options: [{ descricao: 'Padrão' }, { id: 2 }],
  });
  expect(mapValuesRadioSemFiltroPadrao({ ...ordenacao, selecionado: null })).toMatchObject({
    selected: null,
    options: [{ id: 2 }],
  });
  expect(withId({ id: 7, valor: 2 }).id).toBe(7);
});

const entrada = (contrato: string): EntradaFamiliar => ({ contrato });

describe('which filters are in use, and their values after clearing', () => {
  const padrao = { valor: 1, descricao: 'Distância' };
  test.each<[string, FiltroComponent, string, unknown]>([
    ['an option', { ...ordenacao, selecionado: { valor: 2 } }, '1', null],
    ['an option that stands for nothing', { ...ordenacao, selecionado: { valor: 0 } }, '0', { valor: 0 }],
    ['a default option', { ...ordenacao, padrao, selecionado: { valor: 2 } }, '1', padrao],
    ['ticks', { ...situacao, padrao: [], selecionado: [aberto] }, '1', null],
    ['ticks with a default', { ...situacao, padrao: [aberto], selecionado: [{ valor: 'B' }] }, '1', [aberto]],
    ['no ticks', { ...situacao, selecionado: [] }, '0', []],
    ['a contract', { ...situacao, tipo: 'beneficiario', selecionado: [entrada('1')] }, '1', null],
    [
      'a cleared period',
      { ...situacao, tipo: 'periodo', selecionado: { dataInicial: '', dataFinal: '' } },
      '0',
      { dataInicial: '', dataFinal: '' },
    ],
  ])('%s', (_, filtro, ativos, limpo) => {
    const copia = structuredClone(filtro);
    expect(getFiltrosAtivos([filtro])).toBe(ativos);
    expect(limparFiltros([filtro])[0].selecionado).toEqual(limpo);
    expect(filtro).toEqual(copia);
  });

  test('a new choice changes only its own filter', () => {
    const lista = [ordenacao, { ...situacao, id: '1' }];
    const nova = updateFiltroComponent('1', [aberto], lista);
    expect(nova[0]).toBe(ordenacao);
    expect(nova[1].selecionado).toEqual([aberto]);
  });
});

test("the modal starts with the current choices or the defaults, and offers the member's contracts and people", () => {
  const contratos = [{ numeroContrato: '10', descricaoContrato: 'Plano Sol' }, { numeroContrato: '11' }];
  const pessoas = [{ chaveUnica: 'k1', dadosPessoais: { nome: 'Ana' }, dadosDoPlano: { descricao: 'Sol' } }];
  const start = (filtro: FiltroComponent) => setInitialValue(filtro, pessoas, contratos);
  expect(start({ ...ordenacao, padrao: { valor: 2 }, selecionado: { valor: '' } }).selecionado).toEqual({
    id: 2,
    valor: 2,
  });
  expect(start({ ...situacao, padrao: [{ valor: 1 }], selecionado: [] }).selecionado).toEqual([{ id: 1, valor: 1 }]);
  expect(start({ ...situacao, tipo: 'contrato', selecionado: [{ valor: '11' }] })).toMatchObject({
    selecionado: [{ id: '11', valor: '11' }],
    opcoes: [
      { descricao: 'Plano Sol - 10', valor: '10' },
      { descricao: '11', valor: '11' },
    ],
  });
  expect(start({ ...situacao, tipo: 'beneficiario' })).toMatchObject({
    selecionado: [],
    opcoes: [{ descricao: 'Ana - Sol' }],
  });
});

describe('the family filter', () => {
  const pessoa = (chaveUnica: string, numeroContrato: string): FamiliarLinha => ({
    id: `${chaveUnica}-${numeroContrato}`,
    chaveUnica,
    numeroContrato,
    cor: '',
    foto: '',
  });
  const [b1, b2, d1] = [pessoa('b1', 'C'), pessoa('b2', 'C'), pessoa('d1', 'D')];
  const secao = { plano: 'Plano', contrato: 'C', data: [b1, b2] };
  const contrato = { plano: 'Plano', contrato: 'C', data: null };
  const shown = (selecionado: EntradaFamiliar[] | null) =>
    withPeople(selecionado, [secao, { contrato: 'D', data: [d1] }]);

  test.each<[string, EntradaFamiliar[] | null, EntradaFamiliar[]]>([
    ['with nothing chosen', null, [contrato, b1, b2]],
    ['with one of its people chosen', [b1], [b1, contrato, b2]],
    ['that is chosen', [contrato, b1, b2, d1], [d1]],
    ['beside one that the screen chose', [entrada('D')], [entrada('D'), d1, contrato, b1, b2]],
  ])('a press on a contract %s', (_, selecionado, esperado) => {
    expect(toggleContrato(shown(selecionado), secao)).toEqual(esperado);
  });

  test.each<[string, EntradaFamiliar[], EntradaFamiliar[]]>([
    ['of a chosen contract', [contrato, b1, b2], [b2]],
    ['of a contract that the screen chose', [entrada('C')], [b2]],
    ['of another contract than that', [entrada('D')], [entrada('D'), d1, b1]],
  ])('a press on a person %s', (_, selecionado, esperado) => {
    expect(toggleBeneficiario(shown(selecionado), b1)).toEqual(esperado);
  });

  test('shows the records of one contract, or of the chosen people', () => {
    const registro = (identificador_beneficiario: string, numero_contrato_solicitacao: unknown) => ({
      identificador_beneficiario,
      numero_contrato_solicitacao,
    });
    const lista = [registro('b1', 'C'), registro('b2', 'C'), registro('b1', 'D'), registro('b1', 5)];
    expect(filterBeneficiario(lista, [entrada('C')])).toEqual(lista.slice(0, 2));
    expect(filterBeneficiario(lista, [entrada('5')])).toEqual([]);
    expect(filterBeneficiario(lista, [contrato, b1])).toEqual([lista[0]]);
  });
});
