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
  /** Compared with the records. */
  valor?: string | number | null;
  /** A dot beside the text. */
  cor?: string;
}

/** A person of the family group, who has a `chaveUnica`, or a whole contract, which has a `contrato`. */
export interface EntradaFamiliar {
  id?: string | number | null;
  chaveUnica?: string;
  numeroContrato?: string;
  contrato?: string | null;
  data?: null;
}

/** A period with the pill that chose it. Cleared, its dates are empty and it has no `descricao`. */
export interface PeriodoFiltro extends Periodo {
  descricao?: string;
  filtro?: string;
}

interface Filtro<Tipo extends keyof typeof EnumTipoFiltroComponents, Selecao> {
  id: string | number;
  titulo: string;
  tipo: Tipo;
  /** Whether a press on its pill opens this filter without the others. */
  acessoRapido?: boolean;
  /** The choice after clearing. */
  padrao?: Talvez<Selecao>;
  opcoes?: OpcaoFiltro[];
  selecionado?: Talvez<Selecao>;
  disabled?: boolean;
  /** Runs at a press on the pill, in place of opening the filter. */
  action?: () => void;
}

export type FiltroRadio = Filtro<'radio', OpcaoFiltro>;
export type FiltroLista = Filtro<'checkbox' | 'contrato', OpcaoFiltro[]>;
export type FiltroBeneficiario = Filtro<'beneficiario', EntradaFamiliar[]>;
type FiltroPeriodoRegistro = Filtro<'periodo', PeriodoFiltro>;

/** One filter of a list, with what is chosen in it. */
export type FiltroComponent = FiltroRadio | FiltroLista | FiltroBeneficiario | FiltroPeriodoRegistro;

export type SelecaoFiltro = FiltroComponent['selecionado'];

/** Reports what is now chosen in the filter with this id. */
export type FiltroCallback<Selecao = SelecaoFiltro> = (id: string | number, selecionado: Selecao) => void;

export const isFilledList = <T>(value: unknown | readonly T[]): value is T[] =>
  Array.isArray(value) && value.length > 0;
