import {
  findFocusedRoute,
  getActionFromState,
  getPathFromState,
  getStateFromPath,
  type LinkingOptions,
  type PathConfigMap,
} from '@react-navigation/native';
import { isCallLive, leadsToLiveCall } from '../calls/liveCalls';
import { openFromOutside, openOffered } from '../calls/openings';
import { ENVIROMENT, enviromentConfig } from '../core/config';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { checkAcesso, renderizadorFuncionalidade } from '../core/functionalities/open';
import { hasRoute, openRoute } from '../core/functionalities/openStack';
import { getSaida, hasValidUser } from '../core/member/slice';
import { isMemberIn } from '../core/navigation/memberIn';
import { dispatch } from '../core/navigation/service';
import { store } from '../core/store';
import { unlessUnsentIsKept } from '../notifications';
import { links } from '../platform/links';

// Cast, because `RootParamList` doesn't say which routes have screens inside.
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

/**
 * The screens that links open. `followLinks` opens them: the navigation library would open them even in a locked
 * session.
 */
export const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: [`https://*.${enviromentConfig[ENVIROMENT].hostNameDeepLink}/app/`],
  config,
  getStateFromPath: () => undefined,
  /**
   * The address that a browser shows. Without parameters, since they contain tokens and people's data, and without the
   * missing id of a call that has no appointment.
   */
  getPathFromState: (state, options) => getPathFromState(state, options).split(/\/undefined|\?/)[0] ?? '/',
};

type Target = NonNullable<ReturnType<typeof getActionFromState>>;

/** Appointments are there only if the operator offers them. */
const isThere = (target: Target) => target.type !== 'NAVIGATE' || hasRoute(target.payload.name);

function findState(address: string) {
  // Leaves out the query, because it would become parameters of the screen.
  const [, path] = /^https:\/\/[^/]+\/app\/([^?#]+)/i.exec(address) ?? [];
  return path ? getStateFromPath(path, config) : undefined;
}

/**
 * Opens a link's screen. If the member can't open the appointments, an alert says why, as after a tap on their card.
 */
function open(target: Target, screen?: string) {
  const { MinhasConsultas } = EnumFuncionalidade;
  if (target.type !== 'NAVIGATE' || target.payload.name !== 'MinhasConsultas') return dispatch(target);
  if (!isThere(target) || !checkAcesso(MinhasConsultas).permiteAcesso)
    return void renderizadorFuncionalidade(MinhasConsultas);
  const { name, params } = target.payload;
  unlessUnsentIsKept({ idf: MinhasConsultas, screen }, () => openRoute(name, params));
}

/**
 * Whether a link leads to the call that goes on, and so needs nothing. The link to a call's screen opens the stored call,
 * which is this one.
 */
function leadsToPresentCall({ name, params }: { name?: string; params?: object } = {}) {
  if (name === 'CallScreen') return isCallLive();
  return name === 'SalaEsperaTelecare' && leadsToLiveCall(params);
}

function isSomebodyThere() {
  const state = store.getState();
  return hasValidUser(state) && !getSaida(state);
}

/** Opens the links that start the application or arrive while it runs. The returned function ends this. */
export function followLinks(): () => void {
  let stopWaiting = () => {};
  const receive = (address: string | null) => {
    const state = address ? findState(address) : undefined;
    const target = state && getActionFromState(state, config);
    const route = state && findFocusedRoute(state);
    if (!target || leadsToPresentCall(route)) return;
    const openIfOffered = () => {
      stopWaiting = openOffered(
        () => open(target, route?.name),
        isMemberIn,
        () => isThere(target),
      );
    };
    stopWaiting = openFromOutside(openIfOffered, isMemberIn);
  };
  links.initial().then(receive, () => undefined);
  const stopLinks = links.subscribe(receive);
  // A link that waits for a member is dropped when that member logs out. A visitor's link waits for the login.
  let wasThere = isSomebodyThere();
  const stopSession = store.subscribe(() => {
    const isThere = isSomebodyThere();
    if (wasThere && !isThere) stopWaiting();
    wasThere = isThere;
  });
  return () => {
    stopLinks();
    stopWaiting();
    stopSession();
  };
}
