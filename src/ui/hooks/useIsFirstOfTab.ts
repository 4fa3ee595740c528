import {
  type NavigationProp,
  type ParamListBase,
  useNavigation,
  useNavigationState,
  useRoute,
} from '@react-navigation/native';
import { getTabBar } from '../../core/config';
import { useSelector } from '../../core/store';
import { isinTabbar } from './isinTabbar';

/** Whether something lies below in one of the stacks around a screen, as the services do below a functionality. */
function wasPushed(around: NavigationProp<ParamListBase> | undefined): boolean {
  const state = around?.getState();
  return state?.type === 'stack' && (state.index > 0 || wasPushed(around?.getParent()));
}

/** The first screen of a tab has nowhere to go back to. It is known by the functionality in its parameters. */
export function useIsFirstOfTab(idFuncionalidade?: string) {
  const navigation = useNavigation();
  const { key, params } = useRoute();
  // A screen without a stack is the tab itself.
  const index = useNavigationState(({ type, routes }) =>
    type === 'tab' ? 0 : routes.findIndex((route) => route.key === key),
  );
  const tabBar = useSelector(getTabBar);
  return (
    isinTabbar(idFuncionalidade ? { idFuncionalidade } : params, tabBar, index) && !wasPushed(navigation.getParent())
  );
}
