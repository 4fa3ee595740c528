export { isinTabbar } from './isinTabbar';
export { EnumAppState, useAppStateActions } from './useAppStateActions';
export { useIsFirstOfTab } from './useIsFirstOfTab';
export { useIsMounted } from './useIsMounted';
export { useQuestion } from './useQuestion';
export { useRefresh } from './useRefresh';
export { useSending } from './useSending';
export { useSingleRun } from './useSingleRun';
export { useWorkerSending } from './useWorkerSending';
