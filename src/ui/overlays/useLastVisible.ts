import { useState } from 'react';

/** The last content of a modal, to draw while it fades out, since its state is already empty then. */
export function useLastVisible<State extends { visible: boolean }>(state: State): State {
  const [last, setLast] = useState(state);
  if (state.visible && state !== last) setLast(state);
  return state.visible ? state : last;
}
