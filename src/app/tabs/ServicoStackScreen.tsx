import { useState } from 'react';
import { getDashboard } from '../../core/config';
import { getConfigNavegacao, isValidFunc } from '../../core/functionalities/lookups';
import { telasGenericas } from '../../core/functionalities/telasGenericas';
import { keepEqual } from '../../core/helpers/keepEqual';
import { asList } from '../../core/helpers/values';
import { lazyScreen } from '../../core/navigation/lazyScreen';
import { useSelector } from '../../core/store';
import type { Funcionalidade, Talvez } from '../../core/types';
import { createStack } from '../../ui/frame/createStack';
import { useNavigationBar } from '../../ui/header/useNavigationBar';
import type { StackRoute } from '../accessRoutes';

const Stack = createStack();

const toRoute = (entry: Funcionalidade): StackRoute[] => {
  const { name, component, headerShow } = getConfigNavegacao(entry.id);
  return name && component ? [{ name, component, options: { title: entry.label ?? '', headerShown: headerShow } }] : [];
};

/** The routes of the dashboard's functionalities. Those in a group come before the group itself. */
export const setFuncFromConfig = (dashboard: Talvez<Funcionalidade[]>): StackRoute[] =>
  asList(dashboard)
    .flatMap((entry) => [...asList(entry.funcionalidades), entry])
    .filter(({ id }) => isValidFunc(id))
    .flatMap(toRoute);

const setApplicationScreens = (): StackRoute[] =>
  telasGenericas.map(({ name, component, headerShow }) => ({ name, component, options: { headerShown: headerShow } }));

/** Keeps one route of each name, because a functionality may be in several groups. */
const withoutRepeated = (routes: StackRoute[]) =>
  routes.filter(({ name }, index) => routes.findIndex((route) => route.name === name) === index);

/**
 * The dashboard and all functionalities that the operator offers. If the operator removes one while it is open, it
 * stays until the member leaves it.
 */
export function ServicoStackScreen() {
  const standardHeader = useNavigationBar();
  const dashboard = useSelector(getDashboard);
  const [open, setOpen] = useState<StackRoute[]>([]);
  const routes = withoutRepeated([...setFuncFromConfig(dashboard), ...setApplicationScreens(), ...open]);

  const noteOpen = (names: string[]) =>
    setOpen((now) =>
      keepEqual(
        now,
        routes.filter(({ name }) => names.includes(name)),
      ),
    );
  return (
    <Stack.Navigator screenListeners={{ state: ({ data }) => noteOpen(data.state.routes.map(({ name }) => name)) }}>
      <Stack.Screen name="Servicos" component={lazyScreen('DashboardScreen')} />
      {routes.map(({ name, component, options }) => (
        <Stack.Screen key={name} name={name} component={component} options={{ ...options, ...standardHeader }} />
      ))}
      <Stack.Screen name="Login" component={lazyScreen('LoginStackScreen')} />
    </Stack.Navigator>
  );
}
