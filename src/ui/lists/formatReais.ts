import { formatDefaultValue } from '../../core/helpers/values';

/** An amount such as "R$ 1.234,50"; an empty text for zero or a missing amount. */
export const formatReais = (amount: number | string | null | undefined) =>
  amount && Number(amount) !== 0 ? `R$ ${formatDefaultValue(amount)}` : '';
