/*
 * Plays the operator in a teleconsultation: it rings the patient, starts and ends meetings, moves
 * people along the urgent-care queue, and can do part of this unattended. Manual actions are the
 * returned functions, while the automatic ones hang on two callbacks assigned here,
 * `realtime.onJoined` and `video.onMemberJoined`, which consult the current mode. Delayed steps
 * share one map of timers keyed by room name, so a queue and its waiting room can both have a step
 * pending. Status and position are stored before the rooms are told of them.
 */
import type { Member } from '../../../data/members.ts';
import type { Shared } from '../../../server/feature.ts';
import { Refusal } from '../../../server/route.ts';
import { pushCall } from '../../notifications/push.ts';
import { kinds, type Meeting, statuses } from '../meetings.ts';
import { queueRoom, type RealtimeService, waitingRoom } from '../realtime.ts';
import type { VideoService } from '../video.ts';

export const modes = {
  answers: 'entra no vídeo com o paciente, e chama quem só então permitiu a câmera',
  leads: 'também inicia as salas de espera e faz a fila andar',
  absent: 'não aparece',
};

const START_MS = 1500;
const QUEUE_STEP_MS = 4000;
const events = { ring: 1, withdraw: 10 };
const functionalities = { appointments: 53, programme: 61 };

/**
 * The operator's side of the meetings, used by the professional's page, the control page and the automatic
 * professional.
 */
export function makeProfessional(
  { meetings, urgentCare, devices }: Shared,
  realtime: RealtimeService,
  video: VideoService,
) {
  const timers = new Map<string, NodeJS.Timeout>();
  /**
   * Meetings that the patient has entered without a camera. If they allow the camera later, they only return to the
   * waiting room.
   */
  const withoutCamera = new Set<string>();
  let mode = 'answers';

  // Scheduling a key again restarts its wait, so a client that rejoins a room within the delay
  // causes one step, not two. `unref` keeps a pending step from holding the process open.
  function later(key: string, delay: number, step: () => void) {
    clearTimeout(timers.get(key));
    timers.set(key, setTimeout(step, delay).unref());
  }

  // Ringing and withdrawing use the same notification id, which depends on the meeting alone.
  // Without a `caller` the payload names nobody.
  function call(member: Member, meeting: Meeting, event: keyof typeof events, caller?: Meeting['profissional']) {
    const { idMeeting, tipoMeeting, ocorrencia, configuracao, identificadorExterno: idr } = meeting;
    const idf = tipoMeeting === kinds.programme ? functionalities.programme : functionalities.appointments;
    const payload = {
      evento: events[event],
      meeting: { idMeeting, ...video.admit(idMeeting, 'beneficiario') },
      tipoMeeting,
      ocorrencia,
      configuracao,
      responsavelAtendimento: caller,
    };
    return pushCall(devices, member.payload.usuarioLogado.login, { id: `chamada-${idMeeting}`, idf, idr, payload });
  }

  function start(idMeeting: string) {
    meetings.setStatus(idMeeting, statuses.inProgress);
    realtime.send(waitingRoom(idMeeting), 'start-meeting');
  }

  function entryOf(member: Member) {
    const entry = urgentCare.of(member);
    if (!entry) throw new Refusal(409, 'Esta pessoa não está na fila.');
    return entry;
  }

  // Writes into the stored entry, which the queue's history shares, so both show the new position.
  // The range is not checked here; the callers pass 1 or more.
  function move(member: Member, position: number) {
    const entry = entryOf(member);
    entry.posicaoFila = position;
    realtime.send(queueRoom(entry.meeting.idMeeting), 'update-position-pa', { position });
  }

  /** Ends a meeting, and with it its place in the queue, or its appointment if the two have met. */
  function end(member: Member, idMeeting: string, status: number, event = 'finish-pa') {
    // Deleting the id from `held` as it is tested means that a second `end` does not conclude the
    // appointment again.
    if (video.held.delete(idMeeting)) meetings.find(member, idMeeting).conclude?.();
    meetings.setStatus(idMeeting, status);
    // Booked consultations stop here, and so does an urgent meeting whose place was already given
    // up.
    if (urgentCare.of(member)?.meeting.idMeeting !== idMeeting) return;
    urgentCare.leave(member);
    realtime.send(queueRoom(idMeeting), event);
    // The news of the queue come in any order.
    realtime.send(queueRoom(idMeeting), 'update-position-pa', { position: 1 });
  }

  function hangUp(idMeeting: string) {
    video.signalAsProfessional(idMeeting, 'endCall');
    video.remove(idMeeting, 'operadora');
    end(meetings.memberOf(idMeeting), idMeeting, statuses.endedByOperator);
  }

  // Reads the position afresh at each step, so a manual move in between counts. From position 4
  // the member reaches 1 after three steps, about 12 seconds; the chain then stops, as it does
  // when they leave the queue.
  function leadQueue(member: Member, idMeeting: string) {
    later(queueRoom(idMeeting), QUEUE_STEP_MS, () => {
      const position = urgentCare.of(member)?.posicaoFila ?? 0;
      if (position <= 1) return;
      move(member, position - 1);
      leadQueue(member, idMeeting);
    });
  }

  // Pending steps are dropped so that nothing scheduled under the former mode fires under the new
  // one. Choosing the same mode again clears them too.
  function setMode(chosen: string) {
    mode = chosen;
    for (const timer of timers.values()) clearTimeout(timer);
    timers.clear();
    withoutCamera.clear();
  }

  realtime.onJoined = ({ member, idMeeting, isQueue }) => {
    if (isQueue && mode === 'leads') leadQueue(member, idMeeting);
    // Under 'answers', joining the waiting room starts the meeting only if the patient was
    // reported without a camera; otherwise the start is left to someone else.
    const starts = mode === 'leads' || (mode === 'answers' && withoutCamera.has(idMeeting));
    if (!isQueue && starts) later(waitingRoom(idMeeting), START_MS, () => start(idMeeting));
  };
  video.onMemberJoined = (idMeeting) => {
    // Once the patient is in the video the mark is spent, and a later return to the waiting room
    // does not start the meeting under 'answers'.
    withoutCamera.delete(idMeeting);
    if (mode !== 'absent') video.seatAutomatic(idMeeting);
  };

  return { call, start, hangUp, entryOf, move, end, setMode, awaitCamera: (id: string) => void withoutCamera.add(id) };
}

export type Professional = ReturnType<typeof makeProfessional>;
