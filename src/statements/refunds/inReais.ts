import { formatDefaultValue } from '../../core/helpers/values';

/** Without an amount the sign stands alone. */
export const inReais = (valor?: number | string) => `R$ ${formatDefaultValue(valor)}`;
