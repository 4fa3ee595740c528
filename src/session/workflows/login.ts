import { call, fork, put, select } from 'redux-saga/effects';
import { getActivePA } from '../../calls/slice';
import type { AlertButton } from '../../core/alert';
import { requestEsquemaCor } from '../../core/colourScheme/worker';
import { getUtilizaTelecare } from '../../core/config';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { BaseApi, judgeSending, responseError } from '../../core/http';
import { findBeneficiarios, hasBeneficiarios, validateLoggedUser } from '../../core/member/lookups';
import {
  hasValidUser,
  type PedidoLogin,
  setLoginError,
  setLoginLoading,
  setLoginSuccess,
} from '../../core/member/slice';
import type { DadosLogin } from '../../core/member/types';
import { tellOutcome } from '../../core/navigation/outcome';
import { navigate } from '../../core/navigation/service';
import { getPushNotificationAuthorizationStatus } from '../../core/push/slice';
import { forgetUnreadSession } from '../../core/store/container';
import { endedBy } from '../../core/store/endedBy';
import type { ResponseApi } from '../../core/types';
import { forgetWaitingPress, startRegistration } from '../../notifications';
import { clearCacheNotificacao } from '../../notifications/slice';
import { NotificationPermission } from '../../platform/notifications';
import { disableBiometria, EnumSetupBiometria } from '../biometrics';
import { getUltimoLogin, getUtilizaBiometria } from '../biometrics/slice';
import type { Termo } from '../terms/calls';
import { aceiteTermoUso, fetchUltimoTermoValido } from '../terms/worker';
import { cacheLogosParceiros, prefetchCards } from './cards';
import { clearMember } from './clearMember';
import { toFailedResponse } from './failure';
import { untilEverybodyLeft } from './logout';

/** The answer has brought no session, whatever its status. */
const noSession = responseError();

/** Sends the login form and gives the member's data, unless a link or biometrics has already brought them. */
function* obtainPayload(pedido: PedidoLogin) {
  if ('usuarioPreCarregado' in pedido) return pedido.usuarioPreCarregado;
  const answer: ResponseApi<{ data?: DadosLogin }> = yield call(
    new BaseApi(EnumFuncionalidade.Login).doRequest,
    pedido.rota,
    {},
    pedido.payload,
  );
  const response = judgeSending(answer);
  if (!response.status) throw response;
  return response.data.data;
}

/** Records that the member has accepted the terms. The session isn't stored yet, so its token is passed along. */
function* recordTerms(idTermoUsoPlataforma: string, authorization: string | undefined) {
  const termo: Termo = yield* fetchUltimoTermoValido({ idTermoUsoPlataforma });
  yield* aceiteTermoUso({
    idTermosUso: termo.id_termo_uso,
    idTermoUsoPlataforma: termo.id_termo_uso_plat,
    versao: termo.versao,
    authorization,
  });
}

/** Removes biometrics if it belongs to another member than the one who logs in. */
function* forgetOthersBiometrics({ usuarioLogado }: DadosLogin) {
  const last = getUltimoLogin(yield select());
  if (last && last.chaveUnica !== usuarioLogado?.chaveUnica) yield call(disableBiometria, { callAPI: false });
}

/** Clears the data of an earlier member whose session could not be read at this start, or was read late. */
function* endLastSession() {
  const wasUnread: boolean = yield call(forgetUnreadSession);
  const isThere: boolean = yield select(hasValidUser);
  if (!wasUnread && !isThere) return;
  yield* clearMember();
  yield put(setLoginLoading(true));
}

function* signIn(pedido: PedidoLogin, payload: DadosLogin | undefined) {
  const permission: NotificationPermission = yield select(getPushNotificationAuthorizationStatus);
  if (!payload || !validateLoggedUser(payload)) throw noSession;
  yield* endLastSession();
  const utilizaTelecare: boolean | undefined = yield select(getUtilizaTelecare);
  if ('idTermoUsoPlataforma' in pedido && pedido.idTermoUsoPlataforma)
    yield* recordTerms(pedido.idTermoUsoPlataforma, payload.token);

  const beneficiarios = findBeneficiarios(payload);
  if (hasBeneficiarios(beneficiarios)) {
    yield fork(cacheLogosParceiros, beneficiarios);
    yield* prefetchCards(beneficiarios);
  }
  const esquemaCor = payload.usuarioLogado?.esquemaCor;
  if (esquemaCor) yield* requestEsquemaCor({ payload: { esquemaCor } });

  yield* forgetOthersBiometrics(payload);
  yield call(forgetWaitingPress);
  const usesBiometrics = getUtilizaBiometria(yield select()) === EnumSetupBiometria.ATIVO;
  const { lock = 'open' } = 'usuarioPreCarregado' in pedido ? pedido : {};
  yield put(setLoginSuccess(payload, usesBiometrics ? lock : 'off'));
  yield put(clearCacheNotificacao());
  if (utilizaTelecare) yield put(getActivePA({ idMeeting: null }));
  if (permission === NotificationPermission.authorized) yield call(startRegistration);
}

/** With `whenLost` a first access may have created the password, or has: that leads to the login. */
function tellFailure(response: ResponseApi, whenLost: string | undefined) {
  const reason = response === noSession && whenLost ? undefined : response.message;
  const message = [reason, whenLost].filter(Boolean).join('\n\n');
  const buttons: AlertButton[] | undefined = whenLost
    ? [
        { text: 'Entendi', style: 'secundarioBorda' },
        { text: 'Ir para o login', onPress: () => navigate('Login') },
      ]
    : undefined;
  tellOutcome('', { failed: { title: 'Atenção', message, buttons }, response, whenLost });
}

function* attempt(pedido: PedidoLogin) {
  yield put(setLoginLoading(true));
  yield call(untilEverybodyLeft);
  // Set again, because the end of an earlier session may have reset it.
  yield put(setLoginLoading(true));
  let isAccepted = false;
  try {
    const payload = yield* obtainPayload(pedido);
    isAccepted = true;
    yield call(signIn, pedido, payload);
  } catch (error) {
    const failure = toFailedResponse(error);
    const isInDoubt = isAccepted || failure.delivery === 'lost';
    tellFailure(failure, isInDoubt && 'whenLost' in pedido ? pedido.whenLost : undefined);
    yield put(setLoginError(failure));
  }
}

/** Logs a member in. Cancelled by another login or a logout. */
export const login = endedBy(['LOGIN', 'LOGOUT', 'magicLink/setNewUser', 'magicLink/changeUser'], attempt);
