import type { Numerico, Talvez } from '../../core/types';
import type { Periodo } from '../../ui/calendar';

type Valor = Talvez<string | number>;

/** One service that a beneficiary used. */
export interface RegistroUtilizacao {
  idContrato?: Valor;
  chaveUnica?: Valor;
  nomeBeneficiario?: Talvez<string>;
  idTipoUsuario?: Talvez<string>;
  idTipoServico?: Valor;
  descricaoTipoServico?: Talvez<string>;
  /** Reais for one unit. */
  valorServico?: Valor;
  quantidade?: Valor;
  numeroGuia?: Valor;
  codigoProcedimento?: Valor;
  descricaoProcedimento?: Talvez<string>;
  dataAtendimento?: Talvez<string>;
  localAtendimento?: Talvez<string>;
  nomeExecutante?: Talvez<string>;
}

export interface RespostaUtilizacao {
  extrato?: Talvez<RegistroUtilizacao[]>;
  alerta?: Talvez<string>;
  dataInicioPeriodoApuracao?: Talvez<string>;
  dataFimPeriodoApuracao?: Talvez<string>;
}

export interface Secao {
  title: string;
  subtitle: string;
  data: readonly RegistroUtilizacao[];
  totalPorGrupo: string;
}

/** The operator's answer with what the list draws from it. */
export interface Extrato extends RespostaUtilizacao {
  /** The period that was asked for. */
  periodo: Periodo;
  dataInicioPeriodoApuracao: string;
  dataFimPeriodoApuracao: string;
  mesPedido?: string;
  sections?: Secao[];
  totalGeral?: string;
  error?: boolean;
}

export interface Filtros extends Periodo {
  /** The member picked the period, which need not be a month. */
  filtroPorPeriodo?: boolean;
}

export interface ParametrosUtilizacao {
  tipoAgrupamentoRegistros: unknown;
  visualizarValorPorItem: unknown;
  visualizarValorPorGrupo: unknown;
  visualizarTotalgeral: unknown;
  labelTotilizador: Talvez<string>;
  exibeExtratoPDF: unknown;
  maxMesesFuturo: Numerico;
  maxMesesPassado: Numerico;
}
