/*
 * Holds the push tokens, the permission and the time of the last registration, which change
 * independently of each other. Each setter's action replaces only its own part of `data`, and one
 * further action resets everything. The selectors read single values, the last one from the
 * configuration instead of this slice.
 */
import { NotificationPermission } from '../../platform/notifications/types';
import type { RootState } from '../store';

/** The device's tokens and permission for push messages. */
interface PushNotificationState {
  data: {
    /** Android: the registration token; iOS: the device token. */
    tokenPush: string | null;
    /** iOS only. */
    tokenVoip: string | null;
    /** The permission when it was last checked. */
    authorizationStatus: NotificationPermission;
    /** When the tokens were last sent to the operator's messaging service, in epoch milliseconds. */
    dataAtualizacaoRegistroMensageria: number | null;
  };
}

const initialState: PushNotificationState = {
  data: {
    tokenPush: null,
    tokenVoip: null,
    authorizationStatus: NotificationPermission.notDetermined,
    dataAtualizacaoRegistroMensageria: null,
  },
};

/**
 * A token that is left out, null or empty leaves the stored one as it is.
 */
interface TokensNotificacao {
  tokenPush?: string | null;
  tokenVoip?: string | null;
}

export const setTokenPushNotification = (payload: TokensNotificacao) =>
  ({ type: 'PUSH_NOTIFICATION:SET_TOKEN', payload }) as const;
export const setPushNotificationAuthorizationStatus = (payload: NotificationPermission) =>
  ({ type: 'PUSH_NOTIFICATION:SET_AUTHORIZATION_STATUS', payload }) as const;
export const setDataAtualizacaoRegistroMensageria = (payload: number | null) =>
  ({ type: 'PUSH_NOTIFICATION:SET_DATA_ATUALIZACAO_MENSAGERIA', payload }) as const;
/**
 * The reducer's case has the same space after the colon. Change both together, or the reset no
 * longer matches.
 */
export const clearPushNotificationData = () => ({ type: 'PUSH_NOTIFICATION: CLEAR' }) as const;

type PushNotificationAction = ReturnType<
  | typeof setTokenPushNotification
  | typeof setPushNotificationAuthorizationStatus
  | typeof setDataAtualizacaoRegistroMensageria
  | typeof clearPushNotificationData
>;

/** Only the tokens that are set. */
const tokensThatCame = ({ tokenPush, tokenVoip }: TokensNotificacao): TokensNotificacao => ({
  ...(tokenPush && { tokenPush }),
  ...(tokenVoip && { tokenVoip }),
});

export function pushNotificationReducer(state = initialState, action: PushNotificationAction): PushNotificationState {
  switch (action.type) {
    case 'PUSH_NOTIFICATION:SET_TOKEN':
      // With "v" stored as `tokenVoip`, a payload of `{ tokenPush: "a" }` gives both "a" and "v".
      // A token can't be erased this way, only by the clearing action.
      return { data: { ...state.data, ...tokensThatCame(action.payload) } };
    case 'PUSH_NOTIFICATION:SET_AUTHORIZATION_STATUS':
      return { data: { ...state.data, authorizationStatus: action.payload } };
    case 'PUSH_NOTIFICATION:SET_DATA_ATUALIZACAO_MENSAGERIA':
      // Unlike the tokens, null is taken over here and puts the date back to its initial value.
      return { data: { ...state.data, dataAtualizacaoRegistroMensageria: action.payload } };
    case 'PUSH_NOTIFICATION: CLEAR':
      // The permission goes back to `notDetermined` too, until it is set again.
      return initialState;
    default:
      return state;
  }
}

export const getTokenPushNotification = (state: RootState) => state.pushNotification.data.tokenPush;
export const getTokenVoipNotification = (state: RootState) => state.pushNotification.data.tokenVoip;
export const getPushNotificationAuthorizationStatus = (state: RootState) =>
  state.pushNotification.data.authorizationStatus;
export const getDataAtualizacaoRegistroMensageria = (state: RootState) =>
  state.pushNotification.data.dataAtualizacaoRegistroMensageria;
/**
 * Undefined as long as the configuration has no messaging part, no routes in it or no such route.
 */
export const getConfigInscricaoMensageria = (state: RootState) =>
  state.configurador.data.mensageria?.rotas?.inscreverMensageria;
