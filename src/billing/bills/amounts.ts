import { formatDefaultValue } from '../../core/helpers/values';
import type { Valor } from './types';

/** Unlike the kit's lists, a bill shows an amount of zero. */
export const formatValor = (valor: Valor) => `R$ ${formatDefaultValue(valor)}`;

/** The two parts of the big amount. */
export function getValor(valor: Valor) {
  const [inteiro, centavos] = (Number(valor) || 0).toFixed(2).split('.');
  return { inteiro, centavos };
}
