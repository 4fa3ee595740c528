import { convertToDateTime, isDatePast, newDateTime } from '../../core/helpers/dates';
import { asList } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import { readEvento } from '../post/metaDados';
import type { Post } from '../post/types';

export interface Evento {
  id: number;
  data: Talvez<string>;
  local: Talvez<string>;
  descricao?: string;
  /** Set while the event is still to come. */
  ativo?: true;
}

export interface ListaEventos {
  publicacoes?: Talvez<Post[]>;
}

/** An event without a time lasts all day. One whose date can't be read isn't called past. */
function isOver(data: Evento['data']): boolean {
  const start = convertToDateTime(data);
  return start ? start.getTime() <= newDateTime() : !data || isDatePast(data);
}

function toEvento({ id, titulo, metaDados }: Post): Evento {
  const evento = { id, ...readEvento(metaDados), descricao: titulo };
  return isOver(evento.data) ? evento : { ...evento, ativo: true };
}

export function formatEventList({ publicacoes }: ListaEventos) {
  const eventos = asList(publicacoes).map(toEvento);
  return [
    { nome: 'Próximos eventos', data: eventos.filter(({ ativo }) => ativo) },
    { nome: 'Eventos anteriores', data: eventos.filter(({ ativo }) => !ativo) },
  ];
}
