import { formatDefaultDate } from '../../../core/helpers/dates';
import { formatDefaultValue } from '../../../core/helpers/values';
import type { Talvez } from '../../../core/types';
import { formatValorMonetario } from '../model/amounts';
import { getLabelTipoUsuario } from '../model/grouping';
import type { Versao } from '../types';

export const EnumTipoDados = { valor: 1, quantidade: 2, data: 3, tipoBeneficiario: 4 } as const;

/** The text of a record's field. Without a known type it is the value itself. */
export function formatByType(tipo: number | undefined, valor: Talvez<string | number>, versao: Versao = 1): string {
  switch (tipo) {
    case EnumTipoDados.valor:
      return formatValorMonetario(valor, versao);
    case EnumTipoDados.quantidade:
      return `${formatDefaultValue(valor)} ${Number(valor) > 1 ? 'unidades' : 'unidade'}`;
    case EnumTipoDados.data:
      return formatDefaultDate(String(valor ?? ''));
    case EnumTipoDados.tipoBeneficiario:
      return getLabelTipoUsuario(valor);
    default:
      return String(valor ?? '');
  }
}
