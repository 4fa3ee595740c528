import { Refusal } from '../../server/route.ts';
import { statuses } from '../appointments/catalogue.ts';
import { attendance, nextAttendance, situation } from './activities.ts';
import { refusals } from './appointments.ts';
import { programmeRoute } from './route.ts';
import { findActivity, type ProgrammeStore } from './store.ts';

const TO_BOOK = 5;

const cancelled = { idAtividade: 'number', idAtendimento: 'number', idAgenda: 'id' } as const;

/** After the cancellation the activity can be booked again. */
const cancellation = (store: ProgrammeStore) =>
  programmeRoute(store, 'cancelarConsulta', cancelled, ({ person, payload }) => {
    const activity = findActivity(person, payload.idAtividade);
    const { agenda } = activity;
    if (payload.idAtendimento !== activity.codigoAtendimento || payload.idAgenda !== agenda?.idAgenda)
      throw new Refusal(400, 'O atendimento e a consulta não são desta atividade.');
    const refusal = agenda.status?.encerrado ? 'Esta consulta já foi encerrada.' : refusals[agenda.idAgenda];
    if (refusal) return { cancelado: false, mensagem: refusal };

    activity.agenda = { ...agenda, status: { ...statuses.cancelled, motivo: 'Cancelada por você no aplicativo.' } };
    activity.situacao = situation(0);
    activity.tipoAtendimento = attendance(TO_BOOK);
    activity.proximoAtendimento = nextAttendance(Number(agenda.tipoAgenda));
    return { cancelado: true, mensagem: 'O horário foi liberado. Quando quiser, agende outro pela mesma atividade.' };
  });

/** One activity, and the cancellation of its appointment. */
export const detailRoutes = (store: ProgrammeStore) => [
  // During a call the activity is requested by the external id of its meeting, which may be a text.
  programmeRoute(store, 'detalheAtividade', { idAtividade: 'id' }, ({ person, payload }) =>
    findActivity(person, payload.idAtividade),
  ),
  cancellation(store),
];
