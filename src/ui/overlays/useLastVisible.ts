import { useState } from 'react';

/** The content for a modal to draw. While it fades out, its state is already empty, so it draws the last content. */
export function useLastVisible<State extends { visible: boolean }>(state: State): State {
  const [last, setLast] = useState(state);
  if (state.visible && state !== last) setLast(state);
  return state.visible ? state : last;
}
