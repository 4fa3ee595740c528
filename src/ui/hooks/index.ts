export { isinTabbar } from './isinTabbar';
export { EnumAppState, useAppStateActions } from './useAppStateActions';
export { useIsFirstOfTab } from './useIsFirstOfTab';
export { useIsMounted } from './useIsMounted';
export { useRefresh } from './useRefresh';
export { useSingleRun } from './useSingleRun';
