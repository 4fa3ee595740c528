import { beneficiariosOf, type Member } from '../../../data/members.ts';
import { forMembers, hub, insist, Refusal } from '../../../server/route.ts';
import { section } from '../../../server/sections.ts';
import { findFault } from '../../../server/shape.ts';
import type { UrgentStore } from '../../telecare/queue.ts';
import { screeningQuestions } from './screening.ts';

const especialidades = [
  { id: 901, descricao: 'Clínica médica' },
  { id: 902, descricao: 'Pediatria', alerta: 'Um adulto deve ficar ao lado da criança durante toda a consulta.' },
  { id: 903, descricao: 'Ginecologia e obstetrícia' },
  { id: 904, descricao: 'Saúde mental', alerta: 'Se houver risco imediato, não espere na fila: ligue 192.' },
  { id: 905, descricao: 'Orientação de enfermagem' },
];

const answer = {
  titulo: 'text',
  descricao: 'text',
  'typeComponent?': 'text',
  'value?': 'any',
  questionDestination: 'text',
} as const;

/** Every question has its answer, and nothing else is answered. */
const answers = Object.fromEntries(screeningQuestions.map(({ key }) => [key, answer]));

/** A member with several profiles may hand over a contract in place of a person. */
function findPatient({ payload }: Member, given: Record<string, unknown>) {
  const person = beneficiariosOf(payload).find(({ chaveUnica }) => chaveUnica === given.chaveUnica);
  if (given.chaveUnica ? !person : !given.numeroContrato)
    throw new Refusal(400, 'O paciente não faz parte do seu grupo familiar.');
  return {
    chaveUnica: person?.chaveUnica,
    numeroContrato: String(given.numeroContrato),
    nome: person?.dadosPessoais?.nome ?? String(given.nome),
    telefone: person?.dadosPessoais?.telefone,
  };
}

function findSpecialty(idEspecialidade: unknown) {
  if (idEspecialidade === '') return undefined;
  const found = especialidades.find(({ id }) => id === idEspecialidade);
  if (!found) throw new Refusal(400, 'O pronto atendimento não tem esta especialidade.');
  return { id: found.id, descricao: found.descricao };
}

export const urgentRoutes = (store: UrgentStore) => [
  hub({
    ...forMembers,
    path: '/consultas/pronto-atendimento/especialidades',
    body: { paciente: 'record' },
    handle: ({ member, payload }) => {
      findPatient(member, payload.paciente);
      return { data: { especialidades } };
    },
  }),
  hub({
    ...forMembers,
    path: '/consultas/pronto-atendimento/entrar',
    sends: true,
    body: { paciente: 'record', idEspecialidade: 'any', questionario: 'record' },
    handle: ({ member, payload }) => {
      // An operator may ask nothing.
      const isAnswered = Object.keys(payload.questionario).length > 0;
      if (isAnswered) insist(findFault(payload.questionario, answers, 'O questionário'));
      const { questionario: _, ...data } = store.enter(member, {
        paciente: findPatient(member, payload.paciente),
        especialidade: findSpecialty(payload.idEspecialidade),
        questionario: payload.questionario,
      });
      return { data };
    },
  }),
];

export const urgentSection = (store: UrgentStore) =>
  section({
    name: 'urgentEntries',
    title: 'Entradas no pronto atendimento',
    show: () =>
      store.all().map(({ idSenha, paciente, especialidade }) => ({
        text: [idSenha, paciente.nome, especialidade?.descricao].filter(Boolean).join(' · '),
      })),
    reset: store.reset,
  });
