/*
 * Provides the appointments that a member's programme activities hold at the start, keyed by
 * activity id. They are put together from shared pieces for the professional, the status and the
 * place or meeting, and dates count from today. Together they cover a visit under way, coming
 * ones, a finished one and a cancelled one.
 */
import type { Agenda, PacienteAgenda } from '../../../src/appointments/types.ts';
import { inDays, inMinutes } from '../../helpers/dates.ts';
import { places, statuses } from '../appointments/catalogue.ts';

/** Here the kind 0 is remote and 1 in person; it comes as a number or as its text. */
export type Appointment = Omit<Agenda, 'tipoAgenda'> & { tipoAgenda: number | string };

/** Why the operator refuses to cancel, by appointment. */
export const refusals: Record<string, string | undefined> = {
  6102: 'Esta teleconsulta já começou e não pode mais ser cancelada.',
  6109: 'Esta avaliação só pode ser cancelada pela recepção da clínica.',
};

/**
 * Spread into an appointment before its own fields, so a later status replaces this one, as in
 * 117.
 */
const open = { status: statuses.booked, configuracoes: { permiteCancelar: true } };

const doctor = {
  profissional: {
    descricao: 'Dra. Iolanda Versiane Tabordo',
    informacaoConselho: 'CRM 000611',
    contatos: [{ tipo: 1, titulo: 'Consultório', valor: '(48) 3000-0611' }],
  },
  especialidade: { descricao: 'Medicina de família' },
};

const nurse = {
  profissional: {
    descricao: 'Dalva Quintarelo de Assunção Merendiva',
    informacaoConselho: 'COREN 000612',
    urlFoto: 'files/zelumar/equipe/dalva.svg',
  },
  especialidade: { descricao: 'Enfermagem', servico: { descricao: 'Avaliação dos pés e orientação de cuidados' } },
};

/** The appointments that somebody has at first, by the id of their activity. */
export function sampleAppointments(paciente: PacienteAgenda, operator: string): Record<number, Appointment> {
  // The place depends on the operator, but 109 puts its own place after this spread.
  const inPerson = {
    paciente,
    tipoAgenda: 1,
    localAtendimento: operator === 'zelumar' ? places.harbour : places.hills,
  };
  // The meeting's id joins the patient's key and the activity's id, so it differs between members
  // and between activities.
  const remote = (id: number) => ({
    paciente,
    tipoAgenda: '0',
    meeting: { idMeeting: `programa-${paciente.chaveUnica}-${id}`, responsavelAtendimento: paciente },
  });
  // The order within each entry matters, since the later field wins. Each idAgenda is the
  // activity's id plus 6000, which is how the refusals find 6102 and 6109. Entry 114 goes without
  // the permission to cancel.
  return {
    102: {
      idAgenda: 6102,
      ...doctor,
      ...open,
      ...remote(102),
      // Computed at each request, so that the teleconsultation is always taking place.
      get dataHora() {
        // Five minutes ago at each reading. Spreading this appointment into another object would
        // fix the time at that moment, so pass the object itself on.
        return inMinutes(-5);
      },
    },
    105: {
      idAgenda: 6105,
      ...nurse,
      ...open,
      ...inPerson,
      dataHora: inDays(4, '09:00'),
      dataTermino: inDays(4, '09:40'),
    },
    109: {
      idAgenda: 6109,
      profissional: { descricao: 'Tibério Valdanha' },
      especialidade: { descricao: 'Fisioterapia' },
      ...open,
      ...inPerson,
      localAtendimento: places.withoutCoordinates,
      dataHora: `${inDays(1)} 09:00:00`,
    },
    114: { idAgenda: 6114, ...doctor, ...inPerson, status: statuses.done, dataHora: inDays(-25, '09:00') },
    117: {
      idAgenda: 6117,
      ...doctor,
      ...open,
      ...remote(117),
      status: { ...statuses.cancelled, motivo: 'A médica precisou se ausentar. Vamos combinar outra data com você.' },
      dataHora: inDays(-1, '15:00'),
    },
  };
}
