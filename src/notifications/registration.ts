import { logInfo } from '../core/crash';
import { newDateTime } from '../core/helpers/dates';
import { BaseApi, isUnavailable } from '../core/http';
import { rememberSession } from '../core/member/rememberSession';
import { getTokenUsuarioLogado } from '../core/member/slice';
import {
  getConfigInscricaoMensageria,
  getDataAtualizacaoRegistroMensageria,
  getTokenPushNotification,
  getTokenVoipNotification,
  setDataAtualizacaoRegistroMensageria,
  setTokenPushNotification,
} from '../core/push/slice';
import { store } from '../core/store';
import { build } from '../platform/build';
import { push } from '../platform/push';

const ANDROID_PAUSE_MS = 60 * 60_000;

interface Inscricao {
  tokenPush?: string | null;
  tokenVoip?: string | null;
  /** Registers even if the last registration is recent. */
  skipUpdateDate?: boolean;
}

/** A time in the future comes from a clock that was wrong. */
function isTooSoon(last: number | null) {
  const age = newDateTime() - (last ?? 0);
  return build.platformName === 'android' && age >= 0 && age < ANDROID_PAUSE_MS;
}

/**
 * Registers the phone's tokens with the operator's messaging service. A refusal counts as registered; if the server was
 * silent or in trouble, the next return or start registers again.
 */
export async function inscreverMensageria({ tokenPush, tokenVoip, skipUpdateDate }: Inscricao): Promise<void> {
  const state = store.getState();
  const rota = getConfigInscricaoMensageria(state);
  if (!rota || !getTokenUsuarioLogado(state)) return;
  if (!skipUpdateDate && isTooSoon(getDataAtualizacaoRegistroMensageria(state))) return;

  const tokens = {
    tokenPush: tokenPush || getTokenPushNotification(state),
    tokenVoip: tokenVoip || getTokenVoipNotification(state),
  };
  const _inscrever = () => {
    const now = newDateTime();
    void new BaseApi().doRequestMensageria(rota, tokens).then((response) => {
      const isLatest = getDataAtualizacaoRegistroMensageria(store.getState()) === now;
      if (isLatest && isUnavailable(response)) store.dispatch(setDataAtualizacaoRegistroMensageria(null));
    });
    store.dispatch(setDataAtualizacaoRegistroMensageria(now));
    store.dispatch(setTokenPushNotification(tokens));
  };
  if (tokenVoip) _inscrever();
  if (tokenPush) _inscrever();
}

/** Registers the phone's push token. Throws if there is none. */
export async function configurePushNotification(skipUpdateDate = false): Promise<void> {
  const isSameSession = rememberSession();
  const tokenPush = await push.token();
  // After a logout this token is no longer valid.
  if (isSameSession()) void inscreverMensageria({ tokenPush, skipUpdateDate });
}

/** The same, without waiting for the end. After a failure the next return or start tries again. */
export const startRegistration = () => void configurePushNotification().catch(() => logInfo('push: no token'));

/**
 * Registers a phone that the server doesn't know, because there was no token or the server was silent or in trouble. An
 * iPhone rings by its VoIP token, also without the permission.
 */
export function repeatRegistration(isAllowed: boolean) {
  const state = store.getState();
  const isLost = getDataAtualizacaoRegistroMensageria(state) === null;
  if (isAllowed && (isLost || !getTokenPushNotification(state))) startRegistration();
  else if (isLost) void inscreverMensageria({ tokenVoip: getTokenVoipNotification(state) });
}
