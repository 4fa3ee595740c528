import { asList } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import type { Acreditacao } from '../types';
import { isNotEmpty } from './texts';

export const hasAcreditacoes = (texto: Talvez<string>): texto is string =>
  typeof texto === 'string' && isNotEmpty(texto);

const formatListaAcreditacoes = (texto: string) => texto.split(',').map((entry) => entry.split(';')[1]);

/** The legends whose codes are in a provider's text, in the order of the legends. */
export function filterAcreditacoes(legendas: Talvez<Acreditacao[]>, texto: Talvez<string>) {
  const codigos = texto ? formatListaAcreditacoes(texto) : [];
  return asList(legendas).filter(({ codigo }) => codigos.includes(String(codigo)));
}
