import { EnumNotificationActions, type MeetingData, withoutAutorizacao } from '../calls/meeting';
import { isRinging } from '../calls/rings';
import { aceitarMeeting, incomingCall, openInCallRoot, recusarMeeting } from '../calls/signalling';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { findOferecida, openNews, renderizadorFuncionalidade } from '../core/functionalities/open';
import { isCallRootInFront, setCallRootInFront } from '../core/navigation/roots';
import { store } from '../core/store';
import {
  EnumAndroidActivity,
  type NotificationDetail,
  notifications,
  type PressAction,
} from '../platform/notifications';
import { type PushMessage, push } from '../platform/push';
import { formatMessage, type MensagemPush, toDados } from './message';
import { EnumStatusMensageria, updateStatusNotificacaoSaga } from './slice';
import { unlessUnsentIsKept } from './unsent';
import { whenOffered, whenWayIsClear } from './waitingPress';

/** Presses that were already handled. The one that starts the application may be reported several times. */
const handled = new Set<string>();

function isFirstTime(id: string | undefined): boolean {
  if (id === undefined) return true;
  if (handled.has(id)) return false;
  handled.add(id);
  return true;
}

export const isCall = (data: object | undefined): data is MeetingData =>
  Boolean(data && 'meeting' in data && data.meeting);

function markClicked(msgID: string | number | undefined) {
  if (!msgID && msgID !== 0) return;
  store.dispatch(updateStatusNotificacaoSaga({ status: EnumStatusMensageria.clicado, msgID }));
}

function answerCall(pressAction: PressAction, data: MeetingData) {
  const opensCallRoot = pressAction.launchActivity === EnumAndroidActivity.incomingCall;
  if (pressAction.id === EnumNotificationActions.recusar) return recusarMeeting(data);
  if (!isRinging(data)) return;
  switch (pressAction.id) {
    case EnumNotificationActions.aceitar:
      if (opensCallRoot) openInCallRoot('CallScreen', data);
      // The call's ringing screen is in front, but the press brings the main activity forward.
      else if (isCallRootInFront()) setCallRootInFront(false);
      return aceitarMeeting(data, !opensCallRoot);
    case EnumNotificationActions.callscreen:
      return void (opensCallRoot ? openInCallRoot('IncomingCallScreen', data) : incomingCall(data));
  }
}

const openTarget = (idf: string | number, dados: Pick<MensagemPush, 'id' | 'idr'>) =>
  whenOffered(idf, () => unlessUnsentIsKept({ idf, idr: dados.idr }, () => openNews(idf, dados)));

function openNotification(data: object) {
  const dados = toDados(data);
  markClicked(dados.id);
  if (dados.idf) return openTarget(dados.idf, dados);
  // Without an inbox there is nothing more to see, and so nothing to leave a form for.
  if (!findOferecida(EnumFuncionalidade.InBox)) return;
  unlessUnsentIsKept(dados, () => renderizadorFuncionalidade(EnumFuncionalidade.InBox));
}

/** A press on a notification that the application has shown. */
export function onPressNotification({ pressAction, notification }: NotificationDetail) {
  const data = notification?.data;
  if (!data) return;
  // Only our own notifications have actions.
  if (pressAction && isCall(data)) return answerCall(pressAction, withoutAutorizacao(data));
  if (isFirstTime(notification.id)) whenWayIsClear(() => openNotification(data));
}

/** A press on a message that the system has shown by itself. If it names no functionality, the present screen stays. */
export async function handlerOpenedNotification(message: PushMessage): Promise<void> {
  const { id, idf, idr } = formatMessage(message);
  if (!isFirstTime(message.messageId)) return;
  whenWayIsClear(() => {
    markClicked(id);
    if (idf) openTarget(idf, { idr });
  });
}

/** Opens the notification that started the application. Later calls do nothing. */
export async function handlerInitialNotification(): Promise<void> {
  const [message, detail] = await Promise.all([push.initial(), notifications.initial()]);
  if (message) return message.messageId ? handlerOpenedNotification(message) : undefined;
  const { id, pressAction } = detail?.notification ?? {};
  // The call root handles its own notification.
  if (!detail || !id || pressAction?.launchActivity === EnumAndroidActivity.incomingCall) return;
  onPressNotification(detail);
  // A call's notification goes with its ring, and refuses the call if nobody answers.
  if (!isCall(detail.notification?.data)) await notifications.remove(id);
}
