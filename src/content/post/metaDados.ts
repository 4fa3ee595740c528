import {
  convertToDateTime,
  EnumDateFormat,
  formatByFormato,
  toPhoneClock,
  toWrittenClock,
} from '../../core/helpers/dates';
import type { Talvez } from '../../core/types';
import type { MetaDado } from './types';

export const DATA_EVENTO = 'data_evento';
export const LOCAL_EVENTO = 'endereco';

export const getValorMetaDado = (metaDados: Talvez<MetaDado[]>, chave: string) =>
  Array.isArray(metaDados) ? (metaDados.find((par) => par?.chave === chave)?.valor ?? null) : null;

/** An event has the hour of its place, whatever the phone's time zone. No event's place has the clock of UTC. */
export const clockOfEvento = (data: Talvez<string>) =>
  /Z$/i.test(data ?? '') ? toPhoneClock(data) : toWrittenClock(data);

export const formatDataEvento = (data: Talvez<string>) =>
  formatByFormato(convertToDateTime(clockOfEvento(data)), EnumDateFormat.dateTime2);
