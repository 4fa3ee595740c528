import type { RootState } from '../core/store';

interface VideoState {
  /** The second that the full-screen video has reached. */
  progress: number;
}

const initialState: VideoState = { progress: 0 };

export const setProgress = (progress: number) => ({ type: 'VIDEO:SET_PROGRESS', payload: { progress } }) as const;
/** @public */
export const resetProgress = () => ({ type: 'VIDEO:RESET_PROGRESS' }) as const;

type VideoAction = ReturnType<typeof setProgress | typeof resetProgress>;

export function videoReducer(state = initialState, action: VideoAction): VideoState {
  switch (action.type) {
    case 'VIDEO:SET_PROGRESS':
      return { ...state, progress: action.payload.progress };
    case 'VIDEO:RESET_PROGRESS':
      return { ...state, progress: 0 };
    default:
      return state;
  }
}

export const getProgress = (state: RootState) => state.video.progress;
