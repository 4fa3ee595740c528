import { useEffect, useEffectEvent } from 'react';
import type { IdMeeting } from '../../calls/meeting';
import { informeAcessoSalaEspera } from '../../calls/signalling';
import { getBundleId } from '../../core/config/bundleInForce';
import { getInstaciaApp } from '../../core/config/environment';
import { validateInternetConnection } from '../../core/http';
import { getTokenUsuarioLogado } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import {
  type CallbackRealtime,
  type DadosRealtime,
  EnumEventosRealtime,
  type EventoRealtime,
  LOST,
  socketService,
} from './socketService';

/** By then a socket that couldn't connect has used up its attempts. */
const PATIENCE_MS = 12_000;
const LONGEST_PAUSE_MS = 60_000;

interface Room {
  idMeeting: IdMeeting | undefined;
  isQueue?: boolean;
  enabled?: boolean;
}

/**
 * Joins a meeting's room while the component is drawn. The handlers may change without a new connection. What happened
 * before the room was joined was heard by nobody, so whoever waits for something has to ask for it at each "ready".
 *
 * Some networks let no socket through. So while the room can't be joined, `askInstead` is called at growing intervals. The
 * first of these questions also reports that the member waits, as joining does.
 */
export function useMeetingSocket(
  { idMeeting, isQueue = false, enabled = true }: Room,
  handlers: Partial<Record<EventoRealtime, CallbackRealtime>>,
  askInstead?: () => void,
) {
  const token = useSelector(getTokenUsuarioLogado);
  const bundle = getBundleId();
  const handle = useEffectEvent((event: EventoRealtime, data: DadosRealtime) => handlers[event]?.(data));
  const ask = useEffectEvent((isFirst: boolean) => {
    if (!askInstead || !validateInternetConnection()) return false;
    if (isFirst && !isQueue) informeAcessoSalaEspera({ idMeeting });
    askInstead();
    return true;
  });

  useEffect(() => {
    if (!enabled || !idMeeting || !token || !bundle) return;
    let timer: ReturnType<typeof setInterval> | undefined;

    const open = () => {
      const service = socketService(token, bundle, getInstaciaApp(), idMeeting, isQueue);
      for (const event of Object.values(EnumEventosRealtime))
        service.onReceiveData(event, (data) => handle(event, data));
      service.onReceiveData(EnumEventosRealtime.ready, () => clearInterval(timer));
      service.onReceiveData(LOST, watch);
      service.setupSocket();
      return service;
    };

    /** Until the room is joined, replaces each socket that has given up, and asks instead after ever longer pauses. */
    function watch() {
      let pause = PATIENCE_MS;
      let left = pause;
      clearInterval(timer);
      timer = setInterval(() => {
        service.disconnect();
        service = open();
        left -= PATIENCE_MS;
        if (left > 0 || !ask(pause === PATIENCE_MS)) return;
        pause = Math.min(2 * pause, LONGEST_PAUSE_MS);
        left = pause;
      }, PATIENCE_MS);
    }

    let service = open();
    watch();
    return () => {
      // In this order, because a room that is left counts as lost.
      service.disconnect();
      clearInterval(timer);
    };
  }, [enabled, idMeeting, isQueue, token, bundle]);
}
