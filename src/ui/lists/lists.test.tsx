import { fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { composeApplication } from '../../app/composition';
import { draw } from '../testing';
import {
  FlatListBase,
  ItemLista,
  SectionFooterEmpty,
  SectionHeader,
  SectionHeaderByContrato,
  TouchableListItem,
} from '.';
import { CardSolicitacao } from './CardSolicitacao';
import { SearchComponent } from './SearchComponent';

beforeAll(() => composeApplication());

const press = jest.fn();
beforeEach(() => press.mockClear());

const semContrato = { plano: 'Sem contrato', tipoRelacionamento: '', contrato: null, semContrato: 'Sem vínculo' };
const contrato = { plano: 'Enseada', tipoRelacionamento: 'Titular', contrato: '99' };
const consulta = { nome: 'Consulta', valor: '1234,50', gratis: 0 };
const pedido = {
  id_ocorrencia: 7,
  assunto: 'Fisioterapia',
  protocolo: '2026',
  beneficiario: 'Ana',
  status_label: 'Aberta',
  data_registro: null,
};

test.each<[string, () => ReactElement, string[]]>([
  ['a contract', () => <SectionHeaderByContrato section={contrato} />, ['Enseada - Titular', 'Contrato: 99']],
  [
    'a contract without the relationship',
    () => <SectionHeaderByContrato section={contrato} showRelacionamento={false} />,
    ['Enseada', 'Contrato: 99'],
  ],
  [
    'a contract without its name',
    () => <SectionHeaderByContrato section={{ ...contrato, plano: undefined }} />,
    ['Titular', 'Contrato: 99'],
  ],
  ['no contract', () => <SectionHeaderByContrato section={semContrato} />, ['Sem contrato', 'Sem vínculo']],
  ['a total', () => <SectionHeader section={{ nome: 'Abertas', valorTotal: 1890.3 }} />, ['Abertas', 'R$ 1.890,30']],
  ['a total of nothing', () => <SectionHeader section={{ nome: 'Abertas', valorTotal: 0 }} />, ['Abertas']],
  [
    'an empty section',
    () => <SectionFooterEmpty section={{ data: [] }} exibeHistorico={false} />,
    ['Não há registros cadastrados'],
  ],
  ['a full section', () => <SectionFooterEmpty section={{ data: [1] }} />, ['Ver histórico']],
  ['a full section without history', () => <SectionFooterEmpty section={{ data: [1] }} exibeHistorico={false} />, []],
  [
    'a record with its amount',
    () => <ItemLista item={consulta} itemKey="1" tituloProp="nome" valueProp="valor" />,
    ['Consulta', 'R$ 1.234,50'],
  ],
  [
    'a record whose amount is zero',
    () => <ItemLista item={consulta} itemKey="1" tituloProp="nome" valueProp="gratis" />,
    ['Consulta'],
  ],
  [
    'a request without label, date and amounts',
    () => <CardSolicitacao item={pedido} />,
    ['Fisioterapia', 'Protocolo: 2026', 'Beneficiario: Ana', 'Situação', 'Aberta', 'Data solicitação', 'Indisponível'],
  ],
  [
    'a short card for a request about money',
    () => (
      <CardSolicitacao
        item={{ ...pedido, tipo_ocorrencia_label: 'Reembolso', customData: { valorSolicitado: 80 }, valor: null }}
        exibeProtocolo={false}
        exibeBeneficiario={false}
      />
    ),
    [
      'Reembolso - Fisioterapia',
      'Situação',
      'Aberta',
      'Data solicitação',
      'Indisponível',
      'Valor solicitado',
      '80,00',
      'Valor liberado',
      '',
    ],
  ],
])('%s', async (_, View, texts) => {
  await draw(<View />);
  expect(screen.queryAllByText(/^/).map(({ children }) => children.join(''))).toEqual(texts);
});

test('a row can be pressed, but not a disabled one or a card without an action', async () => {
  const { rerender } = await draw(<TouchableListItem action={press}>{null}</TouchableListItem>);
  await fireEvent.press(screen.getByRole('button'));
  await rerender(
    <TouchableListItem disabled action={press}>
      {null}
    </TouchableListItem>,
  );
  await fireEvent.press(screen.getByRole('button'));
  expect(press).toHaveBeenCalledTimes(1);
  await rerender(<CardSolicitacao item={pedido} />);
  expect(screen.queryByRole('button')).toBeNull();
  await rerender(<CardSolicitacao item={pedido} action={press} />);
  await fireEvent.press(screen.getByRole('button'));
  expect(press).toHaveBeenLastCalledWith(pedido);
});

test('a search box reports each change of its text, and can be emptied', async () => {
  const { rerender } = await draw(<SearchComponent value="" onChange={press} />);
  expect(screen.queryByRole('button')).toBeNull();
  await fireEvent.changeText(screen.getByPlaceholderText('Pesquisar...'), 'cardio');
  await rerender(<SearchComponent value="cardio" onChange={press} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Limpar' }));
  expect(press.mock.calls).toEqual([['cardio'], ['']]);
});

test('a list with thousands of rows draws only the first ones', async () => {
  const rows = Array.from({ length: 5000 }, (_, index) => ({ nome: `Linha ${index}` }));
  await draw(
    <FlatListBase
      data={rows}
      keyExtractor={({ nome }) => nome}
      renderItem={({ item }) => <ItemLista item={item} itemKey={item.nome} tituloProp="nome" />}
    />,
  );
  expect(screen.getAllByText(/^Linha/)).toHaveLength(20);
});
