import type { Member } from '../../data/members.ts';
import type { Operator } from '../../data/operator.ts';
import { forMembers, hub, insist, Refusal } from '../../server/route.ts';
import { findFault, type Read, type Shape } from '../../server/shape.ts';
import { paths } from './paths.ts';
import type { Person, ProgrammeStore } from './store.ts';

const sendings: (keyof typeof paths)[] = [
  'inscricao',
  'realizarAtividade',
  'gravarConsulta',
  'cancelarConsulta',
  'inscricaoTurmaCurso',
];

const beneficiario = { chaveUnica: 'text', 'integracao?': 'any', 'numeroContrato?': 'text' } as const;

interface ProgrammeCall<Body extends Shape> {
  person: Person;
  payload: Read<Body>;
  member: Member;
  operator: Operator;
  url: string;
}

/**
 * A route of the programme. `body` describes the fields beside `beneficiario`; `answer` returns the answer's `data`.
 */
export const programmeRoute = <const Body extends Shape>(
  store: ProgrammeStore,
  key: keyof typeof paths,
  body: Body,
  answer: (call: ProgrammeCall<Body>) => unknown,
) =>
  hub({
    ...forMembers,
    path: paths[key],
    sends: sendings.includes(key),
    body: { beneficiario, ...(body as object) },
    handle: async ({ member, operator, url, payload }) => {
      if (Object.keys(payload)[0] !== 'beneficiario')
        throw new Refusal(400, 'O corpo deve começar por "beneficiario".');
      const person = store.personOf(member, payload.beneficiario.chaveUnica);
      return { data: await answer({ person, payload: payload as Read<Body>, member, operator, url }) };
    },
  });

const entry = { indicador: 'id', respostas: 'list' } as const;
const resposta = { 'chave?': 'any', 'valor?': 'any' } as const;

export interface FormEntry {
  indicador: string | number;
  respostas: Read<typeof resposta>[];
}

export function check<const Expected extends Shape>(value: unknown, shape: Expected, where: string) {
  insist(findFault(value, shape, where));
  return value as Read<Expected>;
}

const nothing: unknown[] = [undefined, null, '', false];

/** Checks the answers of a form. Empty answers must not be sent, and a numeric key must be sent as a number. */
export const readFormData = (formData: unknown[]): FormEntry[] =>
  formData.map((given) => {
    const { indicador, respostas } = check(given, entry, 'Um item de "formData"');
    if (typeof indicador === 'string' && /^\d+$/.test(indicador))
      throw new Refusal(400, 'Um "indicador" numérico veio como texto.');
    const read = respostas.map((each) => check(each, resposta, 'Uma resposta'));
    if (read.some(({ chave, valor = chave }) => nothing.includes(valor)))
      throw new Refusal(400, 'Uma resposta veio vazia.');
    return { indicador, respostas: read };
  });
