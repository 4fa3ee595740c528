/*
 * Gives components the store and its hooks; `useSelector` is bound to `RootState`, so callers
 * needn't name it.
 */
import { useDispatch as useReduxDispatch, useSelector as useReduxSelector } from 'react-redux';
import type { RootState } from '../../app/state';

export type { RootState } from '../../app/state';
export { persistor, store } from './container';

export const useSelector = useReduxSelector.withTypes<RootState>();
export const useDispatch = useReduxDispatch;
