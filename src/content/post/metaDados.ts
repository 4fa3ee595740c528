import { convertToDateTime, EnumDateFormat, formatByFormato, toWrittenClock } from '../../core/helpers/dates';
import type { Talvez } from '../../core/types';
import type { MetaDado } from './types';

const DATA_EVENTO = 'data_evento';
const LOCAL_EVENTO = 'endereco';

const getValorMetaDado = (metaDados: Talvez<MetaDado[]>, chave: string) =>
  Array.isArray(metaDados) ? (metaDados.find((par) => par?.chave === chave)?.valor ?? null) : null;

/** An event's place, and its start by the clock there: the one in the text, whatever time zone follows it. */
export const readEvento = (metaDados: Talvez<MetaDado[]>) => ({
  local: getValorMetaDado(metaDados, LOCAL_EVENTO),
  data: toWrittenClock(getValorMetaDado(metaDados, DATA_EVENTO)),
});

export const formatDataEvento = (data: Talvez<string>) =>
  formatByFormato(convertToDateTime(data), EnumDateFormat.dateTime2);
