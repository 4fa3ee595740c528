// The local services import these types, so this file must not import anything.

type Id = string | number;

/** A request as the lists get it. Times are epoch milliseconds. */
export interface Ocorrencia {
  id_ocorrencia: Id;
  id_funcionalidade?: Id;
  protocolo?: Id | null;
  tipo_ocorrencia_label?: string | null;
  assunto?: string | null;
  status_label?: string | null;
  status_cor?: string;
  data_registro?: number | string | null;
  data_atualizacao?: number | string | null;
  /** The name of the person for whom the request was made. */
  beneficiario?: string | null;
  identificador_beneficiario?: string | null;
  numero_contrato_solicitacao?: string | null;
  /** Present when the request is about money. */
  customData?: { valorSolicitado?: number | string | null } | null;
  valor?: number | string | null;
}

export interface ListaOcorrencias {
  /** Requests without a contract have the number null. */
  contratos?: { numeroContrato: string | number | null; ocorrencias?: Ocorrencia[] | null }[] | null;
}

/** A form with the ids of its saved answers, one for each entry. */
export interface FormularioEnviado {
  idForm: string;
  idDatas?: string[] | null;
}

export interface GrupoRespostas {
  idForm?: string;
  agrupador_label?: string | null;
  formularios?: FormularioEnviado[] | null;
}

export interface DetalheOcorrencia extends Ocorrencia {
  tipo_ocorrencia_modo_visualizacao?: number | null;
  permite_cancelamento?: boolean | null;
  id_status_cancelamento?: Id | null;
  solicitante?: string | null;
  identificador_solicitante?: string | null;
  perfil_usuario_chave?: string | null;
  solicitacoes?: GrupoRespostas[] | null;
  abasAtendimento?: { id: Id; descricao?: string | null; formularios?: FormularioEnviado[] | null }[] | null;
}

export const EnumModoVisualizacao = { BASICO: 1, SOLICITACOES: 2, CHAT: 3, CHATBOT: 4 } as const;

interface ArquivoAnotacao {
  nome: string;
  /** Its name in the storage. */
  key?: string;
  name?: string;
  nameKey?: string;
  awsFileKey?: string;
  url?: string;
  mimeType?: string;
  size?: number;
}

export interface AnotacaoOcorrencia {
  /** Its identity in the list. */
  data_registro?: number | string;
  data_atualizacao?: number | string | null;
  atendente?: string | null;
  /** 0 a note, 1 a change of status, 2 a prescription. */
  tipo?: number;
  mensagem?: string | null;
  arquivos?: ArquivoAnotacao[] | null;
}
