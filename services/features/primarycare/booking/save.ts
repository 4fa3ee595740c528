/*
 * Saves the booking of a programme activity. The request is matched with the activity and with the
 * chosen time, then the activity's own appointment is looked at, and only after that whether the
 * time is free. A success writes the appointment into the activity, which is also what marks the
 * time as taken. There is no await between the checks and the writing, so two requests cannot take
 * the same time.
 */
import { demand, Refusal } from '../../../server/route.ts';
import type { Read } from '../../../server/shape.ts';
import { statuses } from '../../appointments/catalogue.ts';
import { checkFree, type Slot } from '../../booking/schedule.ts';
import { attendance, situation } from '../activities.ts';
import { programmeRoute } from '../route.ts';
import type { ProgrammeStore } from '../store.ts';
import { IN_PERSON, openAgendaOf, readAttendance, specialtyOf } from './offers.ts';
import type { ProgrammeSchedule } from './schedule.ts';

/**
 * A situation's code, while the next constant is an attendance's classification; they are equal by
 * chance and not interchangeable.
 */
const BOOKED = 3;
const VISIT = 3;

const body = {
  idAtividade: 'text',
  idAtendimento: 'text',
  'idLocal?': 'text',
  idProfissional: 'text',
  idTipoAtendimento: 'text',
  tipoAgenda: 'number',
  dataHora: 'text',
  idAgenda: 'text',
  dadosContato: { 'telefone?': 'text', 'email?': 'any' },
} as const;

/** Everything that was sent must belong to the one time that is booked. */
function checkChoices({ doctor, dataHora }: Slot, kind: number, sent: Read<typeof body>) {
  demand(sent.tipoAgenda === kind, '"tipoAgenda" não é o deste tipo de atendimento.');
  demand(sent.dataHora === dataHora, '"dataHora" não é a deste horário.');
  demand(sent.idProfissional === String(doctor.id), 'Este horário é de outro profissional.');
  // In person the place may be left out, but if sent it must be the doctor's. A teleconsultation
  // must not send one.
  const isItsPlace = kind === IN_PERSON && sent.idLocal === String(doctor.place.id);
  demand(sent.idLocal === undefined || isItsPlace, '"idLocal" não é o deste horário.');
}

const toAgenda = ({ idAgenda, dataHora, doctor }: Slot, tipoAgenda: number) => ({
  idAgenda,
  dataHora,
  tipoAgenda,
  status: statuses.booked,
  configuracoes: { permiteCancelar: true },
  profissional: { descricao: doctor.nome, informacaoConselho: doctor.conselho, urlFoto: doctor.urlFoto },
  especialidade: specialtyOf(doctor),
  ...(tipoAgenda === IN_PERSON && { localAtendimento: doctor.place }),
});

export function saveRoute(store: ProgrammeStore, schedule: ProgrammeSchedule) {
  let lastNumber = 6500;
  // Keeps the answer by the appointment object itself, so it can be given again and disappears
  // once nothing holds that appointment.
  const answers = new WeakMap<object, object>();
  return programmeRoute(store, 'gravarConsulta', body, ({ person, member, operator, payload }) => {
    const { activity, kind } = readAttendance(person, payload);
    const slot = schedule.find(operator, payload.idAgenda);
    checkChoices(slot, kind, payload);

    // Has to come before the check for a free time: the activity's own booking is among the taken
    // ones, so a repeated request would be turned away. It gets the first answer again, with no
    // new protocol number.
    const held = openAgendaOf(activity);
    // As after an answer that got lost on its way.
    if (held?.idAgenda === slot.idAgenda) return answers.get(held);
    if (held) throw new Refusal(409, 'Esta atividade já tem uma consulta marcada.');
    // Codes 0 to 3 can be booked; 4, 5 and 6 are carried out, concluded and cancelled.
    if (activity.situacao.codigo > BOOKED) throw new Refusal(409, 'Esta atividade já foi encerrada.');
    checkFree(slot, schedule.takenOf(operator).includes(slot.idAgenda));

    // Raised before use, so the first booking gets 20616501 and, if remote, the meeting
    // 'meeting-6501'.
    const numeroProtocolo = `2061${++lastNumber}`;
    const { telefone, email } = payload.dadosContato;
    // An absent or empty contact is left out of the list.
    const contatos = [telefone, email].flatMap((valor) => (valor ? { valor: String(valor) } : []));
    const caller = member.payload.usuarioLogado;
    const meeting = {
      idMeeting: `meeting-${lastNumber}`,
      responsavelAtendimento: { chaveUnica: caller.chaveUnica, nome: caller.nome },
    };
    const agenda = {
      ...toAgenda(slot, kind),
      numeroProtocolo,
      paciente: { ...person.patient, contatos },
      ...(kind !== IN_PERSON && { meeting }),
    };
    // The activity changes only here, after all the checks, so a refused request leaves it as it
    // was.
    activity.agenda = agenda;
    activity.situacao = situation(BOOKED);
    activity.dataSugerida = slot.dataHora;
    activity.tipoAtendimento = attendance(VISIT);
    const answer = { agenda: { dataHora: slot.dataHora }, paciente: { nome: person.nome, telefone }, numeroProtocolo };
    answers.set(agenda, answer);
    return answer;
  });
}
