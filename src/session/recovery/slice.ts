import { convertExpirationTime, newDateTime } from '../../core/helpers/dates';
import { toNumber } from '../../core/helpers/values';
import type { RootState } from '../../core/store';
import type { ResponseApi, Rota } from '../../core/types';
import {
  type Contato,
  type DadosResposta,
  EnumErroCodigo,
  type ErroCodigo,
  type ErroRecuperarSenha,
  type Id,
  type PedidoComToken,
  type PedidoDeTela,
  type Questao,
  type RespostasQuestoes,
} from './types';

/** The recovery of a password. It holds secrets, so it is never stored with the other slices. */
export interface RecuperarSenhaState {
  data: DadosResposta & {
    /** The time left when the countdown starts. */
    minutos: number;
    segundos: number;
    /** Characters of the code. */
    numeros: number;
    /** One entry for each box; a box that was skipped has none. */
    codigo: (string | undefined)[];
    questionario: Questao[];
    respostasQuestoes: RespostasQuestoes;
  };
  error: ErroRecuperarSenha;
  loading: boolean;
}

const semRespostas: RespostasQuestoes = {
  idQuestao1: '',
  idAlternativa1: '',
  idQuestao2: '',
  idAlternativa2: '',
  idQuestao3: '',
  idAlternativa3: '',
};

const initialState: RecuperarSenhaState = {
  data: { minutos: 2, segundos: 59, numeros: 5, codigo: [], questionario: [], respostasQuestoes: semRespostas },
  error: null,
  loading: false,
};

interface Resposta {
  /** Counted from 1. */
  step: number;
  data: { idQuestao: Id; alternativa: Id };
}

export const solicitarRecuperarSenhaSaga = (
  payload: PedidoDeTela & { rota: Rota | undefined; payload: Record<string, unknown> },
) => ({ type: 'RECUPERAR_SENHA:SOLICITAR_RECUPERAR_SENHA_SAGA', payload }) as const;
export const solicitarRecuperarSenhaSuccess = (payload: DadosResposta) =>
  ({ type: 'RECUPERAR_SENHA:SUCCESS', payload }) as const;
export const solicitarRecuperarSenhaError = (payload: ResponseApi) =>
  ({ type: 'RECUPERAR_SENHA:ERROR', payload }) as const;
export const solicitarRecuperarSenhaLoading = (payload: boolean) =>
  ({ type: 'RECUPERAR_SENHA:LOADING', payload }) as const;

export const selecionarContatoSaga = (
  payload: PedidoDeTela & {
    rota: Rota | undefined;
    payload: Contato | undefined;
    headers: { Authorization: string | undefined };
  },
) => ({ type: 'RECUPERAR_SENHA:SELECIONAR_CONTATO_SAGA', payload }) as const;

/** For a code of which the server doesn't say when it expires, or that seems expired because a clock is wrong. */
const USUAL_VALIDITY_MS = 180_000;

export const selecionarContatoSuccess = (resposta: DadosResposta) => {
  const now = newDateTime();
  const dita = toNumber(resposta.expiracao, 0);
  const expiracao = dita - now < 1000 ? now + USUAL_VALIDITY_MS : dita;
  return solicitarRecuperarSenhaSuccess({
    ...resposta,
    expiracao,
    ...convertExpirationTime(expiracao),
    codigo: [],
  });
};
export const selecionarContatoError = solicitarRecuperarSenhaError;
/** @public */
export const selecionarContatoLoading = solicitarRecuperarSenhaLoading;

export const alterarCodigo = (payload: RecuperarSenhaState['data']['codigo']) =>
  ({ type: 'RECUPERAR_SENHA:ALTERAR_CODIGO', payload }) as const;
export const confirmarCodigoSetError = (payload: ErroCodigo) =>
  ({ type: 'RECUPERAR_SENHA:SET_ERROR', payload }) as const;
export const confirmarCodigoLimparCodigo = () => ({ type: 'RECUPERAR_SENHA:LIMPAR_CODIGO' }) as const;

export const fetchQuestionarioRecuperarSenha = ({ rota, token }: PedidoComToken) =>
  ({ type: 'RECUPERAR_SENHA:FETCH_QUESTIONARIO', payload: { rota, token } }) as const;
export const fetchQuestionarioRecuperarSenhaSucess = ({ data }: { data?: Questao[] }) =>
  ({ type: 'RECUPERAR_SENHA:FETCH_QUESTIONARIO_SUCCESS', payload: { data } }) as const;
export const fetchQuestionarioRecuperarSenhaError = ({ data }: { data: ResponseApi }) =>
  ({ type: 'RECUPERAR_SENHA:FETCH_QUESTIONARIO_ERROR', payload: { data } }) as const;
export const setResposta = ({ step, data }: Resposta) =>
  ({ type: 'RECUPERAR_SENHA:QUESTIONARIO_SET_RESPOSTA_QUESTAO', payload: { step, data } }) as const;
export const enviaQuestoes = ({
  rota,
  token,
  respostas,
  remetente,
}: PedidoDeTela & PedidoComToken & { respostas?: RespostasQuestoes }) =>
  ({ type: 'RECUPERAR_SENHA:ENVIAR_RESPOSTAS', payload: { rota, token, respostas, remetente } }) as const;
export const enviaQuestoesSucesso = () => ({ type: 'RECUPERAR_SENHA:ENVIAR_RESPOSTAS_SUCESSO' }) as const;
export const limpaFluxoQuestionario = () => ({ type: 'RECUPERAR_SENHA:QUESTIONARIO_LIMPA_FLUXO' }) as const;

type RecuperarSenhaAction =
  | ReturnType<
      | typeof solicitarRecuperarSenhaSuccess
      | typeof solicitarRecuperarSenhaError
      | typeof solicitarRecuperarSenhaLoading
      | typeof alterarCodigo
      | typeof confirmarCodigoSetError
      | typeof confirmarCodigoLimparCodigo
      | typeof fetchQuestionarioRecuperarSenha
      | typeof fetchQuestionarioRecuperarSenhaSucess
      | typeof fetchQuestionarioRecuperarSenhaError
      | typeof setResposta
      | typeof enviaQuestoesSucesso
      | typeof limpaFluxoQuestionario
    >
  | { type: 'LOGIN_SUCCESS' };

const respostaDe = ({ step, data }: Resposta): RespostasQuestoes => ({
  [`idQuestao${step}`]: data.idQuestao,
  [`idAlternativa${step}`]: data.alternativa,
});

export function recuperarSenhaReducer(state = initialState, action: RecuperarSenhaAction): RecuperarSenhaState {
  const withData = (data: Partial<RecuperarSenhaState['data']>) => ({ ...state, data: { ...state.data, ...data } });
  switch (action.type) {
    case 'RECUPERAR_SENHA:SUCCESS':
      return { ...withData(action.payload), error: null, loading: false };
    case 'RECUPERAR_SENHA:ERROR':
      return { ...state, error: action.payload, loading: false };
    case 'RECUPERAR_SENHA:LOADING':
      return { ...state, loading: action.payload };
    case 'RECUPERAR_SENHA:ALTERAR_CODIGO':
      return withData({ codigo: action.payload });
    case 'RECUPERAR_SENHA:LIMPAR_CODIGO':
      return { ...withData({ codigo: [] }), error: false };
    case 'RECUPERAR_SENHA:SET_ERROR':
      return { ...state, error: action.payload };
    case 'RECUPERAR_SENHA:FETCH_QUESTIONARIO':
      return { ...state, error: null, loading: true };
    case 'RECUPERAR_SENHA:FETCH_QUESTIONARIO_SUCCESS':
      return { ...withData({ questionario: action.payload.data ?? [] }), loading: false };
    case 'RECUPERAR_SENHA:FETCH_QUESTIONARIO_ERROR':
      return { ...state, error: action.payload.data, loading: false };
    case 'RECUPERAR_SENHA:QUESTIONARIO_SET_RESPOSTA_QUESTAO': {
      const respostasQuestoes = { ...state.data.respostasQuestoes, ...respostaDe(action.payload) };
      return { ...withData({ respostasQuestoes }), loading: false };
    }
    case 'RECUPERAR_SENHA:ENVIAR_RESPOSTAS_SUCESSO':
      return { ...state, error: null, loading: false };
    case 'RECUPERAR_SENHA:QUESTIONARIO_LIMPA_FLUXO':
      return { ...withData({ questionario: [], respostasQuestoes: semRespostas }), error: null, loading: false };
    // A login ends the recovery.
    case 'LOGIN_SUCCESS':
      return initialState;
    default:
      return state;
  }
}

export const getStateRecuperarSenha = (state: RootState) => state.recuperarSenha;
export const getLoadingRecuperarSenha = (state: RootState) => getStateRecuperarSenha(state).loading;
export const getError = (state: RootState) => getStateRecuperarSenha(state).error;
const getData = (state: RootState) => getStateRecuperarSenha(state).data;
export const getCodigo = (state: RootState) => getData(state).codigo;
export const getNumeros = (state: RootState) => toNumber(getData(state).numeros, 0) || initialState.data.numeros;
export const getContatos = (state: RootState) => getData(state).contatos;
export const getToken = (state: RootState) => getData(state).token;
/** @public */
export const getExpiracaoToken = (state: RootState) => getData(state).expiracao;
export const getQuestionario = (state: RootState) => getData(state).questionario;
export const getRespostasQuestionario = (state: RootState) => getData(state).respostasQuestoes;

/** Why the code screen refuses the code, if it does. */
export function getErroCodigo(state: RootState) {
  const error = getError(state);
  return error && 'codigo' in error ? error : undefined;
}
export const isExpirado = (state: RootState) => getErroCodigo(state)?.codigo === EnumErroCodigo.TEMPO_ESPIRADO;
