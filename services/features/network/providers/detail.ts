/*
 * Answers questions about one provider: its record, specialties, opening hours, plans and staff.
 * The record is looked up by the id that a result row carries; the other routes go through
 * `findNamed`, which takes the tax number and address sequence found in that record. Each route
 * checks the operator before it searches the shared list from `network`.
 */
import type { Operator } from '../../../data/operator.ts';
import { demand, hub, Refusal } from '../../../server/route.ts';
import type { Read } from '../../../server/shape.ts';
import { plans } from '../catalogue.ts';
import { checkOperator, checkYesOrNo, findPlan, spellOf } from './checks.ts';
import { network, type Provider, takes } from './network.ts';
import { addressOf, hoursOf, idOf, staffOf, taxNumberOf, toDetail } from './records.ts';

const urlBase = 'kxHub';
const named = { idOperadora: 'id', cpfCnpj: 'text', prestadorSequencial: 'text' } as const;

/**
 * Turns a failed lookup into a 404, so callers can use the provider without testing for undefined.
 */
function find(isIt: (provider: Provider) => boolean) {
  const provider = network().find(isIt);
  if (!provider) throw new Refusal(404, 'Este prestador não faz mais parte da rede.');
  return provider;
}

/**
 * The result of `findPlan` is dropped: the plan is looked up but does not narrow the search. The
 * sequence must be `1`, the one value that `toDetail` gives as `sequencial_endereco`.
 */
function findNamed(operator: Operator, payload: Read<typeof named> & { idPlano?: string }) {
  checkOperator(operator, payload.idOperadora);
  if (payload.idPlano !== undefined) findPlan(operator, payload.idPlano);
  return find((provider) => taxNumberOf(provider) === payload.cpfCnpj && payload.prestadorSequencial === '1');
}

export const detailRoutes = [
  hub({
    urlBase,
    path: '/rede/prestador',
    body: { idOperadora: 'id', idPrestador: 'text', espagr: 'text', 'isQA?': 'any', 'qualificacoes?': 'any' },
    handle: ({ operator, payload }) => {
      checkOperator(operator, payload.idOperadora);
      checkYesOrNo('espagr', payload.espagr);
      const provider = find((one) => idOf(one) === payload.idPrestador);
      return { data: toDetail(provider, spellOf(operator)) };
    },
  }),
  hub({
    urlBase,
    path: '/rede/prestador/especialidades',
    body: { ...named, tipoPrestador: 'text', 'idPlano?': 'text' },
    handle: ({ operator, payload }) => {
      const provider = findNamed(operator, payload);
      const { type, city, offers, isBare } = provider;
      demand(payload.tipoPrestador === type.classe, '"tipoPrestador" não é o tipo deste prestador.');
      // `String` stands in as a `Spell` that changes nothing, so this address keeps its mixed case
      // for every operator.
      const address = { ...addressOf(provider, String), cidade: city.nome, estado: city.uf };
      // A specialty with three subspecialties makes three offers; the set reduces them to one
      // name.
      const names = new Set(offers.map(({ specialty }) => specialty.descricao));
      return { data: [...names].map((descricao) => ({ descricao, ...(!isBare && address) })) };
    },
  }),
  hub({
    urlBase,
    path: '/rede/prestador/horarios',
    body: named,
    handle: ({ operator, payload }) => ({ data: hoursOf(findNamed(operator, payload)) }),
  }),
  hub({
    urlBase,
    path: '/rede/prestador/planos',
    body: { ...named, 'idPlano?': 'text', 'planos?': 'list' },
    handle: ({ operator, payload }) => {
      const provider = findNamed(operator, payload);
      // The list may hold numbers, so its entries become texts before they are compared with
      // `codigo_legado`. Without a list the `?? true` below lets every plan through, while an
      // empty list lets none through.
      const wanted = payload.planos?.map(String);
      const served = plans[operator.key].filter(
        (plan) => takes(provider, plan) && (wanted?.includes(plan.codigo_legado) ?? true),
      );
      // Drops `ufs` and `dental`, which `takes` needs for the choice, from the plans sent back.
      return { data: served.map(({ ufs, dental, ...plan }) => plan) };
    },
  }),
  hub({
    urlBase,
    path: '/rede/prestador/equipe',
    body: named,
    handle: ({ operator, payload }) => ({ data: staffOf(findNamed(operator, payload)) }),
  }),
];
