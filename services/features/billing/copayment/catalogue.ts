export interface Service {
  tipo: keyof typeof serviceTypes;
  codigo: string;
  descricao: string;
  executante?: string;
  local?: string;
  /** Reais for one unit: the service, and the member's share of it. */
  valor: number;
  parte: number;
}

export const serviceTypes = {
  1: 'Consultas',
  2: 'Exames de imagem',
  3: 'Terapias',
  4: 'Pronto atendimento',
  5: 'Exames laboratoriais',
  6: 'Odontologia',
  7: 'Procedimentos ambulatoriais',
  8: 'Materiais e medicamentos de uso ambulatorial',
};

const clinic = 'Clínica Enseada Mansa';
const hospital = 'Hospital Farol das Gaivotas';
const laboratory = { executante: 'Laboratório Concha Clara', local: 'Posto de coleta da Praça dos Sargaços' };

export const catalogue = {
  consulta: {
    tipo: 1,
    codigo: '90010012',
    descricao: 'Consulta em consultório',
    executante: 'Dra. Iolanda Maresquim',
    local: clinic,
    valor: 180,
    parte: 54,
  },
  video: {
    tipo: 1,
    codigo: '90010047',
    descricao: 'Consulta por vídeo',
    executante: 'Dr. Tibério Alvarrocha',
    valor: 110,
    parte: 33,
  },
  ressonancia: {
    tipo: 2,
    codigo: '90020316',
    descricao:
      'Ressonância magnética da coluna lombossacra com contraste, incluindo sequências dinâmicas e reconstrução',
    executante: 'Dr. Aristeu Valdemouro',
    local: 'Centro de Diagnóstico por Imagem Ponta do Cabo Sereno, unidade Avenida das Jangadas',
    valor: 1240.5,
    parte: 120,
  },
  ultrassom: {
    tipo: 2,
    codigo: '90020122',
    descricao: 'Ultrassonografia do abdome',
    executante: 'Dra. Celina Bravamar',
    local: hospital,
    valor: 215.8,
    parte: 64.74,
  },
  fisioterapia: {
    tipo: 3,
    codigo: '90030160',
    descricao: 'Sessão de fisioterapia',
    executante: 'Noêmia Tarrafal',
    local: 'Espaço Vento Leste',
    valor: 75,
    parte: 22.5,
  },
  urgencia: {
    tipo: 4,
    codigo: '90040039',
    descricao: 'Atendimento de urgência',
    executante: 'Dr. Evaristo Penhaverde',
    local: hospital,
    valor: 260,
    parte: 78,
  },
  hemograma: { tipo: 5, codigo: '90050361', descricao: 'Hemograma completo', ...laboratory, valor: 42.9, parte: 12.87 },
  vitamina: {
    tipo: 5,
    codigo: '90050830',
    descricao: 'Dosagem de vitamina D',
    ...laboratory,
    valor: 118.4,
    parte: 35.52,
  },
  limpeza: {
    tipo: 6,
    codigo: '90060198',
    descricao: 'Limpeza e aplicação de flúor',
    executante: 'Dra. Zuleica Madrepérola',
    local: 'Consultório Riso de Areia',
    valor: 140,
    parte: 42,
  },
  sutura: {
    tipo: 7,
    codigo: '90070794',
    descricao: 'Sutura de pequeno ferimento',
    executante: 'Dr. Evaristo Penhaverde',
    local: hospital,
    valor: 126,
    parte: 37.8,
  },
  compressa: {
    tipo: 8,
    codigo: '90080025',
    descricao: 'Compressa de gaze estéril',
    executante: hospital,
    local: hospital,
    valor: 3.75,
    parte: 1.125,
  },
  estorno: {
    tipo: 1,
    codigo: '90010012',
    descricao: 'Estorno de consulta cobrada em duplicidade',
    executante: 'Dra. Iolanda Maresquim',
    local: clinic,
    valor: -180,
    parte: -54,
  },
} satisfies Record<string, Service>;

/** A service, the day of the month, the person's position in the family, and the quantity. */
export type Use = [service: keyof typeof catalogue, day: number, person: number, quantity?: number];

const ordinary: Use[][] = [
  [
    ['consulta', 1, 0],
    ['hemograma', 1, 0],
    ['video', 9, 1],
    ['limpeza', 17, 0],
  ],
  [
    ['consulta', 5, 1],
    ['ultrassom', 12, 1],
    ['fisioterapia', 20, 0, 2],
  ],
  [['consulta', 14, 0]],
];

/** Months with special cases, by how many months ago they were. */
const special: Record<number, Use[] | undefined> = {
  // All eight service types, and a unit value with three decimals.
  1: [
    ['consulta', 1, 0],
    ['hemograma', 3, 0],
    ['vitamina', 3, 0],
    ['ressonancia', 8, 1],
    ['consulta', 6, 1],
    ['fisioterapia', 15, 1, 4],
    ['urgencia', 19, 2],
    ['sutura', 19, 2],
    ['compressa', 19, 2, 14],
    ['consulta', 22, 3],
    ['video', 25, 0],
    ['limpeza', 27, 0],
  ],
  // A credit.
  2: [
    ['consulta', 2, 0],
    ['ultrassom', 7, 0],
    ['fisioterapia', 11, 0, 3],
    ['estorno', 16, 1],
    ['video', 23, 3],
  ],
  // The credit cancels the charge.
  3: [
    ['consulta', 4, 0],
    ['estorno', 18, 0],
  ],
  4: [],
};

export const usesOf = (monthsAgo: number): Use[] =>
  monthsAgo < 0 ? [] : (special[monthsAgo] ?? ordinary[monthsAgo % ordinary.length]);
