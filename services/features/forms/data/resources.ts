export interface ResourceRecord {
  code: string;
  description: string;
  [campo: string]: string | number;
}

export interface Resource {
  id: string;
  /** Fields that the conditions of a query narrow, in the order in which they come. */
  groups: string[];
  subgroups: string[];
  records: ResourceRecord[];
}

const cities = {
  SC: [
    'Porto do Sal',
    'Enseada Velha',
    'Vila Araucária',
    'São Joaquim das Dunas',
    'Pedra Branca do Sul',
    'Águas Mansas',
  ],
  SP: ['Serra Clara', 'São Bento do Mirante', 'Jardim das Figueiras', 'Campo Novo', 'Ilha Comprida do Norte'],
  BA: ['Coqueiral', 'Santa Rita do Dendê', 'Morro do Farol', 'Itaúna da Praia'],
  AM: ['Igarapé Fundo'],
};

const regions: Record<string, string> = { SC: 'Sul', SP: 'Sudeste', BA: 'Nordeste', AM: 'Norte' };

const exams = ['Raio X', 'Ultrassonografia', 'Tomografia', 'Ressonância magnética', 'Avaliação clínica', 'Biópsia'];
const parts =
  `abdome,braço direito,braço esquerdo,coluna cervical,coluna lombar,coração,coxa direita,coxa esquerda,crânio,
face,fígado,joelho direito,joelho esquerdo,mão direita,mão esquerda,ombro direito,ombro esquerdo,pé direito,pé esquerdo,
pulmões,punho direito,punho esquerdo,quadril,rins,tireoide,tornozelo direito,tornozelo esquerdo`.split(/,\s*/);

export const resources = {
  cidades: {
    id: '5f4101aa0000000000000001',
    groups: ['uf'],
    subgroups: ['regiao'],
    records: Object.entries(cities).flatMap(([uf, names]) =>
      names.map((description, index) => ({ code: `${uf}${index + 1}`, description, uf, regiao: regions[uf] })),
    ),
  },
  procedimentos: {
    id: '5f4101aa0000000000000002',
    groups: ['grupo'],
    subgroups: [],
    records: exams.flatMap((exam, row) =>
      parts.map((part, column) => ({
        code: String(40_000 + row * 100 + column),
        description: `${exam}: ${part}`,
        grupo: row + 1,
      })),
    ),
  },
} satisfies Record<string, Resource>;

export const findResource = (id: string): Resource | undefined =>
  Object.values(resources).find((resource) => resource.id === id);
