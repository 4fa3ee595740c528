import { convertToDateTime, isDatePast, newDateTime } from '../../core/helpers/dates';
import { asList } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import { DATA_EVENTO, getValorMetaDado, LOCAL_EVENTO } from '../post/metaDados';
import type { Post } from '../post/types';

export interface Evento {
  id: number;
  /** Day and time in the phone's zone. */
  data: string | null;
  local: string | null;
  descricao?: string;
  /** Set while the event is still to come. */
  ativo?: true;
}

export interface ListaEventos {
  publicacoes?: Talvez<Post[]>;
}

/** An event without a time lasts all day. One whose date can't be read isn't called past. */
function isOver(data: string | null): boolean {
  const start = convertToDateTime(data);
  return start ? start.getTime() <= newDateTime() : !data || isDatePast(data);
}

function toEvento({ id, titulo, metaDados }: Post): Evento {
  const data = getValorMetaDado(metaDados, DATA_EVENTO);
  const evento = { id, data, local: getValorMetaDado(metaDados, LOCAL_EVENTO), descricao: titulo };
  return isOver(data) ? evento : { ...evento, ativo: true };
}

export function formatEventList({ publicacoes }: ListaEventos) {
  const eventos = asList(publicacoes).map(toEvento);
  return [
    { nome: 'Próximos eventos', data: eventos.filter(({ ativo }) => ativo) },
    { nome: 'Eventos anteriores', data: eventos.filter(({ ativo }) => !ativo) },
  ];
}
