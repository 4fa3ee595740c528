import { StackActions } from '@react-navigation/native';
import type { ConsultasRoutes } from '../../appointments';
import { getDashboard, getTabBar } from '../../core/config';
import { filterFunctionalities } from '../../core/functionalities/access';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { findFunctionalityById } from '../../core/functionalities/lookups';
import { checkAcesso } from '../../core/functionalities/open';
import { getUser } from '../../core/member/slice';
import { isMemberIn } from '../../core/navigation/memberIn';
import { dispatch } from '../../core/navigation/service';
import { store } from '../../core/store';
import { useLeave } from '../leave';

const { MinhasConsultas, Servicos } = EnumFuncionalidade;

/** A screen of a nested navigator, over that navigator's first screen. */
const nested = (screen: string, params?: object) => ({ screen, params, initial: false, pop: true });

/** The way from the tabs into the appointments; none where this member isn't offered them. */
function wayToAppointments(target: object) {
  const state = store.getState();
  const tabs = filterFunctionalities(getTabBar(state), getUser(state));
  const hasTab = (id: string) => tabs.some((tab) => String(tab.id) === id);
  if (!checkAcesso(MinhasConsultas).permiteAcesso) return undefined;
  if (hasTab(Servicos) && findFunctionalityById(getDashboard(state), MinhasConsultas))
    return nested('Servicos', nested('MinhasConsultas', target));
  return hasTab(MinhasConsultas) ? nested('MinhasConsultas', target) : undefined;
}

/** Goes through the tabs. Without appointments it ends there. */
export function useOpenAppointments() {
  const { toTabs } = useLeave();
  return <Name extends keyof ConsultasRoutes>(screen: Name, params?: ConsultasRoutes[Name]) => {
    toTabs();
    const way = wayToAppointments(nested(screen, params));
    if (way && isMemberIn()) dispatch(StackActions.popTo('TabInicial', way));
  };
}
