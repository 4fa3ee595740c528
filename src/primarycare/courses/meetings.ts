import { differenceInHour, differenceInMinutes } from '../../core/helpers/dates';
import type { Codigo } from '../types';
import type { DadosEncontro, Modulo } from './types';

/** The modules in the order of their first meetings. Meetings without a module are left out. */
export function groupByModulo(encontros: DadosEncontro[]): Modulo[] {
  const modulos = new Map<Codigo, Modulo>();
  for (const encontro of encontros) {
    const { codigoModulo, titulo } = encontro.modulo ?? {};
    if (!codigoModulo) continue;
    const modulo = modulos.get(codigoModulo) ?? { codigoModulo, titulo, encontros: [] };
    modulo.encontros.push(encontro);
    modulos.set(codigoModulo, modulo);
  }
  return [...modulos.values()];
}

/** "60m" up to an hour, then "1.5h", unrounded. */
export function formatDuracao({ dataInicio, dataFim }: DadosEncontro) {
  const minutes = differenceInMinutes(dataFim ?? '', dataInicio ?? '');
  if (Number.isNaN(minutes)) return undefined;
  return minutes > 60 ? `${minutes / 60}h` : `${minutes}m`;
}

export function formatHorasInteiras({ dataInicio, dataFim }: DadosEncontro) {
  const hours = differenceInHour(dataFim ?? '', dataInicio ?? '');
  return Number.isNaN(hours) ? undefined : `${hours}h`;
}
