import { asList, toTerm } from '../core/helpers/values';
import type { Talvez } from '../core/types';
import type { BeneficiarioAPS, Codigo, Programa } from './types';

export const enumClassificacaoAtendimento = {
  CONVITE: 0,
  MONITORAMENTO: 2,
  VISITA_PRESENCIAL: 3,
  PESQUISA_DE_SATISFACAO: 4,
  AGENDAMENTO: 5,
  LIGACAO_DE_ACOMPANHAMENTO: 6,
  ANALISE_DA_FICHA_DO_PARTICIPANTE: 7,
  OUTROS: 9,
  ATENDIMENTO_PARA_ATIVIDADES_EDUCACIONAIS: 10,
} as const;

export const enumTipoAgenda = { REMOTO: 0, PRESENCIAL: 1 } as const;

export const enumClassificacaoTipoAtividade = { OUTROS: 9 } as const;

export const enumSituacaoAtividade = {
  PENDENTE: 0,
  EM_PROGRESSO: 1,
  EM_ESPERA: 2,
  AGENDADO: 3,
  EXECUTADO: 4,
  CONCLUIDO: 5,
  CANCELADO: 6,
} as const;

export const enumOrigemTurma = { TURMA_CURSO: 1, TURMA_PARTICIPANTE: 2 } as const;

export const enumOrigemEncontro = { ENCONTRO_TURMA: 1, ENCONTRO_PARTICIPANTE: 2 } as const;

const { EXECUTADO, CONCLUIDO, CANCELADO } = enumSituacaoAtividade;

export const isFisishedActivity = (codigo: unknown) =>
  codigo === EXECUTADO || codigo === CONCLUIDO || codigo === CANCELADO;

interface WithCourse {
  tipoAtividade?: Talvez<{ curso?: Talvez<{ codigoCurso?: Talvez<Codigo> }> }>;
}

export const IsRegistrationInCourse = (atividade: Talvez<WithCourse>) =>
  Boolean(atividade?.tipoAtividade?.curso?.codigoCurso);

/** Null and the empty text read as 0. */
const readNumber = (value: unknown) => (value === undefined ? Number.NaN : toTerm(value, 0));

export const isNumber = (value: unknown) => !Number.isNaN(readNumber(value));

export const convertToNumber = <Value>(value: Value) => (isNumber(value) ? readNumber(value) : value);

export const getMinValue = <Item, Field extends keyof Item>(list: readonly Item[], field: Field) =>
  list.reduce((least, item) => (item[field] < least[field] ? item : least))[field];

export const getMaxValue = <Item, Field extends keyof Item>(list: readonly Item[], field: Field) =>
  list.reduce((most, item) => (item[field] > most[field] ? item : most))[field];

export const hasMinMax = ({ min, max }: { min?: unknown; max?: unknown }) => Boolean(min && max);

export const mountBenefFromLogedUser = (usuario: Talvez<BeneficiarioAPS>): BeneficiarioAPS => ({
  chaveUnica: usuario?.chaveUnica,
  integracao: usuario?.integracao,
});

export const formatGrupos = (programas: Talvez<Programa[]>) =>
  asList(programas).flatMap(({ codigo, grupos }) =>
    asList(grupos).map((grupo) => ({ codigoPrograma: codigo, ...grupo })),
  );
