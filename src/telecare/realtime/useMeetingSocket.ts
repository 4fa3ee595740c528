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

/** Stays in a meeting's room while its component is drawn. The newest handlers hear; new ones open no new socket. */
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
    // The socket gives up after ten seconds; a tunnel, a lift or a phone that sleeps takes longer.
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
