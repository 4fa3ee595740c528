import { reportCrash } from '../../core/crash';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { openNews } from '../../core/functionalities/open';
import { setConfigFuncionalidade, setConfigFuncionalidadeLoading } from '../../core/functionalityConfig/slice';
import { hasValidUser } from '../../core/member/slice';
import { store } from '../../core/store';
import { notifications } from '../../platform/notifications';
import {
  cacheNotificacaoSaga,
  clearNotificationBadge,
  EnumStatusMensageria,
  getCacheLoadingInicialNotificacao,
  getErrorConfigInBox,
  getLoadingConfigInBox,
  type MensagemInbox,
  updateCacheNotificacaoSaga,
  updateStatusNotificacaoSaga,
} from '../slice';
import { unlessUnsentIsKept } from '../unsent';
import { whenOffered } from '../waitingPress';

const { InBox, Login, PrimeiroAcesso, BoasVindas, RecuperarSenha } = EnumFuncionalidade;
const { lido, naoLido, clicado } = EnumStatusMensageria;

/** Messages that lead to these screens open nothing for a logged-in member. */
const funcionalidadesAcesso: string[] = [Login, PrimeiroAcesso, BoasVindas, RecuperarSenha];

/**
 * Loads the configuration again if it has failed. Without it no message can be fetched; the screen does so when it
 * arrives.
 */
function repeatFailedConfig() {
  const state = store.getState();
  if (!getErrorConfigInBox(state) || getLoadingConfigInBox(state)) return;
  store.dispatch(setConfigFuncionalidadeLoading(InBox, true));
  store.dispatch(setConfigFuncionalidade(InBox));
}

export const fetchMessages = () => void store.dispatch(cacheNotificacaoSaga({ headers: {}, payload: {} }));

export function retry() {
  repeatFailedConfig();
  fetchMessages();
}

export function refresh() {
  repeatFailedConfig();
  // The first fetch starts when the configuration arrives.
  if (getCacheLoadingInicialNotificacao(store.getState())) return;
  store.dispatch(updateCacheNotificacaoSaga({ headers: {}, payload: {} }));
}

export function clearBadges() {
  notifications.setBadgeCount(0).catch(reportCrash);
  store.dispatch(clearNotificationBadge());
}

export const reportAllRead = () => void store.dispatch(updateStatusNotificacaoSaga({ status: lido }));

export function openMessage(mensagem: MensagemInbox) {
  const { statusInbox, id_msg_envio } = mensagem;
  if (statusInbox === naoLido || statusInbox === lido) {
    store.dispatch(updateStatusNotificacaoSaga({ status: clicado, msgID: id_msg_envio }));
  }
  const id = String(mensagem.id_funcionalidade);
  if (hasValidUser(store.getState()) && funcionalidadesAcesso.includes(id)) return;
  const open = () => openNews(id, mensagem);
  whenOffered(id, () => unlessUnsentIsKept({ idf: id, idr: mensagem.id_registro }, open));
}
