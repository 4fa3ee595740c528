import { call, fork, put, select } from 'redux-saga/effects';
import { getActivePA } from '../../calls/slice';
import { requestEsquemaCor } from '../../core/colourScheme/worker';
import { getUtilizaTelecare } from '../../core/config';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { BaseApi, responseError } from '../../core/http';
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
import { toFailure } from './failure';
import { untilEverybodyLeft } from './logout';

/** Sends the form's answers to get the login's data, unless a link or biometrics has brought them. */
function* obtainPayload(pedido: PedidoLogin) {
  if ('usuarioPreCarregado' in pedido) return pedido.usuarioPreCarregado;
  const response: ResponseApi<{ data?: DadosLogin }> = yield call(
    new BaseApi(EnumFuncionalidade.Login).doRequest,
    pedido.rota,
    {},
    pedido.payload,
  );
  if (!response.status) throw response;
  return response.data.data;
}

/** The member ticked the terms on the way in. The session is not stored yet, so its token comes along. */
function* recordTerms(idTermoUsoPlataforma: string | undefined, authorization: string | undefined) {
  const termo: Termo = yield* fetchUltimoTermoValido({ idTermoUsoPlataforma });
  yield* aceiteTermoUso({
    idTermosUso: termo.id_termo_uso,
    idTermoUsoPlataforma: termo.id_termo_uso_plat,
    versao: termo.versao,
    authorization,
  });
}

/**
 * Biometrics signs in the member who switched it on. When another member logs in, it is removed, with what the login
 * form has left of it.
 */
function* forgetOthersBiometrics({ usuarioLogado }: DadosLogin) {
  const last = getUltimoLogin(yield select());
  if (last && last.chaveUnica !== usuarioLogado?.chaveUnica) yield call(disableBiometria, { callAPI: false });
}

/** Clears a member whose session this start could not read, or only late: they have left without a logout. */
function* endLastSession() {
  const wasUnread: boolean = yield call(forgetUnreadSession);
  const isThere: boolean = yield select(hasValidUser);
  if (!wasUnread && !isThere) return;
  yield* clearMember();
  yield put(setLoginLoading(true));
}

function* signIn(pedido: PedidoLogin) {
  const permission: NotificationPermission = yield select(getPushNotificationAuthorizationStatus);
  const payload = yield* obtainPayload(pedido);
  // Without a token there is no session, whatever the answer says.
  if (!payload || !validateLoggedUser(payload)) throw responseError();
  yield* endLastSession();
  const utilizaTelecare: boolean | undefined = yield select(getUtilizaTelecare);
  if (!('skipAceiteTermo' in pedido)) yield* recordTerms(pedido.idTermoUsoPlataforma, payload.token);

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
  yield put(setLoginSuccess(payload, usesBiometrics ? 'open' : 'off'));
  yield put(clearCacheNotificacao());
  if (utilizaTelecare) yield put(getActivePA({ idMeeting: null }));
  if (permission === NotificationPermission.authorized) yield call(startRegistration);
}

function* attempt(pedido: PedidoLogin) {
  yield put(setLoginLoading(true));
  yield call(untilEverybodyLeft);
  // The flag may be off: the end of an earlier session resets it.
  yield put(setLoginLoading(true));
  try {
    yield call(signIn, pedido);
  } catch (error) {
    const failure = toFailure(error);
    const { whenLost = 'Tente de novo.' } = 'whenLost' in pedido ? pedido : {};
    tellOutcome('', { failed: { title: 'Atenção', message: failure.message }, response: failure, whenLost });
    yield put(setLoginError(failure));
  }
}

/** Signs a member in. Another login or a logout meanwhile ends this one. */
export const login = endedBy(['LOGIN', 'LOGOUT', 'magicLink/setNewUser', 'magicLink/changeUser'], attempt);
