import type { IdMeeting } from '../../../calls/meeting';
import {
  EnumCameraPosition,
  type EscolhasAtendimento,
  getAtendimentoData,
  setAtendimentoData,
} from '../../../calls/slice';
import { store, useDispatch, useSelector } from '../../../core/store';

const initial: EscolhasAtendimento = {
  publishAudio: true,
  publishVideo: true,
  cameraPosition: EnumCameraPosition.front,
};

/**
 * What the member has switched off, and the camera that they chose. It lasts for the consultation, also in a new attempt
 * to connect or a second call, until somebody hangs up.
 */
export function useTools(idMeeting: IdMeeting = '') {
  const dispatch = useDispatch();
  const chosen = useSelector(getAtendimentoData);
  const tools = chosen[idMeeting] ?? initial;
  const choose = (change: Partial<EscolhasAtendimento>) =>
    dispatch(setAtendimentoData({ ...chosen, [idMeeting]: { ...tools, ...change } }));
  return { ...tools, choose };
}

export function forgetTools(idMeeting: IdMeeting = '') {
  const { [idMeeting]: ended, ...others } = getAtendimentoData(store.getState());
  if (ended) store.dispatch(setAtendimentoData(others));
}
