import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import type { Agenda, IdAgenda } from '../../appointments/types';
import { type AgendaTelecare, fetchAgenda, getAgenda, getAgendaData } from '../../calls/slice';
import { type RootState, useDispatch, useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';

/** A link gives as text what the server gives as a number. */
export const isSameId = (a: Talvez<IdAgenda>, b: Talvez<IdAgenda>) => Boolean(a) && String(a) === String(b);

const isAgenda = (data: AgendaTelecare | null): data is AgendaTelecare & Agenda => data?.idAgenda !== undefined;

/** The appointment that was loaded last. It may be an earlier call's. */
export function getHeldAgenda(state: RootState): Agenda | undefined {
  const data = getAgendaData(state);
  return isAgenda(data) ? data : undefined;
}

/** The appointment with this id; it is loaded when its screen comes to the front, unless it is held. */
export function useAgenda(idAgenda: IdAgenda | undefined) {
  const dispatch = useDispatch();
  const { loading, error } = useSelector(getAgenda);
  const held = useSelector(getHeldAgenda);
  const isHeld = isSameId(idAgenda, held?.idAgenda);
  const isFocused = useIsFocused();
  const load = useEffectEvent((id: IdAgenda) => {
    // A load that is under way may be that of the screen which was just left.
    if (!isHeld || loading) dispatch(fetchAgenda(id));
  });

  // Only one appointment is held. If each screen loaded its own whenever it is gone, a call over another call's waiting
  // room would load without end.
  useLayoutEffect(() => {
    if (idAgenda && isFocused) load(idAgenda);
  }, [idAgenda, isFocused]);

  return { agenda: isHeld ? held : undefined, loading, error };
}
