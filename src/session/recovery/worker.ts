import { call, put, select, takeEvery, takeLatest } from 'redux-saga/effects';
import { reportCrash } from '../../core/crash';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { filledFields } from '../../core/helpers/values';
import { BaseApi, isUnanswered, judgeSending, type RequestHeaders, responseError } from '../../core/http';
import { tellOutcome, toFailure } from '../../core/navigation/outcome';
import { navigate } from '../../core/navigation/service';
import { endedBy } from '../../core/store/endedBy';
import type { ResponseApi, Rota } from '../../core/types';
import { forgetStep } from './code/keptStep';
import type { RecoveryRoutes } from './routes';
import {
  type enviaQuestoes,
  enviaQuestoesSucesso,
  type fetchQuestionarioRecuperarSenha,
  fetchQuestionarioRecuperarSenhaError,
  fetchQuestionarioRecuperarSenhaSucess,
  getRespostasQuestionario,
  selecionarContatoError,
  type selecionarContatoSaga,
  selecionarContatoSuccess,
  solicitarRecuperarSenhaError,
  solicitarRecuperarSenhaLoading,
  type solicitarRecuperarSenhaSaga,
  solicitarRecuperarSenhaSuccess,
} from './slice';
import { tellInSystem } from './tellInSystem';
import type { DadosResposta, Questao, RespostasQuestoes } from './types';

type DadosDaResposta = DadosResposta & { questionario?: Questao[] };
type Resposta = ResponseApi<{ data?: DadosDaResposta | null }>;

interface Passo {
  rota: Rota | undefined;
  headers?: RequestHeaders;
  payload?: object;
  aceito: (dados: DadosDaResposta) => Generator;
  recusado: (response: ResponseApi) => Generator;
}

/**
 * Makes one call of the recovery, then runs `aceito` or `recusado`, whatever happens. The call never includes the
 * session of a member whose logout may still be running.
 */
function* enviar({ rota, headers, payload, aceito, recusado }: Passo) {
  yield put(solicitarRecuperarSenhaLoading(true));
  try {
    const api = new BaseApi(EnumFuncionalidade.Login);
    const answer: Resposta = yield call(api.doRequest, rota, { Authorization: undefined, ...headers }, payload);
    const response = judgeSending(answer);
    if (response.status) yield* aceito(filledFields(response.data.data));
    else yield* recusado(response);
  } catch (error) {
    reportCrash(error);
    yield* recusado(responseError());
  }
}

/** Opens the next step, unless the person has left the screen that made the call. */
const leadTo = (remetente: string, name: keyof RecoveryRoutes, done?: { title: string; message: string }) =>
  tellOutcome(remetente, { result: () => navigate(name), done });

/** Removes the data of the person who was identified before. */
const anterior = { contatos: undefined, token: undefined, contato: undefined, expiracao: undefined };

function* identificar({ payload: { rota, payload, remetente } }: ReturnType<typeof solicitarRecuperarSenhaSaga>) {
  yield* enviar({
    rota,
    payload,
    *aceito(dados) {
      yield put(solicitarRecuperarSenhaSuccess({ ...anterior, ...dados }));
      leadTo(remetente, 'ConfirmarIdentidade');
    },
    *recusado(response) {
      tellOutcome(remetente, toFailure(response));
      yield put(solicitarRecuperarSenhaError(response));
    },
  });
}

function* escolherContato({
  payload: { rota, payload, headers, remetente },
}: ReturnType<typeof selecionarContatoSaga>) {
  yield* enviar({
    rota,
    headers,
    payload,
    *aceito(dados) {
      yield put(selecionarContatoSuccess({ contato: payload?.contato, ...dados }));
      leadTo(remetente, 'ConfirmarCodigo');
    },
    *recusado(response) {
      tellInSystem(response, 'Peça o código de novo e use o último que chegar.');
      yield put(selecionarContatoError(response));
    },
  });
}

function* buscarQuestionario({ payload: { rota, token } }: ReturnType<typeof fetchQuestionarioRecuperarSenha>) {
  yield* enviar({
    rota,
    headers: { authorization: token },
    *aceito({ questionario }) {
      yield put(fetchQuestionarioRecuperarSenhaSucess({ data: questionario }));
    },
    *recusado(response) {
      yield put(fetchQuestionarioRecuperarSenhaError({ data: response }));
    },
  });
}

function* enviarRespostas({ payload: { rota, token, remetente } }: ReturnType<typeof enviaQuestoes>) {
  const respostas: RespostasQuestoes = yield select(getRespostasQuestionario);
  yield* enviar({
    rota,
    headers: { authorization: token },
    payload: respostas,
    *aceito() {
      yield put(enviaQuestoesSucesso());
      leadTo(remetente, 'NovaSenha');
    },
    *recusado(response) {
      // Without an answer from the server, the member can send the answers again.
      if (isUnanswered(response)) {
        tellOutcome(remetente, toFailure(response));
        yield put(solicitarRecuperarSenhaLoading(false));
        return;
      }
      yield put(fetchQuestionarioRecuperarSenhaError({ data: response }));
      leadTo(remetente, 'ErroQuestionario', { title: 'Atenção', message: response.message });
    },
  });
}

/** A login by another way, such as a link, ends the recovery. */
const LOGIN = 'LOGIN_SUCCESS';

export function* recuperarSenhaSaga() {
  yield takeEvery(LOGIN, forgetStep);
  yield takeLatest('RECUPERAR_SENHA:SOLICITAR_RECUPERAR_SENHA_SAGA', endedBy(LOGIN, identificar));
}

export function* questionarioRecuperarSenhaSaga() {
  yield takeLatest(
    'RECUPERAR_SENHA:FETCH_QUESTIONARIO',
    endedBy([LOGIN, 'RECUPERAR_SENHA:QUESTIONARIO_LIMPA_FLUXO'], buscarQuestionario),
  );
  yield takeLatest('RECUPERAR_SENHA:ENVIAR_RESPOSTAS', endedBy(LOGIN, enviarRespostas));
}

export function* confirmarIdentidadeSaga() {
  yield takeLatest('RECUPERAR_SENHA:SELECIONAR_CONTATO_SAGA', endedBy(LOGIN, escolherContato));
}
