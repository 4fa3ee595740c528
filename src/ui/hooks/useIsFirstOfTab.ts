import {
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useNavigationState,
  useRoute,
} from '@react-navigation/native';
import { getTabBar } from '../../core/config';
import { findFunctionalityById } from '../../core/functionalities/lookups';
import { useSelector } from '../../core/store';
import type { Funcionalidade, Talvez } from '../../core/types';

/** Whether a screen is the first one of a functionality in the tab bar, so that it needs no back button. */
export function isinTabbar(
  params: { idFuncionalidade?: string | number | null } | null | undefined,
  tabBar: Talvez<Funcionalidade[]>,
  index: number,
): boolean {
  const id = params?.idFuncionalidade;
  return Boolean(id && findFunctionalityById(tabBar, id)) && index === 0;
}

/** Whether one of the stacks around the screen can go back, for example from a functionality to the services. */
function wasPushed(around: NavigationProp<ParamListBase> | undefined): boolean {
  const state = around?.getState();
  return state?.type === 'stack' && (state.index > 0 || wasPushed(around?.getParent()));
}

/**
 * Whether a screen is the first of its tab, so that it needs no back button. The functionality's id tells which tab it
 * is.
 */
export function useIsFirstOfTab(idFuncionalidade?: string) {
  const navigation = useNavigation();
  const { key, params } = useRoute();
  // A screen directly in the tab bar is always the first.
  const index = useNavigationState(({ type, routes }) =>
    type === 'tab' ? 0 : routes.findIndex((route) => route.key === key),
  );
  const tabBar = useSelector(getTabBar);
  return (
    isinTabbar(idFuncionalidade ? { idFuncionalidade } : params, tabBar, index) && !wasPushed(navigation.getParent())
  );
}
