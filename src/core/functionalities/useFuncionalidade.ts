import { useMemo } from 'react';
import { getDashboard, getTabBar } from '../config';
import { useSelector } from '../store';
import { findFunctionalityById } from './lookups';

/** The entry of a functionality in the operator's configuration, for its screens. */
export function useFuncionalidade(id: unknown) {
  const dashBoard = useSelector(getDashboard);
  const tabBar = useSelector(getTabBar);
  return useMemo(
    () => ({
      getInfoFuncionalidade: () => findFunctionalityById([...dashBoard, ...tabBar], id),
      getInfoFuncionalidadeTabBar: () => findFunctionalityById(tabBar, id),
    }),
    [dashBoard, tabBar, id],
  );
}
