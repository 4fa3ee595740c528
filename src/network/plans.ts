import { asList } from '../core/helpers/values';
import type { Beneficiario } from '../core/member/types';
import type { Talvez } from '../core/types';
import type { Codigo, ParametrosRede, Plano, PlanoOperadora } from './types';

type Beneficiarios = Talvez<Beneficiario[]>;

interface SecaoPlanos {
  titulo: string;
  data: PlanoOperadora[];
}

const toText = (codigo: Talvez<Codigo>) => String(codigo ?? '');

function shortName({ dadosPessoais }: Beneficiario) {
  const [first, ...rest] = (dadosPessoais?.nome ?? '').trim().split(/\s+/);
  return [first, ...rest.slice(-1)].join(' ');
}

/** The family's own plans, in the order of its members, each with the names of those who have it. */
function findMeusPlanos(planos: PlanoOperadora[], beneficiarios: Beneficiario[]) {
  const held = new Map<PlanoOperadora['id'], PlanoOperadora>();
  for (const beneficiario of beneficiarios) {
    const { idPlano } = formatMeuPlano(beneficiario);
    const plano = idPlano && planos.find(({ codigo_legado }) => toText(codigo_legado) === idPlano);
    if (!plano) continue;
    const names = [held.get(plano.id)?.beneficiarios, shortName(beneficiario)];
    held.set(plano.id, { ...plano, beneficiarios: names.filter(Boolean).join(', ') });
  }
  return held;
}

export function formatPlanos(
  rows: Talvez<PlanoOperadora[]>,
  beneficiarios: Beneficiarios,
  tituloMeusPlanos = '',
  tituloOutrosPlanos = '',
): SecaoPlanos[] {
  const planos = asList(rows);
  const held = findMeusPlanos(planos, asList(beneficiarios));
  return [
    { titulo: tituloMeusPlanos, data: [...held.values()] },
    { titulo: held.size > 0 ? tituloOutrosPlanos : '', data: planos.filter(({ id }) => !held.has(id)) },
  ].filter(({ data }) => data.length > 0);
}

export const formatPlanosListaUnica = (rows: Talvez<PlanoOperadora[]>, beneficiarios: Beneficiarios) =>
  formatPlanos(rows, beneficiarios).flatMap(({ data }) => data);

const formatMeusPlanos = (beneficiarios: Beneficiario[]) => [
  ...new Set(beneficiarios.flatMap(({ dadosDoPlano }) => dadosDoPlano?.idPlano ?? [])),
];

/** The field that limits a request to the family's own plans, unless the operator lets members see all. */
export function formatFiltroPlanos(beneficiarios: Beneficiarios, parametros: Talvez<Partial<ParametrosRede>>) {
  const planos = parametros?.usuarioLogadoVisualizaTodosPlanos ? [] : formatMeusPlanos(asList(beneficiarios));
  return planos.length > 0 ? { planos } : {};
}

export const formatMeuPlano = ({ dadosDoPlano }: Beneficiario): Plano => ({
  idPlano: toText(dadosDoPlano?.idPlano),
  descricao: dadosDoPlano?.descricao,
});

export const formatPlanoOperadora = ({ codigo_legado, descricao }: PlanoOperadora): Plano => ({
  idPlano: toText(codigo_legado),
  descricao,
});
