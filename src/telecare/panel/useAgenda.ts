import { useEffectEvent, useLayoutEffect } from 'react';
import type { Agenda, IdAgenda } from '../../appointments/types';
import { type AgendaTelecare, fetchAgenda, getAgenda, getAgendaData } from '../../calls/slice';
import { type RootState, useDispatch, useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { useIsInFront } from '../../platform/modal';

/** Compares ids as texts, because links contain texts where the server sends numbers. */
export const isSameId = (a: Talvez<IdAgenda>, b: Talvez<IdAgenda>) => Boolean(a) && String(a) === String(b);

const isAgenda = (data: AgendaTelecare | null): data is AgendaTelecare & Agenda => data?.idAgenda !== undefined;

/** The appointment in the state. It may belong to an earlier call. */
export function getHeldAgenda(state: RootState): Agenda | undefined {
  const data = getAgendaData(state);
  return isAgenda(data) ? data : undefined;
}

/** The appointment with this id. Loads it when its screen comes to the front, unless the state has it already. */
export function useAgenda(idAgenda: IdAgenda | undefined) {
  const dispatch = useDispatch();
  const { loading, error } = useSelector(getAgenda);
  const held = useSelector(getHeldAgenda);
  const isHeld = isSameId(idAgenda, held?.idAgenda);
  const isInFront = useIsInFront();
  const load = useEffectEvent((id: IdAgenda) => {
    // Also while another load runs, since that may be for the previous screen's appointment.
    if (!isHeld || loading) dispatch(fetchAgenda(id));
  });

  // Only the screen in front loads, because the state has only one appointment. A call and the waiting room below it
  // would otherwise replace each other's for ever. On Android the call may be in a root of its own.
  useLayoutEffect(() => {
    if (idAgenda && isInFront) load(idAgenda);
  }, [idAgenda, isInFront]);

  return { agenda: isHeld ? held : undefined, loading, error };
}
