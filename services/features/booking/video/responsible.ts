import type { Agenda, Pendencia } from '../../../../src/appointments/types.ts';
import { beneficiariosOf, type Member, members } from '../../../data/members.ts';
import { forMembers, hub, Refusal } from '../../../server/route.ts';
import { section } from '../../../server/sections.ts';
import type { AppointmentStore } from '../../appointments/store.ts';

const everything: Pendencia[] = [{ tipo: 'appInstalado' }, { tipo: 'push' }, { tipo: 'audioVideo' }];

/** A person who has a password counts as having the application. */
const hasApplication = (chaveUnica: string) =>
  members.some(({ senha, payload }) => senha && payload.usuarioLogado.chaveUnica === chaveUnica);

const familyOf = ({ payload }: Member) =>
  beneficiariosOf(payload).map(({ chaveUnica, dadosPessoais, dadosDoPlano, dadosDoContrato }) => ({
    id: `${chaveUnica}-${dadosDoContrato?.numeroContrato}`,
    chaveUnica,
    numeroContrato: dadosDoContrato?.numeroContrato,
    nome: dadosPessoais?.nome,
    telefone: dadosPessoais?.telefone,
    tipoBeneficiario: dadosDoPlano?.tipoUsuario?.descricao,
    permissoesApp: { canSendPush: hasApplication(chaveUnica), canSendPushVoip: hasApplication(chaveUnica) },
  }));

function listByContract(member: Member) {
  const family = familyOf(member);
  return [...new Set(family.map(({ numeroContrato }) => numeroContrato))].map((numeroContrato) => ({
    numeroContrato,
    beneficiarios: family.filter((person) => person.numeroContrato === numeroContrato),
  }));
}

function findCandidate(member: Member, { status, paciente }: Agenda, chaveUnica: string) {
  if (status?.encerrado) throw new Refusal(409, 'Esta consulta já foi encerrada.');
  const found = familyOf(member).find(
    (person) => person.chaveUnica === chaveUnica && person.numeroContrato === paciente?.numeroContrato,
  );
  if (!found) throw new Refusal(400, 'O responsável deve ser do mesmo contrato do paciente.');
  return found;
}

const textsOf = (fields: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(fields).flatMap(([key, value]) => (typeof value === 'string' ? [[key, value]] : [])),
  );

export const responsibleRoutes = (store: AppointmentStore) => [
  hub({
    ...forMembers,
    path: '/consultas/pacientes',
    body: {},
    handle: ({ member }) => ({ data: listByContract(member) }),
  }),
  hub({
    ...forMembers,
    path: '/consultas/responsavel',
    sends: true,
    body: { chaveUnica: 'id', nome: 'text', idMeeting: 'id', dadosContato: 'record' },
    handle: ({ member, payload }) => {
      const agenda = store.of(member).find(({ meeting }) => meeting?.idMeeting === payload.idMeeting);
      if (!agenda) throw new Refusal(404, 'Não encontramos esta teleconsulta.');
      const { chaveUnica, numeroContrato, nome } = findCandidate(member, agenda, String(payload.chaveUnica));
      const pendencias = hasApplication(chaveUnica) ? [] : everything;
      const contato = textsOf(payload.dadosContato);
      const responsavelAtendimento = { chaveUnica, numeroContrato, nome, contato, pendencias };
      store.change(agenda.idAgenda, { meeting: { ...agenda.meeting, responsavelAtendimento } });
      return { data: {} };
    },
  }),
];

/** Removes the pending permissions for camera and microphone wherever this member is the responsible person. */
export function resolveAudioVideo(store: AppointmentStore, member: Member) {
  for (const { idAgenda, meeting } of store.of(member)) {
    const responsible = meeting?.responsavelAtendimento;
    if (!responsible || responsible.chaveUnica !== member.payload.usuarioLogado.chaveUnica) continue;
    const pendencias = responsible.pendencias?.filter(({ tipo }) => tipo !== 'audioVideo');
    if (pendencias?.length === responsible.pendencias?.length) continue;
    store.change(idAgenda, { meeting: { ...meeting, responsavelAtendimento: { ...responsible, pendencias } } });
  }
}

export function pendingSection(store: AppointmentStore) {
  const set = (idAgenda: string, pendencias: Pendencia[]) => {
    const all = members.flatMap((member) => store.of(member));
    const meeting = all.find((agenda) => String(agenda.idAgenda) === idAgenda)?.meeting;
    if (!meeting) throw new Refusal(404, 'Não há teleconsulta com este número.');
    const responsavelAtendimento = { ...meeting.responsavelAtendimento, pendencias };
    store.change(idAgenda, { meeting: { ...meeting, responsavelAtendimento } });
  };
  return section({
    name: 'pending',
    title: 'Pendências do responsável',
    fields: { idAgenda: { label: 'Teleconsulta', initial: '5304' } },
    buttons: {
      flag: { label: 'Marcar as três', press: ({ idAgenda }) => set(idAgenda, everything) },
      resolve: { label: 'Resolver todas', press: ({ idAgenda }) => set(idAgenda, []) },
    },
  });
}
