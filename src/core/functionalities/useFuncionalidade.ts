import { useMemo } from 'react';
import { getDashboard, getTabBar } from '../config';
import { useSelector } from '../store';
import { findFunctionalityById } from './lookups';

/** How a screen reads its own entry of the operator's configuration. */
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
