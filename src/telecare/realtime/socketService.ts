import type { IdMeeting } from '../../calls/meeting';
import { informeAcessoSalaEspera } from '../../calls/signalling';
import { ENVIROMENT, enviromentConfig } from '../../core/config/environment';
import { openSocket, type Socket } from '../../platform/socket/openSocket';

export const EnumEventosRealtime = {
  ready: 'ready',
  joinRoom: 'join-room',
  clientJoined: 'client-joined',
  sendData: 'send-data',
  receiveData: 'receive-data',
  present: 'present',
  startMeeting: 'start-meeting',
  updatePositionPA: 'update-position-pa',
  cancelPA: 'cancel-pa',
  removePA: 'remove-pa',
  finishMeeting: 'finish-pa',
  leaveRoom: 'leave-room',
} as const;

export type EventoRealtime = (typeof EnumEventosRealtime)[keyof typeof EnumEventosRealtime];

export interface DadosRealtime {
  event?: string;
  /** The new place in the queue, counted from 1. */
  position?: number;
}

export type CallbackRealtime = (data: DadosRealtime) => void;

/** Tells the callbacks, like an event of the service, that a joined room has been lost. */
export const LOST = 'disconnect';

const RECONNECTION = { attempts: 10, delayMs: 1000 };

/** A connection to a meeting's waiting room, or to the room of its queue. Once closed, it can't be used again. */
export function socketService(token: string, bundle: string, instancia: number, idMeeting: IdMeeting, isQueue = false) {
  const room = `meeting/${idMeeting}${isQueue ? '/fila-espera' : ''}`;
  const callbacks: { event: string; callback: CallbackRealtime }[] = [];
  let socket: Socket | undefined;
  let realtimeConnected = false;

  function emitSendData(event: string, fields: object = {}) {
    if (realtimeConnected) socket?.emit(EnumEventosRealtime.sendData, { to: room, data: { event, ...fields } });
    return realtimeConnected;
  }

  function join() {
    socket?.emit(EnumEventosRealtime.joinRoom, { name: room });
    if (!isQueue) informeAcessoSalaEspera({ idMeeting });
    realtimeConnected = true;
    receive({ event: EnumEventosRealtime.ready });
  }

  function receive(data: DadosRealtime | undefined) {
    for (const { event, callback } of callbacks) if (event === data?.event) callback(data);
  }

  function lose() {
    if (!realtimeConnected) return;
    realtimeConnected = false;
    receive({ event: LOST });
  }

  function setupSocket() {
    const query = { authorization: token, clientType: 'beneficiario', bundle, instanciaAplicacao: instancia };
    socket = openSocket(enviromentConfig[ENVIROMENT].urlRealTime, { query, ...RECONNECTION });
    socket.on(EnumEventosRealtime.ready, join);
    socket.on(EnumEventosRealtime.clientJoined, () => emitSendData(EnumEventosRealtime.present));
    socket.on(EnumEventosRealtime.receiveData, receive);
    socket.on(LOST, lose);
  }

  const removeListenners = () => socket?.removeAllListeners();

  return {
    setupSocket,
    onReceiveData: (event: string, callback: CallbackRealtime) => void callbacks.push({ event, callback }),
    emitSendData,
    removeListenners,
    disconnect() {
      socket?.close();
      removeListenners();
    },
  };
}
