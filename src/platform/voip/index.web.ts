import { life } from '../browser/life';
import { ringSystemCall } from '../browser/systemCall';
import { listenToVoip, voipToken } from '../browser/voipChannel';
import type { Voip, VoipListeners, VoipPush } from './types';

export type { VoipPush } from './types';

const RINGING = 1;

let listeners: VoipListeners | undefined;
let stopChannel: (() => void) | undefined;

/** Simulates what the iPhone's native code does with each push. */
function ring({ uuid, payload }: VoipPush) {
  if (uuid && payload?.evento === RINGING)
    ringSystemCall(uuid, payload.responsavelAtendimento?.nome || 'Não identificado');
}

function tellEarlyPush() {
  const { voipPush } = life;
  if (!voipPush) return;
  life.voipPush = undefined;
  ring(voipPush);
  listeners?.onEarlyPushes([voipPush]);
}

export const voip: Voip = {
  subscribe: (given) => {
    listeners = given;
    tellEarlyPush();
    return () => {
      stopChannel?.();
      listeners = stopChannel = undefined;
    };
  },
  register: () => {
    listeners?.onToken(voipToken());
    stopChannel ??= listenToVoip((push) => {
      ring(push);
      listeners?.onPush(push);
    });
  },
  complete: () => {},
};
