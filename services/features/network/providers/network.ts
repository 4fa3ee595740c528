/*
 * Builds the list of invented providers that search and detail share. `buildNetwork` walks through
 * the cities and districts of the catalogue and then fills one city up to `CROWD`; `network` keeps
 * the result for later calls. Nothing is random: a provider's name and position follow from its
 * number and district, so the same catalogue gives the same network at each start.
 */
import {
  type City,
  cities,
  type District,
  type Plan,
  type ProviderType,
  providerTypes,
  type Specialty,
  typesOf,
} from '../catalogue.ts';

/**
 * One specialty, paired with one of its subspecialties if it has any. Several offers of a provider
 * can therefore share the same `specialty` object, and `groupOffers` relies on that identity.
 */
export interface Offer {
  specialty: Specialty;
  subspecialty?: Specialty['subspecialties'][number];
}

export interface Provider {
  /** Counts from 1. The provider's other data are computed from it. */
  number: number;
  nome: string;
  isPerson: boolean;
  /** True if the operator knows little more than the name. */
  isBare: boolean;
  type: ProviderType;
  offers: Offer[];
  city: City;
  district: District;
  /**
   * Undefined for a provider that is on no map; such a provider has no distance and cannot match a
   * search by radius.
   */
  position?: { lat: number; lon: number };
}

/**
 * Wraps around the end of the list: with five entries, 7 gives index 2. An empty list gives
 * undefined.
 */
export const pick = <T>(list: T[], at: number) => list[at % list.length];

const words = (text: string) => text.split(', ');
const firstNames = words(
  'Helena, Otávio, Lívia, Renato, Cecília, Davi, Isadora, Murilo, Tereza, Vicente, Luana, Bento, Yara',
);
const middleNames = words(
  'Valdorim, Corvalhes, Bragante, Quintelar, Sarmentel, Ondeval, Pradoval, Tavarém, Lunardel, Mirandal, Jorvane',
);
const lastNames = words(
  'Albuquerim, Barcelar, de Castrel, Dornelim, Esteval, Figueiral, Gouvel, Honoral, Ivarés, Lacerval, Monteval, Noronhel, Olivarim, Pimentar, Queiral, da Rovena, Serpal',
);
const placeNames = words(
  'Enseada Serena, Pedra Clara, Vale das Garças, Ponte do Ipê, Brisa do Farol, Lagoa Mansa, Jardim das Conchas, Mirante Azul, Costa da Aurora, Fonte Dourada, Vereda do Sol',
);
const kinds: Record<string, string> = {
  CON: 'Clínica',
  HOS: 'Hospital',
  LAB: 'Laboratório',
  URG: 'Pronto Atendimento',
  ODO: 'Odontologia',
};

/**
 * The lists have 13, 11 and 17 names, which share no divisor, so a full name returns only after
 * 2431 numbers. Adding or removing a name can shorten that cycle a lot.
 */
export const personName = (at: number) => `${pick(firstNames, at)} ${pick(middleNames, at)} ${pick(lastNames, at)}`;

const offersOf = (specialty: Specialty): Offer[] =>
  specialty.subspecialties.length > 0
    ? specialty.subspecialties.map((subspecialty) => ({ specialty, subspecialty }))
    : [{ specialty }];

const [offices] = providerTypes;
/**
 * Taken by position, so reordering the first type's specialties in the catalogue changes what the
 * crowd offers.
 */
const [, general] = offices.specialties;

/** A search for general practice in this city's offices finds `CROWD` providers. */
const crowdedCity = 'São Paulo';
const CROWD = 2000;

function buildNetwork(): Provider[] {
  const all: Provider[] = [];

  function add(city: City, district: District, type: ProviderType, offers: Offer[], more: Partial<Provider> = {}) {
    // Numbers follow the order of the `add` calls. A call inserted early shifts all later numbers,
    // and with them ids, tax numbers, names and phones.
    const number = all.length + 1;
    // The distance from the district's centre, in degrees. The square root spreads the points
    // evenly over the circle instead of crowding them in the middle. Number 1 gives 37/101 + 0.02,
    // or about 0.386, whose root 0.62 makes 0.0037 outside the crowded city.
    const reach = (city.nome === crowdedCity ? 0.04 : 0.006) * Math.sqrt(((number * 37) % 101) / 101 + 0.02);
    const position = { lat: district.lat + reach * Math.cos(number), lon: district.lon + reach * Math.sin(number) };
    const nome = more.isPerson ? personName(number) : `${kinds[type.classe]} ${pick(placeNames, number)}`;
    // `more` comes last so that it can replace the defaults, including `position` with undefined.
    all.push({ number, nome, isPerson: false, isBare: false, type, offers, city, district, position, ...more });
  }

  for (const city of cities) {
    for (const district of city.districts) {
      for (const type of typesOf(city)) add(city, district, type, type.specialties.flatMap(offersOf));
      // Cities in MG get establishments but no persons, and the same test below leaves out the
      // bare provider.
      if (city.uf === 'MG') continue;
      for (const specialty of offices.specialties)
        add(city, district, offices, offersOf(specialty), { isPerson: true });
    }
    if (city.uf === 'MG') continue;
    // First in the alphabet, and on no map.
    const bare = { nome: 'Abel Quintelar', isPerson: true, isBare: true, position: undefined };
    add(city, city.districts[0], offices, offices.specialties.slice(0, 2).flatMap(offersOf), bare);
  }

  for (const city of cities.filter(({ nome }) => nome === crowdedCity)) {
    const isFound = (one: Provider) =>
      one.city === city && one.type === offices && one.offers.some(({ specialty }) => specialty === general);
    // Starts from the providers that already match, so the total comes to `CROWD`, not `CROWD`
    // more. Each one added must itself satisfy `isFound`, or the count would be wrong.
    for (let count = all.filter(isFound).length; count < CROWD; count++) {
      add(city, pick(city.districts, count), offices, offersOf(general), { isPerson: true });
    }
  }
  return all;
}

let built: Provider[] | undefined;

/** Every district has all types of its city, with all their specialties. Made at the first call, and never changed. */
export function network() {
  built ??= buildNetwork();
  // Callers receive the shared array itself, not a copy, so they must filter or copy it before
  // sorting.
  return built;
}

/**
 * Both sides go through `Boolean` so that a missing `dental` equals false. A dental plan thus
 * takes dental types only, and other plans take none of them.
 */
export const takes = ({ city, type }: Provider, plan: Plan) =>
  plan.ufs.includes(city.uf) && Boolean(plan.dental) === Boolean(type.dental);
