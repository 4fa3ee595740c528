import { useState } from 'react';
import { getDashboard } from '../../core/config';
import { getConfigNavegacao, isValidFunc } from '../../core/functionalities/lookups';
import { telasGenericas } from '../../core/functionalities/telasGenericas';
import { useFuncionalidade } from '../../core/functionalities/useFuncionalidade';
import { keepEqual } from '../../core/helpers/keepEqual';
import { asList } from '../../core/helpers/values';
import { lazyScreen } from '../../core/navigation/lazyScreen';
import type { FuncionalidadeParams } from '../../core/navigation/routes';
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

interface CardStackProps {
  /** The first screen, with the cards. */
  page: Pick<StackRoute, 'name' | 'component'> & { initialParams?: FuncionalidadeParams };
  offered: StackRoute[];
}

/**
 * A page with cards and all functionalities that these open. If the operator removes one while it is open, it stays until
 * the member leaves it.
 */
function CardStack({ page, offered }: CardStackProps) {
  const standardHeader = useNavigationBar();
  const [open, setOpen] = useState<StackRoute[]>([]);
  const routes = withoutRepeated([...offered, ...open]);

  const noteOpen = (names: string[]) =>
    setOpen((now) =>
      keepEqual(
        now,
        routes.filter(({ name }) => names.includes(name)),
      ),
    );
  return (
    <Stack.Navigator screenListeners={{ state: ({ data }) => noteOpen(data.state.routes.map(({ name }) => name)) }}>
      <Stack.Screen {...page} />
      {routes.map(({ name, component, options }) => (
        <Stack.Screen key={name} name={name} component={component} options={{ ...options, ...standardHeader }} />
      ))}
      <Stack.Screen name="Login" component={lazyScreen('LoginStackScreen')} />
    </Stack.Navigator>
  );
}

/** The dashboard and all functionalities that the operator offers. */
export function ServicoStackScreen() {
  const offered = [...setFuncFromConfig(useSelector(getDashboard)), ...setApplicationScreens()];
  return <CardStack page={{ name: 'Servicos', component: lazyScreen('DashboardScreen') }} offered={offered} />;
}

interface GrupoStackProps {
  route: { name: string; params: { idFuncionalidade: string } };
}

/** The tab of a group: its page, and the functionalities in it. */
export function GrupoStackScreen({ route: { name, params } }: GrupoStackProps) {
  const { idFuncionalidade } = params;
  const grupo = useFuncionalidade(idFuncionalidade).getInfoFuncionalidade();
  const page = { name, component: lazyScreen('GrupoDeFuncionalidadePage'), initialParams: { idFuncionalidade } };
  return <CardStack page={page} offered={setFuncFromConfig(grupo && [grupo])} />;
}
