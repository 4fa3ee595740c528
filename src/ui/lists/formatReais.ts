import { formatDefaultValue, toNumber } from '../../core/helpers/values';

/** An amount such as "R$ 1.234,50"; an empty text for zero or a missing amount. */
export const formatReais = (amount: number | string | null | undefined) =>
  toNumber(amount, 0) === 0 ? '' : `R$ ${formatDefaultValue(amount)}`;
