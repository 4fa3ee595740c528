import assert from 'node:assert/strict';
import { allowAndSignIn, pushCall, toPress } from '../call.ts';
import { keychain } from '../fakes/keychain.ts';
import { tray } from '../fakes/localNotifications.ts';
import { earlyEvents, receiveVoipPush, systemCalls } from '../fakes/systemCall.ts';
import { videoCall } from '../fakes/videoCall.ts';
import type { Steps } from '../journey.ts';
import type { Phone } from '../phone.ts';

/** A call of an appointment, whose server writes numbers as texts and texts as numbers. */
const toCall = (idr: number, evento = '1', uuid?: unknown) => ({
  id: idr,
  uuid,
  idr,
  payload: {
    evento,
    tipoMeeting: 1,
    meeting: { idMeeting: `meeting-${idr}`, apiKey: 47301234, sessionId: `session-${idr}`, token: 'token' },
    responsavelAtendimento: { nome: 'Dra. Iolanda', descricao: 52101 },
  },
});

/** What rings, in the tray or on the system's screen, the latest at the end. */
const ringing = ({ device }: Phone) => [
  ...tray(device)
    .displayed.map(({ id }) => id)
    .reverse(),
  ...systemCalls(device),
];

const toAnswer = (accepts: boolean, callUUID: string) => ({
  name: `RNCallKeepPerform${accepts ? 'Answer' : 'End'}CallAction`,
  data: { callUUID },
});

/** Accepts or refuses a call outside the application. */
async function answer(phone: Phone, accepts: boolean, ring: string) {
  const { application, device } = phone;
  if (device.os === 'ios') {
    const { name, data } = toAnswer(accepts, ring);
    if (!accepts) systemCalls(device).delete(ring);
    application.emit(name, data);
  } else {
    const press = toPress(phone, accepts ? 'aceitar' : 'recusar', Number(ring));
    application.emit('app.notifee.notification-event', press);
  }
  await phone.wait(1000);
}

const isOnVideo = (phone: Phone, idr: number) =>
  phone.until('the video', () => videoCall(phone.device).sessionId === `session-${idr}`);

export const steps: Steps = {
  'a call rings, opens and ends, whatever types its server gives to ids, events and keys': async (phone, services) => {
    await allowAndSignIn(phone);
    for (const uuid of [undefined, null, 7301, '7301']) {
      for (const [evento, rings] of [
        ['1', 1],
        ['10', 0],
      ] as const) {
        pushCall(phone, toCall(7301, evento, uuid));
        await phone.wait(1000);
        assert.deepEqual([uuid, evento, ringing(phone).length], [uuid, evento, rings]);
      }
    }

    for (const idr of [7301, 7302]) {
      pushCall(phone, toCall(idr));
      await phone.wait(1000);
    }
    const [first, second] = ringing(phone);
    await answer(phone, false, first);
    const refused = services.received('meeting/responderLigacao').map(({ body }) => Object(body).idMeeting);
    assert.deepEqual([refused, ringing(phone)], [['meeting-7301'], [second]]);
    await answer(phone, true, second);
    await isOnVideo(phone, 7302);

    const video = videoCall(phone.device);
    video.professionalJoins();
    // What the server itself sends into the session comes from no connection, which the patched library calls "" on Android.
    const sender = phone.device.os === 'android' ? { connectionId: '' } : {};
    video.emit('SignalReceived', { ...sender, type: 'recording', data: null });
    await phone.wait(1000);
    await isOnVideo(phone, 7302);
    video.emit('SignalReceived', { ...sender, type: 'endCall', data: null });
    await phone.see('Consulta finalizada');
  },
};

export const iosSteps: Steps = {
  'a call whose push has no id opens if it is accepted before the application has started': async (phone) => {
    await allowAndSignIn(phone);
    const { pushes, calls } = earlyEvents(phone.device);
    for (const idr of [7301, 7302]) {
      const push = receiveVoipPush(phone.device, toCall(idr));
      pushes.push(push);
      calls.push(toAnswer(idr === 7302, push.data.uuid.toLowerCase()));
    }
    // iOS lets the member answer without unlocking the phone.
    keychain(phone.device).isLocked = true;
    await phone.start();
    await isOnVideo(phone, 7302);
  },
};
