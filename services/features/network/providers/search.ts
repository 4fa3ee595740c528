/*
 * Answers the provider search, either by name or by specialty and place. The handler checks the
 * request, finds the plan, filters the shared network, splits each provider's offers into rows and
 * sorts them. `check` must run first, because the filters and `distanceOf` rely on the
 * combinations it has let through, such as a `lat` that comes with a `lon`.
 */
import { matches } from '../../../helpers/text.ts';
import { demand, hub } from '../../../server/route.ts';
import type { Read } from '../../../server/shape.ts';
import { distanceKm } from '../catalogue.ts';
import { checkOperator, checkYesOrNo, findPlan, spellOf } from './checks.ts';
import { network, type Offer, type Provider, takes } from './network.ts';
import { toRow } from './records.ts';

const always = {
  idOperadora: 'id',
  idPlano: 'text',
  espagr: 'text',
  secoes: 'text',
  isWeb: 'number',
  isQa: 'text',
} as const;
/**
 * `check` also reads these keys at run time to find out what a search by name may not carry. A
 * filter added here is therefore refused there as well.
 */
const bySpecialty = {
  'lat?': 'text',
  'lon?': 'text',
  'dist?': 'number',
  'idEstado?': 'text',
  'idCidade?': 'any',
  'bairro?': 'any',
  'orderDist?': 'flag',
  'orderAlfa?': 'flag',
  'tip?': 'text',
  'espec?': 'text',
  'subespec?': 'text',
} as const;
const body = { ...always, ...bySpecialty, 'nome?': 'text' } as const;

type Search = Read<typeof body>;

function check(search: Search) {
  const { nome, lat, lon, dist, idEstado, idCidade, bairro, orderDist, orderAlfa } = search;
  checkYesOrNo('espagr', search.espagr);
  checkYesOrNo('secoes', search.secoes);
  demand(search.isWeb === 1 && search.isQa === 'S', '"isWeb" deve ser 1, e "isQa" deve ser "S".');
  if (nome !== undefined) {
    // Adds the question mark to compare with the keys above: `dist` matches `dist?` and is
    // refused. The key alone counts, whatever its value.
    const extra = Object.keys(search).find((name) => `${name}?` in bySpecialty);
    return demand(!extra, `A busca por nome não leva "${extra}".`);
  }
  // Passes for true and false or for false and true. Leaving one out fails too, because undefined
  // equals neither.
  demand(
    orderDist !== undefined && orderAlfa === !orderDist,
    'Um, e só um, de "orderDist" e "orderAlfa" deve ser verdadeiro.',
  );
  // One coordinate without the other fails, since the missing one becomes an empty text. `-23.55`
  // passes and `-23,55` does not.
  if (lat !== undefined || lon !== undefined) {
    demand(
      [lat, lon].every((degrees = '') => /^-?\d+(\.\d+)?$/.test(degrees)),
      '"lat" e "lon" devem ter ponto decimal.',
    );
  }
  // A search by radius. A `dist` of 0 counts as missing here.
  if (!idEstado) return demand(lat && dist, 'Sem "idEstado", a busca leva "lat", "lon" e "dist".');
  demand(dist === undefined, 'A busca por estado não leva "dist".');
  // Both keys must be present even when nothing was chosen; null passes this test, and `fits` then
  // ignores it.
  demand(
    idCidade !== undefined && bairro !== undefined,
    '"idCidade" e "bairro" vão nulos quando não foram escolhidos.',
  );
}

/** A filter that is missing or empty lets everything through. */
const fits = (wanted: unknown, value: string | undefined) => !wanted || String(wanted) === value;

const distanceOf = ({ position }: Provider, { lat, lon }: Search) =>
  position && lat ? distanceKm({ lat: Number(lat), lon: Number(lon) }, position) : undefined;

function isWanted(provider: Provider, search: Search) {
  const { nome, tip, idEstado, idCidade, bairro, dist = 0 } = search;
  const { type, city, district } = provider;
  // A search by name skips the filters below, so it also finds providers without a position.
  if (nome !== undefined) return matches(provider.nome, nome);
  if (!fits(tip, type.classe)) return false;
  // A provider without a position counts as infinitely far, so no radius reaches it.
  if (!idEstado) return (distanceOf(provider, search) ?? Infinity) <= dist;
  return idEstado === city.uf && fits(idCidade, city.codigo_IBGE) && fits(bairro, district.bairro);
}

/** Splits a provider's offers into the rows of the results: one row for all, or one for each specialty. */
function groupOffers({ offers }: Provider, { espec, subespec, espagr }: Search): Offer[][] {
  const found = offers.filter(
    ({ specialty, subspecialty }) => fits(espec, specialty.codigo_CBO) && fits(subespec, subspecialty?.cod_legado),
  );
  const specialties = [...new Set(found.map(({ specialty }) => specialty))];
  // Without the test for length, a provider with no matching offer would still get a row, with no
  // specialty in it. As it is, it falls through to an empty list and disappears from the results.
  if (espagr === 'S' && found.length > 0) return [found];
  // With two specialties, the first having three subspecialties, this gives two rows, of three
  // offers and of one. `S` would give a single row.
  return specialties.map((one) => found.filter(({ specialty }) => specialty === one));
}

const alphabet = new Intl.Collator('pt-BR');
/**
 * Stands for a missing distance in the sort. `Infinity` would not do, because subtracting it from
 * itself gives NaN; two of these give 0.
 */
const FAR = Number.MAX_SAFE_INTEGER;

export const searchRoute = hub({
  urlBase: 'kxHub',
  path: '/rede/busca',
  body,
  handle: ({ operator, payload }) => {
    checkOperator(operator, payload.idOperadora);
    check(payload);
    const plan = findPlan(operator, payload.idPlano);
    // `filter` and `flatMap` make new arrays, so the sort does not reorder the shared network. A
    // search by name has no `orderDist` and is sorted by name.
    const rede = network()
      .filter((provider) => takes(provider, plan) && isWanted(provider, payload))
      .flatMap((provider) =>
        groupOffers(provider, payload).map((offers) => ({
          ...toRow(provider, offers, spellOf(operator)),
          distancia: distanceOf(provider, payload),
        })),
      )
      .sort((a, b) =>
        payload.orderDist ? (a.distancia ?? FAR) - (b.distancia ?? FAR) : alphabet.compare(a.nome, b.nome),
      );
    return { data: { rede } };
  },
});
