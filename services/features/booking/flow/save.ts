import type { Agenda } from '../../../../src/appointments/types.ts';
import { beneficiariosOf, type Member } from '../../../data/members.ts';
import { demand, forMembers, hub, Refusal } from '../../../server/route.ts';
import { statuses } from '../../appointments/catalogue.ts';
import type { AppointmentStore } from '../../appointments/store.ts';
import { BY_VIDEO, IN_PERSON } from '../catalogue.ts';
import type { Schedule, Slot } from '../schedule.ts';

type Fields = Record<string, unknown>;

const FIRST_ID = 5500;
const PERSON_FIELDS = ['nome', 'chaveUnica', 'numeroContrato', 'integracao'];

const body = {
  tipoAgenda: 'text',
  paciente: 'record',
  responsavelAtendimento: 'record',
  dadosContato: 'record',
  idEspecialidade: 'id',
  idServico: 'any',
  idLocal: 'any',
  idProfissional: 'id',
  idAgenda: 'id',
  dataHora: 'text',
} as const;

function findPerson({ payload }: Member, given: Fields) {
  const unknown = Object.keys(given).find((field) => !PERSON_FIELDS.includes(field));
  demand(!unknown, `Uma pessoa não tem o campo "${unknown}".`);
  const found = beneficiariosOf(payload).find(({ chaveUnica }) => chaveUnica === given.chaveUnica);
  // A member may not be a beneficiary, and one with several profiles may send a contract instead of a person.
  const isKnown = given.chaveUnica
    ? found || given.chaveUnica === payload.usuarioLogado.chaveUnica
    : given.numeroContrato;
  demand(isKnown, 'Esta pessoa não faz parte do seu grupo familiar.');
  return {
    chaveUnica: String(given.chaveUnica ?? ''),
    numeroContrato: String(given.numeroContrato ?? ''),
    nome: found?.dadosPessoais?.nome ?? String(given.nome ?? ''),
  };
}

/** Everything that was sent must match the time that is booked. */
function checkChoices({ doctor, dataHora }: Slot, sent: Fields) {
  demand(sent.tipoAgenda === IN_PERSON || sent.tipoAgenda === BY_VIDEO, '"tipoAgenda" deve ser "1" ou "2".');
  demand(sent.dataHora === dataHora, '"dataHora" não é a deste horário.');
  demand(sent.idProfissional === doctor.id, 'Este horário é de outro profissional.');
  demand(sent.idEspecialidade === doctor.specialty.id, 'O profissional não atende esta especialidade.');
  demand(sent.idLocal === (sent.tipoAgenda === IN_PERSON ? doctor.place.id : null), '"idLocal" não é o deste horário.');
  const servico = doctor.specialty.tipoServico?.find(({ idServico }) => idServico === sent.idServico);
  demand(servico || sent.idServico === '', 'A especialidade não tem este serviço.');
  return { descricao: doctor.specialty.descricao, servico };
}

export function saveRoute(schedule: Schedule, appointments: AppointmentStore) {
  let lastId = FIRST_ID;
  return hub({
    ...forMembers,
    path: '/consultas/marcar',
    sends: true,
    body,
    handle: ({ member, operator, payload }) => {
      const slot = schedule.find(operator, payload.idAgenda);
      const especialidade = checkChoices(slot, payload);
      const { tipoAgenda, dataHora } = payload;
      const paciente = findPerson(member, payload.paciente);
      const responsible = tipoAgenda === BY_VIDEO && findPerson(member, payload.responsavelAtendimento);
      const { nome, conselho, urlFoto, place } = slot.doctor;

      // The same booking again, as after an answer that got lost.
      const isRepeated = (held: Agenda) =>
        held.dataHora === dataHora &&
        held.profissional?.descricao === nome &&
        held.paciente?.chaveUnica === paciente.chaveUnica &&
        !held.status?.encerrado;
      if (appointments.of(member).some(isRepeated))
        throw new Refusal(409, 'Esta consulta já está marcada. Ela aparece na sua lista.');
      schedule.take(operator, payload.idAgenda);

      const idAgenda = ++lastId;
      const numeroProtocolo = `2053${idAgenda}`;
      const contato = {
        telefone: String(payload.dadosContato.telefone ?? ''),
        email: String(payload.dadosContato.email ?? ''),
      };
      const contatos = Object.values(contato).flatMap((valor) => (valor ? { valor } : []));
      const meeting = responsible
        ? {
            idMeeting: `meeting-${idAgenda}`,
            identificadorExterno: idAgenda,
            ocorrencia: { idOcorrencia: 530_000 + idAgenda, protocolo: numeroProtocolo },
            responsavelAtendimento: { ...responsible, contato, pendencias: [] },
          }
        : undefined;
      appointments.add(member, {
        idAgenda,
        dataHora,
        tipoAgenda,
        numeroProtocolo,
        especialidade,
        status: statuses.booked,
        configuracoes: { solicitaConfirmacao: false, agendaConfirmada: false, permiteCancelar: true },
        paciente: { ...paciente, contatos },
        profissional: { descricao: nome, informacaoConselho: conselho, urlFoto },
        ...(meeting ? { meeting } : { localAtendimento: place }),
      });
      return {
        data: {
          agenda: { idAgenda, dataHora },
          meeting,
          numeroProtocolo,
          paciente: { ...paciente, telefone: contato.telefone },
          profissional: { nome, conselho, especialidade },
        },
      };
    },
  });
}
