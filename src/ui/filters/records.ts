import type { Talvez } from '../../core/types';
import type { Periodo } from '../calendar/slice';

export const EnumTipoFiltroComponents = {
  radio: 'radio',
  periodo: 'periodo',
  checkbox: 'checkbox',
  beneficiario: 'beneficiario',
  contrato: 'contrato',
} as const;

/** The ways to sort that lists offer under "Ordenar por". */
export const EnumOrdenacaoFiltroComponent = {
  ordemAlfabetica: { valor: 2, descricao: 'Ordem alfabética (A-Z)' },
  maisNovos: { valor: 3, descricao: 'Mais novos primeiro' },
  maiorValor: { valor: 4, descricao: 'Maior valor' },
  assunto: { valor: 5, descricao: 'Assunto' },
  maisAntigas: { valor: 6, descricao: 'Mais antigos primeiro' },
} as const;

/** The id of the option that stands for no choice. */
export const EnumRadioFiltroComponent = { vazio: 'filtro-vazio' } as const;

export interface OpcaoFiltro {
  /** The same as `valor` unless given. */
  id?: string | number | null;
  descricao?: string;
  /** The value that the records are compared with. */
  valor?: string | number | null;
  /** A dot beside the text. */
  cor?: string;
}

/** A person of the family group (with `chaveUnica`) or a whole contract (with `contrato`). */
export interface EntradaFamiliar {
  id?: string | number | null;
  chaveUnica?: string;
  numeroContrato?: string;
  contrato?: string | null;
  data?: null;
}

/**
 * A period, and the pill by which it was chosen. After clearing, the dates are empty and `descricao` is missing. With
 * `meses` it moves with the day: the dates are only those of the day on which it was chosen.
 */
export interface PeriodoFiltro extends Periodo {
  meses?: number;
  descricao?: string;
  filtro?: string;
}

interface Filtro<Tipo extends keyof typeof EnumTipoFiltroComponents, Selecao> {
  id: string | number;
  titulo: string;
  tipo: Tipo;
  /** A press on the pill opens only this filter, not all of them. */
  acessoRapido?: boolean;
  /** The choice that clearing sets. */
  padrao?: Talvez<Selecao>;
  opcoes?: OpcaoFiltro[];
  selecionado?: Talvez<Selecao>;
  disabled?: boolean;
  /** Runs when the pill is pressed, instead of opening the filter. */
  action?: () => void;
}

export type FiltroRadio = Filtro<'radio', OpcaoFiltro>;
export interface FiltroLista extends Filtro<'checkbox' | 'contrato', OpcaoFiltro[]> {
  /** In a history: the path to the value of a record that is compared with the chosen ones. */
  campo?: string;
}
export type FiltroBeneficiario = Filtro<'beneficiario', EntradaFamiliar[]>;
type FiltroPeriodoRegistro = Filtro<'periodo', PeriodoFiltro>;

/** One filter of a list, with what is chosen in it. */
export type FiltroComponent = FiltroRadio | FiltroLista | FiltroBeneficiario | FiltroPeriodoRegistro;

export type SelecaoFiltro = FiltroComponent['selecionado'];

/** Called with a filter's id and its new choice. */
export type FiltroCallback<Selecao = SelecaoFiltro> = (id: string | number, selecionado: Selecao) => void;

export const isFilledList = <T>(value: unknown | readonly T[]): value is T[] =>
  Array.isArray(value) && value.length > 0;
