export { EnumAppState, useAppStateActions } from './useAppStateActions';
export { isinTabbar, useIsFirstOfTab } from './useIsFirstOfTab';
export { useIsMounted } from './useIsMounted';
export { useQuestion } from './useQuestion';
export { useRefresh } from './useRefresh';
export { retryButtons, useSending } from './useSending';
export { useSingleRun } from './useSingleRun';
export { useStillShown } from './useStillShown';
export { useWorkerSending } from './useWorkerSending';
