import type { Talvez } from '../../core/types';
import { getOptionsFromLista } from '../../ui/filters/options';
import { orderFiltros, orderFiltrosDesc } from '../../ui/filters/ordering';
import { EnumOrdenacaoFiltroComponent, type FiltroComponent, type OpcaoFiltro } from '../../ui/filters/records';
import { filterBeneficiario, filterCheckbox } from '../../ui/filters/selection';
import type { Ocorrencia } from '../types';

const { maisNovos, assunto, maisAntigas } = EnumOrdenacaoFiltroComponent;

const ordens = [
  { opcao: maisNovos, sort: orderFiltros, campo: 'data_registro', tipo: 'Data' },
  { opcao: assunto, sort: orderFiltros, campo: 'assunto', tipo: 'String' },
  { opcao: maisAntigas, sort: orderFiltrosDesc, campo: 'data_registro', tipo: 'Data' },
];

/** What each checkbox filter compares, by its id. */
const campos: Record<string, string> = { 3: 'status_label', 4: 'assunto' };

const checkbox = (id: string, titulo: string, opcoes: OpcaoFiltro[]): FiltroComponent => ({
  id,
  titulo,
  tipo: 'checkbox',
  acessoRapido: true,
  padrao: [],
  // A request without the field would give a choice without a name.
  opcoes: opcoes.filter(({ valor }) => valor),
  selecionado: [],
});

export const createFiltros = (registros: readonly Ocorrencia[], contrato?: Talvez<string>): FiltroComponent[] => [
  {
    id: '1',
    titulo: 'Ordenar por',
    tipo: 'radio',
    acessoRapido: true,
    padrao: null,
    opcoes: ordens.map(({ opcao }) => opcao),
    selecionado: null,
  },
  checkbox('3', 'Situação', getOptionsFromLista(registros, 'status_label', 'status_label', 'status_cor')),
  checkbox('4', 'Assunto', getOptionsFromLista(registros, 'assunto', 'assunto')),
  {
    id: '5',
    titulo: 'Grupo familiar',
    tipo: 'beneficiario',
    acessoRapido: false,
    selecionado: contrato ? [{ contrato }] : [],
  },
];

function applyFiltro(registros: Ocorrencia[], filtro: FiltroComponent): Ocorrencia[] {
  if (filtro.tipo === 'radio') {
    const ordem = ordens.find(({ opcao }) => opcao.valor === filtro.selecionado?.valor);
    return ordem ? ordem.sort(registros, ordem.campo, ordem.tipo) : registros;
  }
  if (filtro.tipo === 'periodo' || !filtro.selecionado?.length) return registros;
  return filtro.tipo === 'beneficiario'
    ? filterBeneficiario(registros, filtro.selecionado)
    : filterCheckbox(registros, filtro.selecionado, campos[filtro.id]);
}

export const applyFiltros = (registros: Ocorrencia[], filtros: readonly FiltroComponent[]) =>
  filtros.reduce(applyFiltro, registros);
