import type { ResponseApi, Rota } from '../../core/types';

/** Why the code screen refuses a code. */
export const EnumErroCodigo = { CODIGO_INVALIDO: 1, TEMPO_ESPIRADO: 2 } as const;

export interface ErroCodigo {
  status: true;
  codigo: number;
  titulo: string;
  mensagem: string;
}

export type ErroRecuperarSenha = ResponseApi | ErroCodigo | null | false;

export type Id = string | number;

/** Where a code can be sent. It goes back to the server whole, whatever else it holds. */
export interface Contato {
  id: Id;
  contato: string;
  [campo: string]: unknown;
}

interface Alternativa {
  idAlternativa: Id;
  resposta: string;
}

export interface Questao {
  idQuestao: Id;
  questao: string;
  textoAjuda?: string;
  alternativas: Alternativa[];
}

/** A pair `idQuestao1`, `idAlternativa1` for each step; empty texts for unanswered questions. */
export type RespostasQuestoes = Record<string, Id>;

/** The data in an answer of the server. All fields are stored, also unknown ones. */
export interface DadosResposta {
  token?: string;
  contatos?: Contato[];
  contato?: string;
  /** When the code expires, in epoch milliseconds. */
  expiracao?: number;
  [campo: string]: unknown;
}

/** A call after which the next screen opens. */
export interface PedidoDeTela {
  /** The key of the route that made the call. */
  remetente: string;
}

/** A call with the recovery token, which identifies the person. */
export interface PedidoComToken {
  rota: Rota | undefined;
  token: string | undefined;
}
