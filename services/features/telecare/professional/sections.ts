/*
 * Builds the sections through which a person steers telecare by hand: ringing a member, acting as
 * the professional, choosing the automatic mode, working the queue and disturbing the real-time
 * service. Press handlers turn the field texts into calls on the professional, the video service,
 * the queue or the real-time service. Small local makers hold the lookups that similar buttons
 * share, so those buttons differ in a label and an action or event. The lists are computed from
 * live state whenever `show` runs, and `reset` undoes what a section has changed where it has one.
 */
import { findMember } from '../../../data/members.ts';
import type { Shared } from '../../../server/feature.ts';
import { Refusal } from '../../../server/route.ts';
import { section } from '../../../server/sections.ts';
import { memberChoices } from '../../notifications/push.ts';
import { type Meeting, statuses } from '../meetings.ts';
import type { RealtimeService } from '../realtime.ts';
import type { VideoService } from '../video.ts';
import { modes, type Professional } from './professional.ts';

/**
 * The initial value is the meeting id that `sample` builds for `sampleIds.usual`, whose patient is
 * marina.
 */
const idMeeting = { label: 'Meeting', initial: 'meeting-7301' };

const member = { label: 'Quem', choices: memberChoices };

export function callSection({ meetings }: Shared, professional: Professional) {
  // `callerOf` decides whether the call names the professional. The anonymous button leaves it
  // out, so `call` gets no caller, though the event is still a ring.
  const button = (label: string, event: 'ring' | 'withdraw', callerOf?: (meeting: Meeting) => object) => ({
    label,
    press: (values: { member: string; idMeeting: string }) => {
      const called = findMember(values.member);
      const meeting = meetings.find(called, values.idMeeting);
      return professional.call(called, meeting, event, callerOf?.(meeting));
    },
  });
  return section({
    name: 'call',
    title: 'Chamada de teleconsulta',
    fields: { member, idMeeting },
    buttons: {
      ring: button('Ligar', 'ring', ({ profissional }) => profissional),
      withdraw: button('Parar de ligar', 'withdraw', ({ profissional }) => profissional),
      anonymous: button('Ligar sem dizer quem', 'ring'),
    },
  });
}

/**
 * "Pôr o automático no vídeo" works even in the mode 'absent', since it does not go through
 * `onMemberJoined`. "Cancelar a consulta" changes just the status, while "Encerrar" also signals
 * the end of the call, removes the operator's seat and gives up the place in the queue.
 */
export function professionalSection({ meetings }: Shared, professional: Professional, video: VideoService) {
  const button = (label: string, act: (id: string) => void) => ({
    label,
    press: (values: { idMeeting: string }) => {
      // The result is not needed; a lookup that fails here stops the press before `act` runs.
      meetings.memberOf(values.idMeeting);
      act(values.idMeeting);
    },
  });
  return section({
    name: 'professional',
    title: 'Profissional (com câmera: abra /profissional em outra janela)',
    fields: { idMeeting },
    buttons: {
      start: button('Iniciar a consulta', professional.start),
      join: button('Pôr o automático no vídeo', (id) => video.seatAutomatic(id)),
      relieve: button('Passar a outro automático', (id) => video.relieve(id)),
      cameraOff: button('Desligar a câmera', (id) => video.setProfessionalCamera(id, false)),
      cameraOn: button('Ligar a câmera', (id) => video.setProfessionalCamera(id, true)),
      drop: button('Cair', (id) => video.remove(id, 'operadora')),
      stall: button('Travar o vídeo', (id) => video.stall(id)),
      cut: button('Derrubar o paciente', (id) => video.remove(id, 'beneficiario')),
      hangUp: button('Encerrar', professional.hangUp),
      cancel: button('Cancelar a consulta', (id) => meetings.setStatus(id, statuses.cancelled)),
    },
    show: () =>
      video
        .list()
        .map((seat) => ({ text: `${seat.idMeeting}: ${seat.userType} ${seat.hasVideo ? 'com' : 'sem'} vídeo` })),
    reset: () => {
      video.reset();
      meetings.reset();
    },
  });
}

export const automaticSection = ({ setMode }: Professional) =>
  section({
    name: 'automatic',
    title: 'Profissional automático',
    fields: { mode: { label: 'Ele', choices: modes } },
    buttons: { set: { label: 'Aplicar', press: ({ mode }) => setMode(mode) } },
    // Going through `setMode` also cancels the steps still waiting on a timer, not just the choice
    // of mode.
    reset: () => setMode('answers'),
  });

/**
 * Accepts whole numbers from 1 without leading zeros: "120" gives 120, while "0", "007", "-3" and
 * "1.5" are refused with 400.
 */
function readPosition(text: string) {
  if (!/^[1-9]\d*$/.test(text)) throw new Refusal(400, 'A posição deve ser um número a partir de 1.');
  return Number(text);
}

export function queueSection({ urgentCare }: Shared, { entryOf, move, end }: Professional) {
  const entering = (label: string, origin: 'urgentCare' | 'booth') => ({
    label,
    press: (values: { member: string; position: string }) => {
      // Read before anything else, so that a bad position is refused without putting the member in
      // the queue.
      const position = readPosition(values.position);
      const waiting = findMember(values.member);
      const { chaveUnica, nome } = waiting.payload.usuarioLogado;
      const paciente = { chaveUnica, nome, telefone: '(48) 90000-0101' };
      const especialidade = { id: 901, descricao: 'Clínica médica' };
      const { meeting } = urgentCare.enter(waiting, { paciente, especialidade }, origin);
      // `enter` gives a new entry a place behind the others, or keeps the place of someone already
      // waiting. This replaces it with the chosen position and tells the queue's room.
      move(waiting, position);
      return meeting.idMeeting;
    },
  });
  // `entryOf` refuses with 409 if the member is not waiting, before `end` changes anything. "Tirar
  // da fila" and "Concluir" store the same status and differ in the event that the queue's screen
  // receives.
  const ending = (label: string, event: string, status: number) => ({
    label,
    press: (values: { member: string }) => {
      const waiting = findMember(values.member);
      end(waiting, entryOf(waiting).meeting.idMeeting, status, event);
    },
  });
  // Goes from 120 to 119, and stays at 1 once there. The position is sent again even when it has
  // not changed.
  const advance = (login: string) => move(findMember(login), Math.max(1, entryOf(findMember(login)).posicaoFila - 1));
  return section({
    name: 'queue',
    title: 'Fila do pronto atendimento',
    fields: { member, position: { label: 'Posição', initial: '120' } },
    buttons: {
      enter: entering('Pôr na fila', 'urgentCare'),
      enterBooth: entering('Pôr na fila da cabine', 'booth'),
      move: { label: 'Mover', press: (values) => move(findMember(values.member), readPosition(values.position)) },
      advance: { label: 'Avançar um lugar', press: (values) => advance(values.member) },
      cancel: ending('Cancelar', 'cancel-pa', statuses.cancelled),
      remove: ending('Tirar da fila', 'remove-pa', statuses.over),
      finish: ending('Concluir', 'finish-pa', statuses.over),
    },
    show: () => urgentCare.all().map(({ meeting, posicaoFila }) => ({ text: `${meeting.idMeeting}: ${posicaoFila}º` })),
  });
}

/**
 * "Cortar as conexões" lets the clients connect again at once, whereas "Tirar do ar" refuses them
 * until the service is put back up or the section is reset.
 */
export const realtimeSection = (realtime: RealtimeService) =>
  section({
    name: 'realtime',
    title: 'Serviço de tempo real',
    buttons: {
      cut: { label: 'Cortar as conexões', press: () => realtime.cut() },
      down: { label: 'Tirar do ar', press: () => realtime.setDown(true) },
      up: { label: 'Pôr no ar', press: () => realtime.setDown(false) },
    },
    show: () =>
      [...realtime.rooms(), ...realtime.refusals.slice(0, 5).map((reason) => `Recusado: ${reason}`)].map((text) => ({
        text: text || 'ainda sem sala',
      })),
    reset: () => {
      realtime.setDown(false);
      // Emptied in place, because the service keeps this same array and its field is read-only.
      realtime.refusals.splice(0);
    },
  });
