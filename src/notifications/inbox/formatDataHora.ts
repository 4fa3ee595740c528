import { EnumDateFormat, formatByFormato, parseDate } from '../../core/helpers/dates';
import type { Talvez } from '../../core/types';

/** When a message was sent. Empty for a date that can't be read. */
export function formatDataHora(enviada: Talvez<string>) {
  const moment = parseDate(enviada);
  if (Number.isNaN(moment.getTime())) return { data: '', hora: '' };
  const day = formatByFormato(moment, EnumDateFormat.date);
  const today = formatByFormato(new Date(), EnumDateFormat.date);
  return { data: day === today ? 'Hoje' : day, hora: formatByFormato(moment, EnumDateFormat.hourMinutes) };
}
