import { getOptionsFromLista } from '../../ui/filters/options';
import type { EntradaFamiliar, FiltroComponent, OpcaoFiltro } from '../../ui/filters/records';
import { filterCheckbox } from '../../ui/filters/selection';
import { sortByDataHora } from '../sections';
import { type Agenda, enumIDTipoConsulta } from '../types';

const MAIS_RECENTES = 1;
const STATUS = 2;

const checkbox = (id: number, titulo: string, opcoes: OpcaoFiltro[]): FiltroComponent => ({
  id,
  titulo,
  tipo: 'checkbox',
  acessoRapido: true,
  padrao: [],
  selecionado: [],
  opcoes: opcoes.filter(({ valor }) => valor),
});

const unchosen = { acessoRapido: true, padrao: null, selecionado: null };

export const createFiltros = (lista: readonly Agenda[]): FiltroComponent[] => [
  {
    ...unchosen,
    id: 1,
    titulo: 'Ordenar por',
    tipo: 'radio',
    opcoes: [
      { id: 1, descricao: 'Mais recentes', valor: MAIS_RECENTES },
      { id: 2, descricao: 'Mais antigos', valor: 2 },
    ],
  },
  checkbox(STATUS, 'Status', getOptionsFromLista(lista, 'status.descricao', 'status.descricao', 'status.cor')),
  checkbox(
    3,
    'Tipo de consulta',
    Object.entries(enumIDTipoConsulta).map(([descricao, valor]) => ({ id: Number(valor), descricao, valor })),
  ),
  // This type of filter lists the member's family by itself.
  { ...unchosen, id: 4, titulo: 'Beneficiário', tipo: 'beneficiario' },
];

const isPatient = ({ paciente }: Agenda, { chaveUnica, numeroContrato }: EntradaFamiliar) =>
  Boolean(chaveUnica) && paciente?.chaveUnica === chaveUnica && paciente?.numeroContrato === numeroContrato;

function applyFiltro(lista: Agenda[], filtro: FiltroComponent): Agenda[] {
  if (filtro.tipo === 'radio' && filtro.selecionado?.valor) {
    return sortByDataHora(lista, filtro.selecionado.valor === MAIS_RECENTES ? 'latest' : 'earliest');
  }
  if (filtro.tipo === 'checkbox' && filtro.selecionado?.length) {
    return filterCheckbox(lista, filtro.selecionado, filtro.id === STATUS ? 'status.descricao' : 'tipoAgenda');
  }
  if (filtro.tipo === 'beneficiario' && filtro.selecionado?.length) {
    const chosen = filtro.selecionado;
    return lista.filter((agenda) => chosen.some((person) => isPatient(agenda, person)));
  }
  return lista;
}

export const applyFiltros = (lista: Agenda[], filtros: readonly FiltroComponent[]) =>
  filtros.reduce(applyFiltro, lista);
