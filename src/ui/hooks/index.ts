export { isinTabbar } from './isinTabbar';
export { EnumAppState, useAppStateActions } from './useAppStateActions';
export { useRefresh } from './useRefresh';
export { useSingleRun } from './useSingleRun';
