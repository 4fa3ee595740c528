// What the network's pickers offer, and what its providers refer to.

export interface Plan {
  id: number;
  /** The members' `idPlano`, as text. */
  codigo_legado: string;
  descricao: string;
  registro_plano_ANS?: string;
  classificacao_fins_comercializacao?: string;
  situacao_plano_comercializacao: string;
  /** The states in which the plan is accepted. */
  ufs: string[];
  /** A dental plan covers dentists only. */
  dental?: boolean;
}

const plan = (code: number, descricao: string, ufs: string[], more?: Partial<Plan>): Plan => ({
  id: 7000 + code,
  codigo_legado: String(code),
  descricao,
  registro_plano_ANS: `000.${code}/00-0`,
  classificacao_fins_comercializacao: 'Individual ou familiar',
  situacao_plano_comercializacao: 'Ativo',
  ufs,
  ...more,
});

const everywhere = ['MG', 'PR', 'SC', 'SP'];
const company = { classificacao_fins_comercializacao: 'Coletivo empresarial' };

/** By the operator's key. */
export const plans: Record<string, Plan[]> = {
  zelumar: [
    plan(101, 'Zelumar Maré Alta Enfermaria', everywhere, company),
    plan(102, 'Zelumar Sorriso', ['PR', 'SC'], { dental: true }),
    plan(103, 'Zelumar Maré Baixa', ['SC']),
    plan(104, 'Zelumar Cooperados Apartamento Nacional com Coparticipação', everywhere, company),
    plan(105, 'Zelumar Farol', ['SC', 'SP'], {
      registro_plano_ANS: undefined,
      situacao_plano_comercializacao: 'Ativo com comercialização suspensa',
    }),
  ],
  brisalva: [
    plan(201, 'Brisalva Essencial', ['SC']),
    plan(202, 'Brisalva Bem-Estar', ['PR', 'SC', 'SP']),
    plan(203, 'Brisalva Empresas', everywhere, company),
  ],
};

export interface District {
  bairro: string;
  lat: number;
  lon: number;
}

export interface City {
  uf: string;
  codigo_IBGE: string;
  nome: string;
  districts: District[];
}

export const states = [
  { id: 31, uf: 'MG', nome: 'Minas Gerais' },
  { id: 41, uf: 'PR', nome: 'Paraná' },
  { id: 42, uf: 'SC', nome: 'Santa Catarina' },
  { id: 35, uf: 'SP', nome: 'São Paulo' },
];

/** The first district is the centre; the others lie around it, a few kilometres away. */
const city = (uf: string, codigo_IBGE: string, nome: string, lat: number, lon: number, others: string[] = []) => ({
  uf,
  codigo_IBGE,
  nome,
  districts: ['Centro', ...others].map((bairro, at) => ({
    bairro,
    lat: lat + 0.008 * at * Math.cos(at * 2),
    lon: lon + 0.008 * at * Math.sin(at * 2),
  })),
});

const words = (text: string) => text.split(', ');
const beginnings = words(
  'Água, Aldeia, Barra, Campina, Capela, Chapada, Colina, Estância, Fonte, Lagoa, Mata, Ponte, Ribeira, Serra, Várzea, Vereda, Vila',
);
const middles = words('Alta, Bela, Clara, Dourada, Funda, Mansa, Nova, Serena, Velha, Verde');
const endings = words('das Garças, de Minas, do Ipê, do Norte, do Sul');

/** 850 invented towns, for a very long list. */
const towns = beginnings
  .flatMap((first) => middles.flatMap((second) => endings.map((third) => `${first} ${second} ${third}`)))
  .map((nome, at) => city('MG', String(3190000 + at), nome, -17 - (at % 34) / 8, -43 - Math.floor(at / 34) / 7));

export const cities: City[] = [
  city('SC', '4202404', 'Blumenau', -26.9194, -49.0661, ['Garcia', 'Velha']),
  city('SC', '4205407', 'Florianópolis', -27.5954, -48.548, ['Agronômica', 'Córrego Grande', 'Estreito', 'Trindade']),
  city('SC', '4209102', 'Joinville', -26.3045, -48.8487, ['América', 'Glória']),
  city('SC', '4216602', 'São José', -27.6136, -48.6366, ['Campinas', 'Kobrasol']),
  city('PR', '4106902', 'Curitiba', -25.4284, -49.2733, ['Água Verde', 'Batel']),
  city('PR', '4113700', 'Londrina', -23.3045, -51.1696),
  city('SP', '3548500', 'Santos', -23.9608, -46.3336, ['Gonzaga']),
  city('SP', '3550308', 'São Paulo', -23.5505, -46.6333, ['Bela Vista', 'Moema', 'Pinheiros', 'Santana']),
  ...towns,
];

export interface Specialty {
  codigo_CBO: string;
  codigo_legado: string;
  descricao: string;
  subspecialties: { cod_legado: string; descricao: string }[];
}

const specialty = (codigo_CBO: string, descricao: string, subspecialties: string[] = []): Specialty => ({
  codigo_CBO,
  codigo_legado: `E${codigo_CBO.slice(-3)}`,
  descricao,
  subspecialties: subspecialties.map((name, at) => ({ cod_legado: `${codigo_CBO}-${at + 1}`, descricao: name })),
});

const cardiology = specialty('225120', 'Cardiologia', ['Arritmias', 'Cardiologia pediátrica']);
const general = specialty('225125', 'Clínica médica');
const dermatology = specialty('225135', 'Dermatologia');
const gynaecology = specialty('225250', 'Ginecologia e obstetrícia');
const eyes = specialty('225265', 'Oftalmologia');
const orthopaedics = specialty('225270', 'Ortopedia e traumatologia', ['Coluna', 'Joelho', 'Mão']);
const paediatrics = specialty('225124', 'Pediatria');
const psychiatry = specialty('225133', 'Psiquiatria');
const analyses = specialty('225335', 'Análises clínicas');
const imaging = specialty('225320', 'Radiologia e diagnóstico por imagem');
const dentistry = specialty('223208', 'Odontologia geral');
const orthodontics = specialty('223240', 'Ortodontia');

export interface ProviderType {
  classe: string;
  descricao: string;
  specialties: Specialty[];
  dental?: boolean;
}

export const providerTypes: ProviderType[] = [
  {
    classe: 'CON',
    descricao: 'Consultórios e clínicas',
    specialties: [cardiology, general, dermatology, gynaecology, eyes, orthopaedics, paediatrics, psychiatry],
  },
  { classe: 'HOS', descricao: 'Hospitais', specialties: [cardiology, general, gynaecology, orthopaedics, paediatrics] },
  { classe: 'LAB', descricao: 'Laboratórios e exames', specialties: [analyses, imaging] },
  { classe: 'URG', descricao: 'Pronto atendimento', specialties: [general, orthopaedics, paediatrics] },
  { classe: 'ODO', descricao: 'Dentistas', specialties: [dentistry, orthodontics], dental: true },
];

/** The small towns have no hospital. */
export const typesOf = ({ uf }: City) => providerTypes.filter(({ classe }) => uf !== 'MG' || classe !== 'HOS');

interface Point {
  lat: number;
  lon: number;
}

export function distanceKm(from: Point, to: Point) {
  const radians = Math.PI / 180;
  const east = (to.lon - from.lon) * Math.cos(((from.lat + to.lat) / 2) * radians);
  return 6371 * radians * Math.hypot(to.lat - from.lat, east);
}
