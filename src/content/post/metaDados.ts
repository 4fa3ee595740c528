import { convertToDateTime, EnumDateFormat, formatByFormato, toWrittenClock } from '../../core/helpers/dates';
import type { Talvez } from '../../core/types';
import type { MetaDado } from './types';

export const DATA_EVENTO = 'data_evento';
export const LOCAL_EVENTO = 'endereco';

export const getValorMetaDado = (metaDados: Talvez<MetaDado[]>, chave: string) =>
  Array.isArray(metaDados) ? (metaDados.find((par) => par?.chave === chave)?.valor ?? null) : null;

/** An event has the hour of its place, whatever the phone's time zone. */
export const formatDataEvento = (data: Talvez<string>) =>
  formatByFormato(convertToDateTime(toWrittenClock(data)), EnumDateFormat.dateTime2);
