import type { Talvez } from '../../core/types';

/** An identifier as the server sends it. The number 7 and the text "7" are two identifiers. */
export type Chave = Talvez<string | number>;

/** A number, or a number as text. */
export type Quantia = Talvez<number | string>;

/** With the number 2 amounts are in cents; with anything else, even the text "2", in reais. */
export type Versao = Talvez<number | string>;

/** One service that a beneficiary used. */
export interface RegistroCoparticipacao {
  idContrato?: Chave;
  descricaoContrato?: Talvez<string>;
  chaveUnica?: Chave;
  nomeBeneficiario?: Talvez<string>;
  idTipoUsuario?: Talvez<string>;
  idTipoServico?: Chave;
  descricaoTipoServico?: Talvez<string>;
  quantidade?: Quantia;
  /** Version 1: reais for one unit. */
  valorServico?: Quantia;
  valorCoparticipacao?: Quantia;
  /** Version 2: cents for the whole quantity. */
  valorTotalServico?: Quantia;
  valorTotalCoparticipacao?: Quantia;
  numeroGuia?: Chave;
  descricaoProcedimento?: Talvez<string>;
  codigoProcedimento?: Chave;
  nomeExecutante?: Talvez<string>;
  localAtendimento?: Talvez<string>;
  dataAtendimento?: Talvez<string>;
  /** Not sent by the server: copied from the statement when the records are grouped. */
  versaoConfiguracaoIntegracao?: Versao;
}

export type Registros = readonly RegistroCoparticipacao[];

/** What the operator answers for a period. */
export interface RespostaCoparticipacao {
  extrato?: Talvez<Registros>;
  versaoConfiguracaoIntegracao?: Versao;
  dataInicioPeriodoApuracao?: Talvez<string>;
  dataFimPeriodoApuracao?: Talvez<string>;
  observacao?: Talvez<string>;
}

export interface ParametrosCoparticipacao {
  tipoAgrupamentoRegistros: unknown;
  visualizaDetalheGrupoFamiliar: unknown;
  maxFatiasGrafico: Quantia;
  valorMinimo: Quantia;
  exibeExtratoPDF: unknown;
  permiteNavegarProximosPeriodos: unknown;
  visualizarTotalServico: unknown;
  visualizarValorPorGrupoServico: unknown;
  visualizarValorPorItemServico: unknown;
  labelTotilizador: Talvez<string>;
}
