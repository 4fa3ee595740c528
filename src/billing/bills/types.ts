import type { Numerico, Talvez } from '../../core/types';

export const EnumSituacaoBoleto = { pago: 'B', vencido: 'A', aberto: 'P' } as const;

export const EnumTipoCobranca = { consignacao: 'C', boleto: 'B', debito: 'D' } as const;

/** In reais. */
export type Valor = Talvez<number | string>;

/** Identifies a bill in every call. */
export interface ChaveTitulo {
  idTitulo: string | number;
  codigoTitulo: string | number;
}

interface Situacao {
  id?: string;
  descricao?: string;
  cor?: string;
}

/** A bill as the lists show it. */
export interface Debito extends ChaveTitulo {
  descricao?: string;
  situacao?: Talvez<Situacao>;
  dataVencimento?: Talvez<string>;
  dataVencimentoAtualizado?: Talvez<string>;
  valor?: Valor;
  valorAtualizado?: Valor;
}

export interface ListaDebitos {
  contratos?: Talvez<{ numeroContrato?: Talvez<string | number>; debitos?: Talvez<Debito[]> }[]>;
}

type Documento = Talvez<{ ativo?: boolean }>;

export interface DetalheDebito extends Pick<Debito, 'descricao' | 'situacao' | 'dataVencimento' | 'valor'> {
  tipoCobranca?: Talvez<{ id?: string; descricao?: string }>;
  boleto?: Talvez<{ linhaDigitavel?: Talvez<string>; solicitaConfirmacao?: boolean; textoConfirmacao?: string }>;
  alerta?: Talvez<{ icone?: string; mensagem?: string; cor?: string }>;
  dataPagamento?: Talvez<string>;
  cedenteNome?: Talvez<string>;
  numeroContrato?: Talvez<string>;
  /** The due date and amount before the update. */
  atualizacaoValor?: Talvez<{ vencimentoOriginal?: string; valorOriginal?: Valor }>;
  observacao?: Talvez<string>;
  boletoPdf?: Documento;
  resumoCobranca?: Documento;
  comprovantePagamento?: Documento;
}

export interface GrupoResumo {
  titulo?: Talvez<string>;
  icone?: Talvez<string>;
  valores?: Talvez<{ id: string | number; descricao?: string; valor?: Valor }[]>;
  valorTotal?: Valor;
}

export interface Resumo {
  titulo?: string;
  tituloTotalizador?: string;
  valorTotal?: Valor;
  dataVencimento?: Talvez<string>;
  registros?: Talvez<GrupoResumo[]>;
}

export interface ParametrosBoleto {
  quantidadeItensLista?: Numerico;
  exibicaoVencimento?: Numerico;
  exibicaoValor?: Numerico;
  visualizarBoletoEmPdf?: boolean;
  labelDoBotaoBoletoEmPdf?: string;
  visualizarComprovantePagamento?: boolean;
  labelDoBotaoComprovantePagamento?: string;
  visualizarResumoCobranca?: boolean;
  labelDoBotaoResumoCobranca?: string;
  visualizarResumoCobrancaPdf?: boolean;
  solicitaGeracaoDeBoleto?: boolean;
}
