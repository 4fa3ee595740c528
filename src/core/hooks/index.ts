export { useConfig } from '../functionalityConfig/useConfig';
export { useFetchData } from './useFetchData';
export { useHideTabBar } from './useHideTabBar';
