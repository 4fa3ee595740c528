// The local services read these types too, so nothing is imported here.

type Id = string | number;

interface Reembolso {
  descricaoTipoServico?: string;
  numeroProtocolo?: string | null;
  numeroGuiaReembolso?: Id | null;
  chaveUnica?: string | null;
  situacao?: { descricao?: string; cor?: string } | null;
  /** "yyyy-MM-dd HH:mm:ss". */
  dataSolicitacao?: string | null;
}

export interface RegistroReembolso extends Reembolso {
  idReembolso: Id;
  nomeBeneficiario?: string;
  valorSolicitado?: number;
  valorReembolsado?: number;
}

export interface AnexoDespesa {
  descricao?: string;
  nameKey?: string;
  mimeType?: string;
  url?: string;
  /** Bytes. */
  tamanho?: number | string | null;
}

export interface Despesa {
  data?: string;
  nomeExecutante?: string;
  cpfCnpjExecutante?: string | null;
  tipoDocumento?: string;
  numeroDocumento?: Id;
  valorApresentado?: number | string;
  valorReembolso?: number | null;
  valorGlosado?: number | null;
  observacao?: string | null;
  situacao?: { descricao?: string } | null;
  anexos?: AnexoDespesa[] | null;
}

export interface DadosReembolso extends Reembolso {
  numeroContrato?: string;
  dataPrevisaoPagamento?: string | null;
  valorTotalSolicitado?: number;
  valorTotalReembolsado?: number;
  valorTotalGlosado?: number;
  complementos?: { titulo?: string; campos?: { titulo?: string; valor?: string }[] | null }[] | null;
  despesas?: Despesa[] | null;
}
