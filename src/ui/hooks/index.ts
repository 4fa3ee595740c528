export { isinTabbar } from './isinTabbar';
export { EnumAppState, useAppStateActions } from './useAppStateActions';
export { useIsMounted } from './useIsMounted';
export { useRefresh } from './useRefresh';
export { useSingleRun } from './useSingleRun';
