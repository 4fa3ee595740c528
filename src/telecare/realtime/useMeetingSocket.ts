import { useEffect, useEffectEvent } from 'react';
import { type IdMeeting, isForeground } from '../../calls/meeting';
import { getBundleId } from '../../core/config/bundleInForce';
import { getInstaciaApp } from '../../core/config/environment';
import { getTokenUsuarioLogado } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import { appState } from '../../platform/appState';
import { network } from '../../platform/network';
import {
  type CallbackRealtime,
  type DadosRealtime,
  EnumEventosRealtime,
  type EventoRealtime,
  socketService,
} from './socketService';

interface Room {
  idMeeting: IdMeeting | undefined;
  isQueue?: boolean;
  enabled?: boolean;
}

/** Joins a meeting's room while the component is drawn. The handlers may change without a new connection. */
export function useMeetingSocket(
  { idMeeting, isQueue = false, enabled = true }: Room,
  handlers: Partial<Record<EventoRealtime, CallbackRealtime>>,
) {
  const token = useSelector(getTokenUsuarioLogado);
  const bundle = getBundleId();
  const handle = useEffectEvent((event: EventoRealtime, data: DadosRealtime) => handlers[event]?.(data));

  useEffect(() => {
    if (!enabled || !idMeeting || !token || !bundle) return;
    const open = () => {
      const service = socketService(token, bundle, getInstaciaApp(), idMeeting, isQueue);
      for (const event of Object.values(EnumEventosRealtime))
        service.onReceiveData(event, (data) => handle(event, data));
      service.setupSocket();
      return service;
    };
    let service = open();
    // The socket stops trying after ten seconds, but a phone may be offline for longer, as in a tunnel or a lift.
    const reopen = () => {
      if (!service.isLost()) return;
      service.disconnect();
      service = open();
    };
    const stops = [
      network.subscribe(({ isConnected }) => void (isConnected && reopen())),
      appState.subscribe((state) => void (isForeground(state) && reopen())),
    ];
    return () => {
      for (const stop of stops) stop();
      service.disconnect();
    };
  }, [enabled, idMeeting, isQueue, token, bundle]);
}
