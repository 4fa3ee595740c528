import { EnumFuncionalidade } from '../core/functionalities/ids';
import { selectConfigFuncionalidade } from '../core/functionalityConfig/slice';
import { compareDateASC } from '../core/helpers/dates';
import { keepEqual } from '../core/helpers/keepEqual';
import type { RootState } from '../core/store';
import type { ResponseApi } from '../core/types';

export const EnumStatusMensageria = { lido: 1, naoLido: 2, clicado: 3, respondido: 4 } as const;
type StatusMensageria = (typeof EnumStatusMensageria)[keyof typeof EnumStatusMensageria];

export const isNewMessage = (status?: StatusMensageria) => status === EnumStatusMensageria.naoLido;

/** A message of the inbox, kept as the server sends it; only its status changes. */
export interface MensagemInbox {
  id_msg_envio: number | string;
  data_hora_enviada?: string;
  statusInbox?: StatusMensageria;
  /** The functionality that the message opens, if any. */
  id_funcionalidade?: number | string | null;
  id_registro?: number | string;
  /** Empty for a message that only this member has got. */
  id_campanha?: number | string | null;
  texto?: string;
  [campo: string]: unknown;
}

interface Recebidas {
  data_hora_enviada: string | null;
  lista: MensagemInbox[];
}

/** The member's messages, and how many of them are new. */
interface CacheNotificacaoState {
  /** `data_hora_enviada` is the time of the last fetch that brought messages, by the phone's clock. */
  data: Recebidas;
  countNewNotifications: number;
  error: false | Partial<ResponseApi>;
  loadingInicial: boolean;
  loadingAtualizacao: boolean;
}

/** The most messages that are kept. */
export const MAX_MENSAGES_INBOX = 200;

const initialState: CacheNotificacaoState = {
  data: { data_hora_enviada: null, lista: [] },
  countNewNotifications: 0,
  error: false,
  loadingInicial: true,
  loadingAtualizacao: false,
};

export interface PedidoInbox {
  headers?: Record<string, string>;
  payload?: object;
  loading?: boolean;
}

export const cacheNotificacaoSaga = (payload: PedidoInbox = {}) => ({ type: 'INBOX:CACHE_SAGA', payload }) as const;
export const updateCacheNotificacaoSaga = (payload: PedidoInbox = {}) =>
  ({ type: 'INBOX:UPDATE_CACHE_SAGA', payload: { ...payload, loading: true } }) as const;
export const cacheNotificacaoLoading = (payload: boolean) => ({ type: 'INBOX:LOADING', payload }) as const;
export const cacheNotificacaoSuccess = (payload: Recebidas) => ({ type: 'INBOX:CACHE_SUCCESS', payload }) as const;
export const cacheNotificacaoError = (payload: Partial<ResponseApi>) =>
  ({ type: 'INBOX:CACHE_ERROR', payload }) as const;
export const clearCacheNotificacao = () => ({ type: 'INBOX:CLEAR_CACHE' }) as const;
export const updateStatusNotificacaoSaga = ({ status, msgID }: { status: StatusMensageria; msgID?: number | string }) =>
  ({ type: 'INBOX:UPDATE_STATUS_NOTIFICACAO_SAGA', payload: { status, msgID } }) as const;
export const updateStatusNotificacaoSuccess = (payload: { status: StatusMensageria; lista: (number | string)[] }) =>
  ({ type: 'INBOX:UPDATE_STATUS_NOTIFICACAO_SUCCESS', payload }) as const;
export const addNewNotificationBadge = (payload: number) =>
  ({ type: 'INBOX:ADD_NEW_NOTIFICATION_BADGE', payload }) as const;
const incrementNotificationBadge = () => ({ type: 'INBOX:INC_NOTIFICATION_BADGE' }) as const;
const decrementNotificationBadge = () => ({ type: 'INBOX:DEC_NOTIFICATION_BADGE' }) as const;
export const clearNotificationBadge = () => ({ type: 'INBOX:CLEAR_NOTIFICATION_BADGE' }) as const;

type InboxAction = ReturnType<
  | typeof cacheNotificacaoLoading
  | typeof cacheNotificacaoSuccess
  | typeof cacheNotificacaoError
  | typeof clearCacheNotificacao
  | typeof updateStatusNotificacaoSuccess
  | typeof addNewNotificationBadge
  | typeof incrementNotificationBadge
  | typeof decrementNotificationBadge
  | typeof clearNotificationBadge
>;

/** The messages that the list doesn't have. Those that a full list has dropped aren't new when they come again. */
export function findNew(kept: MensagemInbox[], received: MensagemInbox[]): MensagemInbox[] {
  const known = new Set(kept.map(({ id_msg_envio }) => id_msg_envio));
  const oldest = kept[MAX_MENSAGES_INBOX - 1]?.data_hora_enviada ?? '';
  const wasDropped = ({ data_hora_enviada = '' }: MensagemInbox) => compareDateASC(data_hora_enviada, oldest) <= 0;
  return received.filter((mensagem) => !known.has(mensagem.id_msg_envio) && !wasDropped(mensagem));
}

/** Puts new messages at the top. Known ones stay unchanged. */
function merge(kept: MensagemInbox[], received: unknown): MensagemInbox[] {
  const incoming: MensagemInbox[] = Array.isArray(received) ? received : [];
  return [...findNew(kept, incoming), ...kept].slice(0, MAX_MENSAGES_INBOX);
}

/** Ids are strings in notifications, but may be numbers in the inbox. */
function withStatus(kept: MensagemInbox[], ids: (number | string)[], statusInbox: StatusMensageria): MensagemInbox[] {
  const changed = new Set(ids.map((id) => kept.findIndex(({ id_msg_envio }) => String(id_msg_envio) === String(id))));
  return kept.map((mensagem, index) => (changed.has(index) ? { ...mensagem, statusInbox } : mensagem));
}

const counted = (state: CacheNotificacaoState, more: number): CacheNotificacaoState => ({
  ...state,
  countNewNotifications: state.countNewNotifications + more,
});

export function cacheNotificacaoReducer(state = initialState, action: InboxAction): CacheNotificacaoState {
  switch (action.type) {
    case 'INBOX:LOADING':
      return { ...state, loadingAtualizacao: action.payload };
    case 'INBOX:CACHE_SUCCESS': {
      const { data_hora_enviada, lista } = action.payload;
      const data = { data_hora_enviada, lista: merge(state.data.lista, lista) };
      return { ...state, data, error: false, loadingInicial: false, loadingAtualizacao: false };
    }
    case 'INBOX:CACHE_ERROR':
      return keepEqual(state, {
        ...state,
        error: action.payload,
        loadingInicial: false,
        loadingAtualizacao: false,
      });
    case 'INBOX:CLEAR_CACHE':
      return initialState;
    case 'INBOX:UPDATE_STATUS_NOTIFICACAO_SUCCESS': {
      const { status, lista } = action.payload;
      return { ...state, data: { ...state.data, lista: withStatus(state.data.lista, lista, status) } };
    }
    case 'INBOX:ADD_NEW_NOTIFICATION_BADGE':
      return counted(state, action.payload);
    case 'INBOX:INC_NOTIFICATION_BADGE':
      return counted(state, 1);
    case 'INBOX:DEC_NOTIFICATION_BADGE':
      return counted(state, -1);
    case 'INBOX:CLEAR_NOTIFICATION_BADGE':
      // The same object if nothing changes, which avoids writing the whole inbox to the storage.
      return state.countNewNotifications === 0 ? state : { ...state, countNewNotifications: 0 };
    default:
      return state;
  }
}

export const getCacheListaNotificacao = (state: RootState) => state.cacheNotificacao.data.lista;
export const getNotificationBadge = (state: RootState) => state.cacheNotificacao.countNewNotifications;
/** Null without messages: an earlier version also kept the time of an empty answer, which may have been a mistake. */
export const getDataUltimaAtualizacaoCacheNotificacoes = ({ cacheNotificacao: { data } }: RootState) =>
  data.lista.length > 0 ? data.data_hora_enviada : null;
export const getCacheLoadingInicialNotificacao = (state: RootState) => state.cacheNotificacao.loadingInicial;
export const getCacheLoadingAtualizacaoNotificacao = (state: RootState) => state.cacheNotificacao.loadingAtualizacao;
export const getCacheErrorNotificacao = (state: RootState) => state.cacheNotificacao.error;

const getSliceInBox = selectConfigFuncionalidade(EnumFuncionalidade.InBox);
export const getConfigInBox = (state: RootState) => getSliceInBox(state)?.data;
export const getLoadingConfigInBox = (state: RootState) => getSliceInBox(state)?.loading;
export const getErrorConfigInBox = (state: RootState) => getSliceInBox(state)?.error;
export const getRotaAtualizaStatus = (state: RootState) => getConfigInBox(state)?.rotas?.pushLido;
