import { useState } from 'react';
import type { IdMeeting } from '../../../calls/meeting';
import {
  EnumCameraPosition,
  type EscolhasAtendimento,
  getAtendimentoData,
  setAtendimentoData,
} from '../../../calls/slice';
import { store } from '../../../core/store';

const initial: EscolhasAtendimento = {
  publishAudio: true,
  publishVideo: true,
  cameraPosition: EnumCameraPosition.front,
};

/**
 * What the member has switched off, and the camera that they chose. It lasts for the consultation, also in a new attempt
 * to connect or a second call, until somebody hangs up. An open video keeps its own, since what is stored may go a moment
 * before it closes, as at a logout.
 */
export function useTools(idMeeting: IdMeeting = '') {
  const [tools, setTools] = useState(() => getAtendimentoData(store.getState())[idMeeting] ?? initial);
  const choose = (change: Partial<EscolhasAtendimento>) => {
    const chosen = { ...tools, ...change };
    setTools(chosen);
    store.dispatch(setAtendimentoData({ ...getAtendimentoData(store.getState()), [idMeeting]: chosen }));
  };
  return { ...tools, choose };
}

export function forgetTools(idMeeting: IdMeeting = '') {
  const { [idMeeting]: ended, ...others } = getAtendimentoData(store.getState());
  if (ended) store.dispatch(setAtendimentoData(others));
}
