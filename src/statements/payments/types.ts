import type { Talvez } from '../../core/types';

export type Chave = string | number;

/** Reais, as a number or as its text. */
type Quantia = Talvez<number | string>;
type Texto = Talvez<string>;

interface Pagamento {
  chavePagamento?: Chave;
  descricao?: Texto;
  dataPagamento?: Texto;
  valor?: Quantia;
}

export interface Competencia {
  ano?: Talvez<Chave>;
  mes?: Talvez<Chave>;
  valorTotal?: Quantia;
  periodos?: Talvez<Pagamento[]>;
}

export interface Resumo {
  valorLiquido?: Talvez<{ valor?: Quantia; descricao?: Texto }>;
  descricao?: Texto;
  competencia?: Texto;
  dataPagamento?: Texto;
  resumo?: Talvez<{ descricao?: Texto; valor?: Quantia; cor?: Texto }[]>;
  alerta?: Talvez<{ icone?: Texto; mensagem?: string; cor?: Texto }>;
  observacao?: Texto;
}

export interface Valor {
  id?: Chave;
  titulo?: Texto;
  descricao?: Texto;
  valor?: Quantia;
  possuiDetalhe?: unknown;
  codigo?: Chave;
}

export interface Grupo {
  titulo?: Texto;
  subtitulo?: Texto;
  icone?: Texto;
  cor?: Texto;
  valorTotal?: Quantia;
  valores?: Talvez<Valor[]>;
}

export interface Transacoes {
  registros?: Talvez<Grupo[]>;
}

export interface Detalhe extends Transacoes {
  titulo?: Texto;
  subtitulo?: Texto;
  tituloTotalizador?: Texto;
  valorTotal?: Quantia;
  dataPagamento?: Texto;
}

/** One attendance that a payment pays. */
export interface ItemProducao {
  numeroGuia?: Talvez<Chave>;
  numeroAutorizacao?: Talvez<Chave>;
  numeroProtocolo?: Talvez<Chave>;
  procedimento?: Talvez<{ codigo?: Talvez<Chave>; descricao?: Texto }>;
  servico?: Talvez<{ descricao?: Texto; data?: Texto; quantidade?: Quantia; valor?: Quantia }>;
  beneficiario?: Talvez<{ nome?: Texto; matricula?: Texto }>;
  plano?: Texto;
  tipoContrato?: Texto;
  quantidadeCh?: Quantia;
  valorCh?: Quantia;
  coparticipacaoNoAto?: Quantia;
  regimeAtendimento?: Texto;
  localExecucao?: Texto;
  naoConformidade?: Texto;
}

export interface Producao {
  valorTotal?: Quantia;
  dataPagamento?: Texto;
  producao?: Talvez<ItemProducao[]>;
}

export interface ParametrosPagamento {
  exibeBotaoDetalheTransacoes: unknown;
  exibeBotaoRelatorioProducao: unknown;
  exibeBotaoRelatorioPagamentoPdf: unknown;
  detalheTituloNavegacao: string;
}
