import { CommonActions } from '@react-navigation/native';
import { ENVIROMENT, enviromentConfig } from '../core/config/environment';
import { BaseApi } from '../core/http';
import { rememberSession } from '../core/member/rememberSession';
import { getCallRoot } from '../core/navigation/roots';
import { dispatch, getRootState, navigate, untilNavigationIsReady } from '../core/navigation/service';
import { storeLiveCall } from './liveCalls';
import { EnumEventosMeeting, type IdMeeting, type MeetingData } from './meeting';
import { endRing } from './rings';
import type { CallRoutes } from './routes';

// Tells the meeting service what the member does. No report throws, and a failed one changes nothing.

type Caminho = '/responderLigacao' | '/atualizar';

let reports: Promise<unknown> = Promise.resolve();

/** Resolves once every report up to now has been tried. A process without screens ends with its handler. */
export const untilReported = () => reports;

export function informarMeeting(path: Caminho, body: { evento: number; idMeeting?: IdMeeting }) {
  const report = new BaseApi().doRequestMeeting(enviromentConfig[ENVIROMENT].urlMeeting + path, body);
  const earlier = reports;
  reports = report.then(() => earlier);
  return report;
}

const responder = (evento: number, { meeting }: MeetingData) =>
  informarMeeting('/responderLigacao', { evento, idMeeting: meeting?.idMeeting });

const atualizar = (evento: number, idMeeting?: IdMeeting) => informarMeeting('/atualizar', { evento, idMeeting });

/** In the main root the call stack is one of the routes; in the root of an incoming call it is the root itself. */
export async function openCall(screen: keyof CallRoutes, params: MeetingData) {
  const isSameSession = rememberSession();
  // At the start, and while a link asks its question, there are no screens.
  if (!getRootState()) await untilNavigationIsReady();
  const routeNames = getRootState()?.routeNames ?? [];
  if (!isSameSession()) return;
  // Without `pop`: where a survey lies over the waiting room, a return to that room would close the survey.
  if (routeNames.includes('TelecareStack')) dispatch(CommonActions.navigate('TelecareStack', { screen, params }));
  else if (routeNames.includes(screen)) navigate(screen, params);
}

export const incomingCall = (data: MeetingData) => void openCall('IncomingCallScreen', data);

/** The member accepts the call, on whichever screen or notification. */
export function aceitarMeeting(data: MeetingData, navegar = true) {
  void responder(EnumEventosMeeting.atendida, data);
  // Before `endRing`, which closes the ringing screen if no other has taken its place.
  if (navegar) void openCall('CallScreen', data);
  storeLiveCall(data);
  endRing(data);
}

/**
 * A new root of incoming calls opens the right screen by itself. But Android may bring back the root of an earlier
 * call, which still shows that call's last screen.
 */
export const openInCallRoot = (screen: keyof CallRoutes, params: MeetingData) =>
  getCallRoot()?.dispatch(CommonActions.navigate(screen, params));

export function recusarMeetingCallKeep(data: MeetingData) {
  endRing(data);
  return responder(EnumEventosMeeting.recusada, data);
}

export const recusarMeeting = (data: MeetingData) => void recusarMeetingCallKeep(data);

export const encerrarMeeting = ({ meeting }: MeetingData) =>
  atualizar(EnumEventosMeeting.pacienteEncerrou, meeting?.idMeeting);

export const informeAcessoSalaEspera = ({ idMeeting }: { idMeeting?: IdMeeting }) =>
  void atualizar(EnumEventosMeeting.salaEspera, idMeeting);

export const informarBeneficiarioSemPermissao = (idMeeting?: IdMeeting) =>
  atualizar(EnumEventosMeeting.pacienteSemPermissoes, idMeeting);

export const informarTeleconsultaNaoAutorizada = (idMeeting?: IdMeeting) =>
  atualizar(EnumEventosMeeting.teleconsultaNaoAutorizada, idMeeting);

export const informarTeleconsultaEncerrada = (idMeeting?: IdMeeting) =>
  atualizar(EnumEventosMeeting.videoChamadaEncerrada, idMeeting);
