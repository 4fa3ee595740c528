export { useConfig } from '../functionalityConfig/useConfig';
export { useAutoRefreshOnFocus } from './useAutoRefreshOnFocus';
export { useFetchData } from './useFetchData';
export { useHideTabBar } from './useHideTabBar';
