import { EnumMeses, formatDefaultDate } from '../../core/helpers/dates';
import { asList } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import type { Chave, Competencia, Transacoes } from './types';

/** Only the year, if the month is missing or unreadable. */
const toTitle = (ano: Talvez<Chave>, mes: Talvez<Chave>) =>
  [ano, EnumMeses[Number.parseInt(String(mes), 10) - 1]].filter(Boolean).join(' - ');

/** "2024-03" reads "2024 - Março". */
export function formatCompetencia(competencia: Talvez<string>): string {
  const [ano, mes] = String(competencia ?? '').split('-');
  return toTitle(ano, mes);
}

export const mapExtratoPagamento = (extrato: Talvez<{ competencias?: Talvez<Competencia[]> }>) =>
  asList(extrato?.competencias).map(({ ano, mes, valorTotal, periodos }) => ({
    nome: toTitle(ano, mes),
    valorTotal,
    data: asList(periodos).map((pagamento) => ({
      ...pagamento,
      dataPagamento: formatDefaultDate(pagamento.dataPagamento) || '-',
    })),
  }));

export const mapGrupos = ({ registros }: Transacoes) =>
  asList(registros).map((grupo) => ({ ...grupo, data: asList(grupo.valores) }));

function getValorFromFormatedValue(valor: Talvez<string>) {
  if (!valor) return { decimal: 0, centavos: 0 };
  const [decimal, centavos] = valor.split(',');
  return { decimal: decimal || '0', centavos: centavos || '00' };
}

/** For a screen that draws the reais and the cents of an amount in two sizes. The amount has a decimal comma. */
export const getValorDecimal = (valor: Talvez<string>) => getValorFromFormatedValue(valor).decimal;
export const getValorCentavos = (valor: Talvez<string>) => getValorFromFormatedValue(valor).centavos;
