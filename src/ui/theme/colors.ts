const palette = {
  azul1B: '#1B8BD9',
  cinza88: '#888888',
  cinza8E: '#8E8E93',
  cinzaEE: '#EEEEEE',
  cinzaDD: '#DDDDDD',
  cinzaF6: '#F6F6F6',
  cinzaF2: '#F2F2F2',
  cinza55: '#555555',
  cinza77: '#777777',
  cinzaAA: '#AAAAAA',
  cinzaCC: '#CCCCCC',
  cinza1A: '#FFFFFF1A',
  preto33: '#333333',
  preto44: '#444444',
  preto00: '#000000',
  vermelhoFD: '#FD0D1B',
  vermelhoE3: '#E33333',
  vermelhoFF: '#FF0000',
  disable: '#EEEEEE',
  subtitle: '#888888',
  line: '#DDDDDD',
  background: '#F6F6F6',
  branco: '#FFFFFF',
  verde: '#5BCE5B',
  verde09: '#09B531',
  amareloE8: '#E8AA00',
  amareloFD: '#FDF8EB',
};

/** The fixed colours, which are the same for all operators. */
export const getColors = () => palette;

const alphaDigits = Array.from({ length: 101 }, (_, percent) =>
  Math.round((percent * 255) / 100)
    .toString(16)
    .toUpperCase()
    .padStart(2, '0'),
);

/** Adds an opacity in whole percent to a six-digit colour. Without a colour it is black. */
export const applyAlpha = (color?: string, percent?: number) =>
  `${color || '#000000'}${alphaDigits[percent ?? 100] ?? 'FF'}`;
