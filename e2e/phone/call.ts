import type { Services } from '../../services/index.ts';
import { cameraPermission, microphonePermission } from './fakes/camera.ts';
import { EventType, tray } from './fakes/localNotifications.ts';
import { allowNotifications } from './fakes/notifications.ts';
import { receiveVoipPush } from './fakes/systemCall.ts';
import { signIn } from './member.ts';
import type { Phone } from './phone.ts';
import { labelOf } from './views.ts';

const callUUID = '0b5c1a52-7301-4c11-9e0a-5d1f00000001';
const credentials = { apiKey: 'key', sessionId: 'session', token: 'token' };
const meeting = { ...credentials, idMeeting: 'meeting-7301', tipoMeeting: 1, appAberto: true };
const payload = { evento: 1, tipoMeeting: 1, meeting, responsavelAtendimento: { nome: 'Dra. Iolanda' } };

interface Call {
  idr?: number;
  payload: object;
}

const usual: Call = { idr: 7301, payload };

/** A member whose phone can ring: on Android that is a notification, which they allow in the phone's settings. */
export async function signInForCalls(phone: Phone) {
  await signIn(phone);
  if (phone.device.os === 'android') allowNotifications(phone.device, true);
}

/** Such a member, who has allowed camera and microphone before. */
export async function allowAndSignIn(phone: Phone) {
  for (const permission of [cameraPermission, microphonePermission]) permission(phone.device).status = 'granted';
  await signInForCalls(phone);
  await phone.wait(1000);
}

/** What a server sends about a call. Only iPhones get the `uuid`, and Android's notification has the `id`. */
interface CallPush extends Call {
  id: number;
  uuid?: unknown;
}

/** Such a push reaches the phone, whatever the member is looking at. */
export function pushCall({ application, device }: Phone, { id, uuid, ...message }: CallPush) {
  if (device.os === 'ios') {
    const { name, data } = receiveVoipPush(device, { uuid, ...message });
    return application.emit(name, data);
  }
  const data = { 'br.com.quorival.Data': JSON.stringify({ id, ...message }) };
  application.startTask('ReactNativeFirebaseMessagingHeadlessTask', { messageId: `m-${id}`, data });
}

/** A press on the body of Android's notification opens the ringing screen; its button answers at once. */
export function pressCall(phone: Phone, pressed: 'aceitar' | 'callscreen', { idr, payload }: Call = usual) {
  const notification = { id: '8', data: { ...payload, idRegistro: idr, ringsSince: phone.device.clock.now } };
  const detail = { notification, pressAction: { id: pressed } };
  phone.application.emit('app.notifee.notification-event', { type: EventType.press, detail });
}

/** What the member can press of a call's notification: its body or a button. */
export type Pressed = 'callscreen' | 'aceitar' | 'recusar';

/** What Android reports of such a press in the tray. */
export function toPress({ device }: Phone, id: Pressed, notificationId = 8) {
  const notification = tray(device).displayed.find((shown) => shown.id === String(notificationId));
  const { pressAction, actions = [] } = notification?.android ?? {};
  const pressed = [pressAction, ...actions.map((action) => action.pressAction)].find((action) => action?.id === id);
  const type = id === 'callscreen' ? EventType.press : EventType.actionPress;
  return { type, detail: { notification, pressAction: pressed } };
}

/** Accepts or refuses on the ringing screen. */
export async function swipe(phone: Phone, name: string) {
  const control = await phone.find(name, (view) => labelOf(view) === name);
  await phone.fire(control, 'onAccessibilityAction', { actionName: 'activate' });
}

/** A call rings, and the member accepts it. */
export async function answerCall(phone: Phone, pressed: 'aceitar' | 'callscreen' = 'callscreen', call = usual) {
  if (phone.device.os === 'ios') {
    pushCall(phone, { id: 8, uuid: callUUID, ...call });
    await phone.wait(100);
    return phone.application.emit('RNCallKeepPerformAnswerCallAction', { callUUID });
  }
  pressCall(phone, pressed, call);
  if (pressed === 'callscreen') await swipe(phone, 'Aceitar chamada');
}

/** From the question for camera and microphone to the video. */
export async function allowAndTalk(phone: Phone, services: Services) {
  await phone.tap('Permitir câmera e microfone');
  await phone.until('the waiting', () => services.received('meeting/atualizar')[0]);
  await services.press('professional', 'start');
  await phone.findNamed('OTRNPublisher');
}

export async function talk(phone: Phone, services: Services) {
  await answerCall(phone);
  await allowAndTalk(phone, services);
}
