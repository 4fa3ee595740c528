import { useEffect } from 'react';
import { EnumEventosMeeting, eventOf } from '../../calls/meeting';
import { hasValidUser } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import { inscreverMensageria } from '../../notifications';
import { callWay } from '../../platform/callWay';
import { type VoipPush, voip } from '../../platform/voip';
import { IncomingCall } from '../systemCall/IncomingCall';

const followed: unknown[] = [EnumEventosMeeting.ligando, EnumEventosMeeting.atendenteInterrompeuLigacao];

function follow(push: VoipPush | undefined) {
  const evento = eventOf(push?.payload);
  if (evento === EnumEventosMeeting.ligando) IncomingCall.configure(push);
  if (evento === EnumEventosMeeting.atendenteInterrompeuLigacao) IncomingCall.endCallByPrestador(push);
}

export function useVoipNotification() {
  const hasUser = useSelector(hasValidUser);

  useEffect(() => {
    if (!hasUser || callWay() !== 'ios') return;
    const stop = voip.subscribe({
      // Sent without the usual pause since the last registration. That is only for Android, but a browser that
      // simulates an iPhone would keep it too.
      onToken: (tokenVoip) => void inscreverMensageria({ tokenVoip, skipUpdateDate: true }),
      onPush: (push) => {
        follow(push);
        if (push.uuid) voip.complete(push.uuid);
      },
      // Several calls may have rung before the application's script ran. Only the last one can still be answered.
      onEarlyPushes: (pushes) => follow(pushes.findLast(({ payload }) => followed.includes(eventOf(payload)))),
    });
    voip.register();
    return stop;
  }, [hasUser]);
}
