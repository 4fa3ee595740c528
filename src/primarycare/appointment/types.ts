import type { Agenda } from '../../appointments/types';
import type { Talvez } from '../../core/types';
import type { Codigo, Situacao } from '../types';

/** An appointment of the programme. Its kinds are those of `enumTipoAgenda`, not those of other appointments. */
export interface AgendaAPS extends Omit<Agenda, 'tipoAgenda'> {
  tipoAgenda?: Talvez<Codigo>;
}

/** An appointment, and the fields of its activity that its screen needs. */
export interface AgendaDaAtividade {
  agenda: AgendaAPS;
  /** The activity's situation. */
  status?: Talvez<Situacao>;
  idAtividade?: Codigo;
  idAtendimento?: Codigo;
}
