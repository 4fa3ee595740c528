import { toPosition } from '../core/helpers/values';
import type { Talvez } from '../core/types';
import type { MapaParams } from './routes';
import type { Endereco, LocalAtendimento } from './types';

const join = (...parts: Talvez<string | number>[]) => parts.filter(Boolean).join(', ');

/** "Rua das Gaivotas, 120, Centro, Porto Manso - SC"; a missing part is left out with its separator. */
function toOneLine(given: Talvez<Endereco>): string {
  const { endereco, numero, bairro, cidade, estado } = given ?? {};
  return [join(endereco, numero, bairro, cidade), estado].filter(Boolean).join(' - ');
}

/** "Porto Manso, Centro" over "Rua das Gaivotas, 120". */
export function toAddressLines(given: Talvez<Endereco>) {
  const { endereco, numero, bairro, cidade } = given ?? {};
  return [join(cidade, bairro), join(endereco, numero)];
}

/** What the map screen needs; nothing for a place without coordinates. */
export function toMapaParams(local: Talvez<LocalAtendimento>): MapaParams | undefined {
  const coords = toPosition(local?.endereco?.latitude, local?.endereco?.longitude);
  return coords && { titulo: local?.descricao, endereco: toOneLine(local?.endereco), marker: { coords } };
}
