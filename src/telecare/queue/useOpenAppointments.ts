import { StackActions } from '@react-navigation/native';
import type { ConsultasRoutes } from '../../appointments';
import { getDashboard, getTabBar } from '../../core/config';
import { filterFunctionalities } from '../../core/functionalities/access';
import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { findFunctionalityById } from '../../core/functionalities/lookups';
import { checkAcesso } from '../../core/functionalities/open';
import { nameOfGroupTab } from '../../core/functionalities/telasGenericas';
import { getUser } from '../../core/member/slice';
import { isMemberIn } from '../../core/navigation/memberIn';
import { dispatch } from '../../core/navigation/service';
import { store } from '../../core/store';
import { useLeave } from '../leave';

const { MinhasConsultas, Servicos } = EnumFuncionalidade;

/** Opens a screen of a nested navigator, with that navigator's first screen below it. */
const nested = (screen: string, params?: object) => ({ screen, params, initial: false, pop: true });

/** The navigation parameters that lead from the tabs to the appointments. Undefined if this member can't use them. */
function wayToAppointments(target: object) {
  const state = store.getState();
  const tabs = filterFunctionalities(getTabBar(state), getUser(state));
  const hasTab = (id: string) => tabs.some((tab) => String(tab.id) === id);
  if (!checkAcesso(MinhasConsultas).permiteAcesso) return undefined;
  const way = nested('MinhasConsultas', target);
  if (hasTab(Servicos) && findFunctionalityById(getDashboard(state), MinhasConsultas)) return nested('Servicos', way);
  if (hasTab(MinhasConsultas)) return way;
  const group = tabs.find((tab) => findFunctionalityById([tab], MinhasConsultas));
  return group && nested(nameOfGroupTab(group.id), way);
}

/** Opens the appointments from the tabs. If this member can't use them, only the tabs open. Gives whether they can. */
export function useOpenAppointments() {
  const { toTabs } = useLeave();
  return <Name extends keyof ConsultasRoutes>(screen: Name, params?: ConsultasRoutes[Name]) => {
    toTabs();
    const way = wayToAppointments(nested(screen, params));
    if (way && isMemberIn()) dispatch(StackActions.popTo('TabInicial', way));
    return way !== undefined;
  };
}
