export interface Programme {
  codigo: number;
  titulo: string;
  grupos: { codigo: number; titulo: string; descricao?: string }[];
}

export const heart: Programme = {
  codigo: 7,
  titulo: 'Viver Bem',
  grupos: [
    {
      codigo: 71,
      titulo: 'Pressão em dia',
      descricao: 'Medidas em casa, consultas regulares e ajustes na rotina para manter a pressão sob controle.',
    },
    {
      codigo: 72,
      titulo: 'Diabetes sob controle',
      descricao: 'Acompanhamento da glicemia, da alimentação e dos cuidados com os pés e os olhos.',
    },
  ],
};

export const movement: Programme = {
  codigo: 8,
  titulo: 'Corpo em Movimento',
  grupos: [
    { codigo: 81, titulo: 'Coluna sem dor', descricao: 'Exercícios orientados para a dor nas costas que não passa.' },
  ],
};

/** By `chaveUnica`. Everybody else, such as Caio, Nina and Bento, is not enrolled. */
export const enrolledAtFirst: Record<string, Programme[]> = {
  '4101-0001': [heart, movement],
  '4101-0005': [{ ...movement, grupos: [] }],
  '4202-0001': [heart],
};
