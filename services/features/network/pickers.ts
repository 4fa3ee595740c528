import type { Operator } from '../../data/operator.ts';
import { hub, Refusal } from '../../server/route.ts';
import type { Read } from '../../server/shape.ts';
import { cities, distanceKm, plans, states, typesOf } from './catalogue.ts';
import { checkOperator } from './providers/checks.ts';

const ofPlan = { idOperadora: 'id', idPlano: 'text' } as const;
const inRegion = {
  ...ofPlan,
  'idEstado?': 'text',
  'idCidade?': 'any',
  'bairro?': 'any',
  'lat?': 'text',
  'lon?': 'text',
  'dist?': 'number',
} as const;

function plansOf(operator: Operator, { idOperadora }: { idOperadora: string | number }) {
  checkOperator(operator, idOperadora);
  return plans[operator.key];
}

function planOf(operator: Operator, payload: Read<typeof ofPlan>) {
  const plan = plansOf(operator, payload).find(({ codigo_legado }) => codigo_legado === payload.idPlano);
  if (!plan) throw new Refusal(404, 'Não encontramos este plano.');
  return plan;
}

const citiesOf = (operator: Operator, payload: Read<typeof ofPlan> & { idEstado?: string }) => {
  const { ufs } = planOf(operator, payload);
  return cities.filter(({ uf }) => ufs.includes(uf) && uf === (payload.idEstado ?? uf));
};

function districtsIn(operator: Operator, payload: Read<typeof inRegion>) {
  const { idEstado, idCidade, bairro, lat, lon, dist } = payload;
  const isPlace = idEstado && idCidade !== undefined && bairro !== undefined && !lat && !lon && !dist;
  if (!isPlace && (idEstado || !lat || !lon || !dist)) {
    throw new Refusal(400, 'A região leva "idEstado", "idCidade" e "bairro", ou então "lat", "lon" e "dist".');
  }
  return citiesOf(operator, payload)
    .filter(({ codigo_IBGE }) => codigo_IBGE === (idCidade ?? codigo_IBGE))
    .flatMap((city) => city.districts.map((district) => ({ ...district, city })))
    .filter((district) =>
      dist
        ? distanceKm(district, { lat: Number(lat), lon: Number(lon) }) <= dist
        : district.bairro === (bairro ?? district.bairro),
    );
}

function typesIn(operator: Operator, payload: Read<typeof inRegion>) {
  const { dental } = planOf(operator, payload);
  const types = new Set(districtsIn(operator, payload).flatMap(({ city }) => typesOf(city)));
  return [...types].filter((type) => type.dental === dental);
}

function specialtiesIn(operator: Operator, payload: Read<typeof inRegion> & { tpprest?: string }) {
  const types = typesIn(operator, payload).filter(({ classe }) => classe === (payload.tpprest || classe));
  return [...new Set(types.flatMap(({ specialties }) => specialties))].sort((one, other) =>
    one.descricao.localeCompare(other.descricao, 'pt-BR'),
  );
}

export const pickerRoutes = [
  hub({
    urlBase: 'kxHub',
    path: '/rede/planos',
    body: { idOperadora: 'id', 'planos?': 'list' },
    handle: ({ operator, payload }) => ({
      data: plansOf(operator, payload)
        .filter(({ codigo_legado }) => payload.planos?.map(String).includes(codigo_legado) ?? true)
        .map(({ ufs: _ufs, dental: _dental, ...row }) => row),
    }),
  }),
  hub({
    urlBase: 'kxHub',
    path: '/rede/estados',
    body: ofPlan,
    handle: ({ operator, payload }) => ({
      data: states.filter(({ uf }) => planOf(operator, payload).ufs.includes(uf)),
    }),
  }),
  hub({
    urlBase: 'kxHub',
    path: '/rede/cidades',
    body: { ...ofPlan, idEstado: 'text' },
    handle: ({ operator, payload }) => ({
      data: citiesOf(operator, payload).map(({ codigo_IBGE, nome }) => ({ codigo_IBGE, nome })),
    }),
  }),
  hub({
    urlBase: 'kxHub',
    path: '/rede/bairros',
    body: { ...ofPlan, idEstado: 'text', idCidade: 'id' },
    handle: ({ operator, payload }) => ({
      data: citiesOf(operator, payload).find(({ codigo_IBGE }) => codigo_IBGE === payload.idCidade)?.districts ?? [],
    }),
  }),
  hub({
    urlBase: 'kxHub',
    path: '/rede/tipos',
    body: inRegion,
    handle: ({ operator, payload }) => ({
      data: typesIn(operator, payload).map(({ classe, descricao }) => ({ classe, descricao })),
    }),
  }),
  hub({
    urlBase: 'kxHub',
    path: '/rede/especialidades',
    body: { ...inRegion, 'tpprest?': 'text' },
    handle: ({ operator, payload }) => ({
      data: specialtiesIn(operator, payload).map(({ subspecialties, ...row }) => ({
        ...row,
        subespec: subspecialties.length,
      })),
    }),
  }),
  hub({
    urlBase: 'kxHub',
    path: '/rede/subespecialidades',
    body: { ...inRegion, 'tpprest?': 'text', espec: 'id' },
    handle: ({ operator, payload }) => ({
      data:
        specialtiesIn(operator, payload).find(({ codigo_CBO }) => codigo_CBO === payload.espec)?.subspecialties ?? [],
    }),
  }),
];
