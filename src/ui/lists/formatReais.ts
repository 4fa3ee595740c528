import { formatDefaultValue } from '../../core/helpers/values';

/** An amount in reais with its sign; nothing for no amount and for zero. */
export const formatReais = (amount: number | string | null | undefined) =>
  amount && Number(amount) !== 0 ? `R$ ${formatDefaultValue(amount)}` : '';
