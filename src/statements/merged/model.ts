import { parseDate } from '../../core/helpers/dates';
import type { Ocorrencia } from '../../requests/types';
import { orderFiltros } from '../../ui/filters/ordering';
import type { SectionByContrato } from '../../ui/lists';
import type { Extratos, TipoExtrato } from './types';

export const isOcorrencia = (registro: object): registro is Ocorrencia =>
  'id_ocorrencia' in registro && Boolean(registro.id_ocorrencia);

export const recordsOf = <Registro>(extratos: Extratos<Registro> = []) => extratos.flatMap(({ data }) => data);

/** Epoch milliseconds; NaN without a readable date. */
export const timeOf = <Registro extends object>(
  registro: Registro | Ocorrencia,
  dateOf: TipoExtrato<Registro>['dateOf'],
) => parseDate(isOcorrencia(registro) ? registro.data_registro : dateOf(registro)).getTime();

/** The id alone is not enough: records of one kind, or of both, may share one. */
export const keyOf = <Registro extends object>(
  registro: Registro | Ocorrencia,
  index: number,
  idOf: TipoExtrato<Registro>['idOf'],
) => `${isOcorrencia(registro) ? registro.id_ocorrencia : idOf(registro)}-${index}`;

/** Requests join the statement of their contract; a contract that has only requests comes after the others. */
export function mergeByContrato<Item>(
  extrato: readonly SectionByContrato<Item>[],
  solicitacoes: readonly SectionByContrato<Item>[],
): SectionByContrato<Item>[] {
  const merged = [...extrato];
  for (const section of solicitacoes) {
    const place = merged.findIndex(({ contrato }) => contrato === section.contrato);
    if (place < 0) merged.push(section);
    else merged[place] = { ...merged[place], data: [...merged[place].data, ...section.data] };
  }
  return merged;
}

/** The newest first, those without a date last. Each date is read once, not at every comparison. */
export function ordenaPorData<Registro extends object>(
  registros: readonly (Registro | Ocorrencia)[],
  dateOf: TipoExtrato<Registro>['dateOf'],
) {
  const dated = registros.map((registro) => ({ registro, time: timeOf(registro, dateOf) }));
  return orderFiltros(dated, 'time', 'Data').map(({ registro }) => registro);
}
