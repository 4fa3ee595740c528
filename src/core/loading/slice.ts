/** Whether the loading veil covers the whole application. */
interface LoadingOpacityState {
  isLoading: boolean;
}

export const startLoading = () => ({ type: 'loadingOpacity/startLoading' }) as const;
export const stopLoading = () => ({ type: 'loadingOpacity/stopLoading' }) as const;

/**
 * A flag, not a counter: after two starts, a single stop already lifts the veil.
 */
export function loadingOpacityReducer(
  state: LoadingOpacityState = { isLoading: false },
  action: ReturnType<typeof startLoading | typeof stopLoading>,
): LoadingOpacityState {
  switch (action.type) {
    case 'loadingOpacity/startLoading':
      return { isLoading: true };
    case 'loadingOpacity/stopLoading':
      return { isLoading: false };
    // Other actions get the same object back, so comparing by reference shows no change.
    default:
      return state;
  }
}
