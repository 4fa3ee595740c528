import {
  getActionFromState,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';
import { ENVIROMENT, enviromentConfig } from '../core/config';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { checkAcesso, renderizadorFuncionalidade } from '../core/functionalities/open';
import { getSaida, hasValidUser } from '../core/member/slice';
import { isMemberIn } from '../core/navigation/memberIn';
import { isCallOpen } from '../core/navigation/roots';
import { dispatch, watchNavigation } from '../core/navigation/service';
import { store } from '../core/store';
import { unlessRequestIsKept } from '../notifications';
import { links } from '../platform/links';

// The cast is needed because `RootParamList` doesn't say which routes hold screens of their own.
const screens = {
  TelecareStack: {
    screens: {
      SalaEsperaTelecare: 'teleconsulta/:idAgenda/:idMeeting',
      CallScreen: 'callscreen/:idAgenda',
    },
  },
  MinhasConsultas: {
    screens: {
      ListaConsultas: 'minhas-consultas',
      [`Detalhe_${EnumFuncionalidade.MinhasConsultas}`]: 'minhas-consultas/:idAgenda',
    },
  },
} as PathConfigMap<ReactNavigation.RootParamList>;

const config = { screens };

/** Which screens links open. `followLinks` opens them, since the navigation library would not wait for the lock. */
export const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: [`https://*.${enviromentConfig[ENVIROMENT].hostNameDeepLink}/app/`],
  config,
  getStateFromPath: () => undefined,
  /**
   * A browser shows the screen's path alone: parameters carry tokens and people's data. A call without an appointment
   * has no id for its path.
   */
  getPathFromState: (state, options) => getPathFromState(state, options).split(/\/undefined|\?/)[0] ?? '/',
};

type Target = NonNullable<ReturnType<typeof getActionFromState>>;

function findTarget(address: string): Target | undefined {
  // Without the query, which would become the screen's parameters.
  const [, path] = /^https:\/\/[^/]+\/app\/([^?#]+)/i.exec(address) ?? [];
  const state = path ? getStateFromPath(path, config) : undefined;
  return state && getActionFromState(state, config);
}

/** If the member has no access to the appointments, they are told why, as after a tap. */
function open(target: Target) {
  const { MinhasConsultas } = EnumFuncionalidade;
  if (target.type !== 'NAVIGATE' || target.payload.name !== 'MinhasConsultas') return dispatch(target);
  if (!checkAcesso(MinhasConsultas).permiteAcesso) return void renderizadorFuncionalidade(MinhasConsultas);
  // Another appointment replaces the one that is open, and whatever was opened over it.
  const params = { ...target.payload.params, pop: true };
  unlessRequestIsKept(MinhasConsultas, () => dispatch({ ...target, payload: { ...target.payload, params } }));
}

function isSomebodyThere() {
  const state = store.getState();
  return hasValidUser(state) && !getSaida(state);
}

/** Opens what links lead to, whether they start the application or find it running. The returned function ends it. */
export function followLinks(): () => void {
  let waiting: Target | undefined;
  const follow = () => {
    if (!waiting || !isMemberIn()) return;
    const target = waiting;
    waiting = undefined;
    open(target);
  };
  const receive = (address: string | null) => {
    waiting = (address ? findTarget(address) : undefined) ?? waiting;
    follow();
  };
  links.initial().then(receive, () => undefined);
  const stopLinks = links.subscribe(receive);
  // While a call is open, the link goes on waiting.
  const stopState = watchNavigation(() => isCallOpen() || follow());
  // When a member leaves, a link that waits for them is dropped. A visitor's link waits for the login.
  let wasThere = isSomebodyThere();
  const stopSession = store.subscribe(() => {
    const isThere = isSomebodyThere();
    if (wasThere && !isThere) waiting = undefined;
    wasThere = isThere;
  });
  return () => {
    stopLinks();
    stopState();
    stopSession();
  };
}
