/*
 * Gathers the provider routes into one list and adds two small ones, for the network's sections
 * and for the legends of the quality badges. Both answer from constants in this module; the
 * legends also depend on the operator, whose key becomes part of each picture's path.
 */
import { hub } from '../../../server/route.ts';
import { checkOperator } from './checks.ts';
import { detailRoutes } from './detail.ts';
import { searchRoute } from './search.ts';

/**
 * `badge('quality', 'zelumar')` gives `files/zelumar/badges/quality.svg`.
 */
const badge = (name: string, operator: string) => `files/${operator}/badges/${name}.svg`;

/** Codes come as numbers and as texts. The last picture does not exist. */
const legendsOf = (operator: string) => [
  { codigo: 1, icone: badge('quality', operator), resumo: 'Programa de acreditação' },
  { codigo: '2', icone: badge('specialist', operator), resumo: 'Profissional com título de especialista' },
  { codigo: 3, icone: badge('monitored', operator), resumo: 'Qualidade monitorada pela operadora' },
  { codigo: '4', icone: badge('missing', operator), resumo: 'Comunicação de eventos adversos' },
];

/**
 * `detalhamento_secao` is HTML and may be absent, as in the second section, so a reader must not
 * count on it.
 */
const sections = [
  {
    codigo_secao: 1,
    descricao_secao: 'Rede própria',
    detalhamento_secao: '<p>Unidades da própria operadora, <b>sem coparticipação</b> nas consultas.</p>',
  },
  { codigo_secao: 2, descricao_secao: 'Rede credenciada' },
  {
    codigo_secao: 3,
    descricao_secao: 'Atendimento em casa',
    detalhamento_secao: '<p>Equipes que vão até você, com pedido médico.</p>',
  },
];

export const providerRoutes = [
  searchRoute,
  ...detailRoutes,
  hub({
    urlBase: 'kxHub',
    path: '/rede/secoes',
    body: { idOperadora: 'id' },
    handle: ({ operator, payload }) => {
      checkOperator(operator, payload.idOperadora);
      return { data: sections };
    },
  }),
  hub({
    urlBase: 'kxHub',
    path: '/rede/acreditacoes',
    body: {},
    // The `codigo` of a legend equals the number after the semicolon in the `acreditacoes` that
    // `notesOf` writes: `E;2` belongs to code 2.
    handle: ({ operator }) => ({ data: legendsOf(operator.key) }),
  }),
];
