/*
 * Holds the booths and finds one by its scanned code. The code must match exactly, leading zero
 * included, and an unknown one throws a 404, so callers needn't check for a missing booth.
 */
import { Refusal } from '../../../server/route.ts';

/**
 * The estimated wait is minutesEach times the number of people waiting.
 */
export const booths = [
  {
    code: 'ZLM-CABINE-01',
    titulo: 'Cabine Gaivotas',
    subtitulo: 'Galeria Maré Mansa, piso térreo',
    descricao: 'Avenida das Gaivotas, 1200. Todos os dias, das 8h às 22h.',
    minutesEach: 4,
  },
  // Its code is an EAN-13; it has a long name and no description.
  {
    code: '0200000000424',
    titulo: 'Cabine do Terminal Rodoviário Enseada das Toninhas',
    subtitulo: 'Plataforma B, ao lado do guarda-volumes',
    minutesEach: 25,
  },
];

export function findBooth(code: string) {
  const booth = booths.find((candidate) => candidate.code === code);
  if (!booth)
    throw new Refusal(404, 'Este código não é de uma cabine. Volte e leia o código que fica ao lado da porta.');
  return booth;
}
