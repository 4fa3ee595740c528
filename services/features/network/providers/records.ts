/*
 * Turns a `Provider` into the shapes that the routes send: a result row, a full record, opening
 * hours and staff. Most values are computed from the provider's number, so the row and the record
 * agree without any stored data. `toDetail` starts from `toRow` and reuses its texts, phones and
 * coordinates. Bare providers get empty texts, empty lists or fewer fields.
 */
import { type Offer, type Provider, personName, pick } from './network.ts';

const streets = [
  'Rua das Gaivotas',
  'Avenida do Farol',
  'Rua dos Coqueirais',
  'Alameda Professora Doralice Valdorim de Castrel',
  'Travessa da Maresia',
];
/**
 * Needs an entry for each state in the catalogue's cities; without one, the phone would begin with
 * `(undefined)`.
 */
const areaCodes: Record<string, number> = { MG: 31, PR: 41, SC: 48, SP: 11 };

/** How an operator's register writes a text: Zelumar's has capitals only, and the application changes the case. */
export type Spell = (text: string) => string;

/**
 * -23.5 becomes `-23,500000`, and a missing coordinate becomes an empty text.
 */
const withComma = (degrees?: number) => degrees?.toFixed(6).replace('.', ',') ?? '';
/**
 * Gives undefined, not an empty text, when nothing is left after removing gaps and duplicates.
 */
const distinct = (texts: (string | undefined)[]) => [...new Set(texts)].filter(Boolean).join(', ') || undefined;

/**
 * Number 12 becomes `100012`.
 */
export const idOf = ({ number }: Provider) => String(100000 + number);

export const taxNumberOf = ({ number, isPerson }: Provider) => {
  // Number 1234 is padded to `001234` and split into `001.234`. A person then gets
  // `000.001.234-00`, an establishment `00.001.234/0001-00`.
  const digits = String(number).padStart(6, '0').replace(/^.../, '$&.');
  return isPerson ? `000.${digits}-00` : `00.${digits}/0001-00`;
};

/**
 * Number 12 gives the third street, number 392 and `Sala 105`. Every ninth provider has no house
 * number, and two out of three have no `complemento`, so both must be allowed to be empty.
 */
export function addressOf({ number, district }: Provider, spell: Spell) {
  return {
    endereco: spell(pick(streets, number)),
    numero: number % 9 ? String(20 + ((number * 31) % 1400)) : '',
    complemento: number % 3 ? '' : spell(`Sala ${101 + (number % 8)}`),
    bairro: spell(district.bairro),
  };
}

function phonesOf({ number, city, isBare }: Provider) {
  // Keeps the last four digits, so 12345 ends in `2345` and 7 in `0007`.
  const end = String(number % 10000).padStart(4, '0');
  const fixed = `(${areaCodes[city.uf]}) 3000-${end}`;
  const mobile = `(${areaCodes[city.uf]}) 90000-${end}`;
  // Still a pair, because `toRow` takes it apart into two phones.
  if (isBare) return ['', ''];
  // The pairs repeat every five numbers. For 3, 8 and 13 the first phone is a single space, which
  // is not an empty text and counts as true in a plain test.
  return pick(
    [
      [fixed, mobile],
      [fixed, ''],
      [fixed, mobile],
      [' ', mobile],
      [fixed, ''],
    ],
    number,
  );
}

function notesOf({ number, isPerson, isBare }: Provider) {
  // Entries are separated by commas, and the number after each semicolon is the `codigo` of a
  // legend. The empty text is a person without badges.
  const badges = isPerson ? ['E;2', '', 'E;2,Q;3'] : ['Q;3,A;1', 'A;1,N;4', 'A;1,Q;3,N;4'];
  return {
    acreditacoes: isBare ? '' : pick(badges, number),
    mensagem_alerta: number % 7 === 3 && !isBare ? 'Em reforma: use a entrada lateral, com rampa de acesso.' : null,
  };
}

/** A row of the results. With several offers it names them all. */
export function toRow(provider: Provider, offers: Offer[], spell: Spell) {
  // The texts on specialties come from the `offers` passed in, not from `provider.offers`, so one
  // provider can fill several rows that share an id.
  const { city, position, isPerson, isBare } = provider;
  const [tel, tel_sec] = phonesOf(provider);
  return {
    id: idOf(provider),
    nome: spell(provider.nome),
    esp: spell(distinct(offers.map(({ specialty }) => specialty.descricao)) ?? ''),
    subespec: distinct(offers.map(({ subspecialty }) => subspecialty?.descricao)),
    ...(!isBare && addressOf(provider, spell)),
    cid: `${city.nome}/${city.uf}`,
    lat: withComma(position?.lat),
    lon: withComma(position?.lon),
    tel,
    tel_sec,
    ...notesOf(provider),
    sec_res: isPerson ? 2 : 1,
    acred: null,
  };
}

export function toDetail(provider: Provider, spell: Spell) {
  const { number, nome, city, type, isPerson } = provider;
  // Passes all offers, so the record names every specialty even if the search row showed one.
  const row = toRow(provider, provider.offers, spell);
  const identity = {
    id_prestador: row.id,
    nome_prestador: row.nome,
    cpf_cnpj: taxNumberOf(provider),
    sequencial_endereco: '1',
    id_tipo_prestador: type.classe,
  };
  // A bare provider's record ends here, without even empty address or phone fields.
  if (provider.isBare) return identity;
  return {
    ...identity,
    ...addressOf(provider, spell),
    ...notesOf(provider),
    razao_social: isPerson ? '' : `${nome} Serviços de Saúde Ltda.`,
    tipo_prestador: type.descricao,
    tipo_estabelecimento: isPerson ? 'Consultório isolado' : 'Estabelecimento de saúde',
    regime_atendimento: type.classe === 'HOS' ? 'Ambulatorial e hospitalar' : 'Ambulatorial',
    observacoes: number % 2 ? 'Leve um documento com foto e a carteirinha do plano.' : null,
    nome_responsavel_tecnico: personName(number),
    sigla_conselho_regional: type.dental ? 'CRO' : 'CRM',
    numero_conselho_regional: String(900000 + number),
    acessibilidade: pick(['S', 'S', 'N', ''], number),
    atend_24_horas: ['HOS', 'URG'].includes(type.classe) ? 'S' : 'N',
    especialidade: row.esp,
    subespec: row.subespec,
    nome_cidade: spell(city.nome),
    uf_estado: city.uf,
    telefone_primario: row.tel,
    telefone_secundario: row.tel_sec,
    site_url: isPerson ? 'não possui' : `www.prestador${number}.example`,
    email: `agenda@prestador${number}.example`,
    latitude: row.lat,
    longitude: row.lon,
  };
}

export function hoursOf({ type, isBare }: Provider) {
  // Hospitals and urgent care have one period for all days; other types have three. The `id` below
  // is the position in this list, from 0.
  const periods = ['HOS', 'URG'].includes(type.classe)
    ? [['Todos os dias', '00:00', '23:59']]
    : [
        ['Segunda a sexta, de manhã', '07:30', '12:00'],
        ['Segunda a sexta, à tarde', '13:30', '18:30'],
        ['Sábado', '08:00', '12:00'],
      ];
  if (isBare) return [];
  return periods.map(([titulo_horario, horario_inicial, horario_final], id) => ({
    id,
    titulo_horario,
    horario_inicial,
    horario_final,
  }));
}

/**
 * One person for each offer, so a specialty with three subspecialties appears three times. The
 * first person has the same name and council number as the technical head in `toDetail`, since
 * both use the provider's number. The third has no council number or state, so readers must accept
 * their absence.
 */
export function staffOf({ number, offers, city, type, isPerson }: Provider) {
  if (isPerson) return [];
  return offers.map(({ specialty }, at) => ({
    descricao: specialty.descricao,
    nome_corpo_clinico: personName(number + at),
    sigla_conselho_regional: type.dental ? 'CRO' : 'CRM',
    ...(at !== 2 && { numero_conselho_regional: String(900000 + number + at), uf_conselho_regional: city.uf }),
  }));
}
