import { beneficiariosOf, members } from '../../../data/members.ts';

/** Addresses of the operator's own services. Forms reach them through the form service, never directly. */
export const addresses = {
  planos: 'https://hub.zelumar.example/planos',
  medicos: 'https://hub.zelumar.example/medicos',
  especialidades: 'https://hub.zelumar.example/especialidades',
  carteirinha: 'https://hub.zelumar.example/carteirinha',
  cep: 'https://hub.zelumar.example/cep',
};

export const planos = [
  { codigo: 11, nome: 'Maré Baixa', detalhe: 'Enfermaria, rede regional' },
  { codigo: 12, nome: 'Maré Alta', detalhe: 'Enfermaria, rede estadual' },
  { codigo: 13, nome: 'Mar Aberto', detalhe: 'Apartamento, rede nacional' },
];

export const especialidades = [
  'Alergia e imunologia',
  'Cardiologia',
  'Clínica médica',
  'Dermatologia',
  'Endocrinologia',
  'Fisioterapia',
  'Fonoaudiologia',
  'Gastroenterologia',
  'Geriatria',
  'Ginecologia e obstetrícia',
  'Medicina de família e comunidade',
  'Neurologia',
  'Nutrição',
  'Oftalmologia',
  'Ortopedia e traumatologia',
  'Otorrinolaringologia',
  'Pediatria',
  'Pneumologia',
  'Psicologia',
  'Psiquiatria',
  'Reumatologia',
  'Urologia',
].map((nome, index) => ({ codigo: `E${String(index + 1).padStart(2, '0')}`, nome }));

const first = [
  'Amélia',
  'Bento',
  'Cecília',
  'Davi',
  'Estêvão',
  'Flora',
  'Gaspar',
  'Inês',
  'João',
  'Luísa',
  'Moacir',
  'Zuleica',
];
const last = ['Andorinha', 'Brejaúba', 'Caravelas', 'Dunamar', 'Enseada'];
const districts = ['Centro', 'Praia do Meio', 'Barra Funda do Sul', 'São João'];

export const medicos = first.flatMap((name, row) =>
  last.map((surname, column) => {
    const place = row * last.length + column;
    return {
      registro: 40100 + place,
      pessoa: { nome: `${name} ${surname}` },
      especialidade: especialidades[place % especialidades.length].nome,
      // Some have no unit yet.
      unidade: place % 7 === 3 ? {} : { bairro: districts[place % districts.length] },
    };
  }),
);

/** Her login data lack it. */
const nascimentoDaNina = '2021-01-30';

/** People by card number. Dates come as the form fields hold them: day, month and year in digits. */
export const carteirinhas = Object.fromEntries(
  members
    .filter(({ operator }) => operator === 'zelumar')
    .flatMap(({ payload }) => beneficiariosOf(payload))
    .map(({ dadosPessoais, dadosDoPlano }) => {
      const nascimento = (dadosPessoais?.dataNascimento ?? nascimentoDaNina).split('-').reverse().join('');
      return [dadosDoPlano?.matricula, { pessoa: { nome: dadosPessoais?.nome, nascimento } }];
    }),
);

export const ceps: Record<string, { logradouro: string; cidade: { nome: string; uf: string } }> = {
  '88000100': { logradouro: 'Rua das Gaivotas', cidade: { nome: 'Porto do Sal', uf: 'SC' } },
  '01000200': { logradouro: 'Avenida São João do Mirante', cidade: { nome: 'Serra Clara', uf: 'SP' } },
};
