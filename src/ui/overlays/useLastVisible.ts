import { useState } from 'react';

/** What a modal draws: while it fades out its state is empty already, but its last content still shows. */
export function useLastVisible<State extends { visible: boolean }>(state: State): State {
  const [last, setLast] = useState(state);
  if (state.visible && state !== last) setLast(state);
  return state.visible ? state : last;
}
