import { acessoScreens, isAccessScreen } from '../core/functionalities/accessScreens';
import { lazyScreen } from '../core/navigation/lazyScreen';
import type { Routes } from '../core/navigation/routes';
import type { ScreenName } from '../core/navigation/screens';
import type { ConfiguracaoAcesso } from '../core/types';
import { activeAccessRoutes, type StackRoute } from './accessRoutes';
import { ErroBundleConfiguracao, ErroConfigurador, InternetError } from './errors';

/** What the choice of the root stack depends on. */
export interface RootInputs {
  isProduction: boolean;
  hasBundle: boolean;
  hasConfig: boolean;
  hasEsquemaCor: boolean;
  hasUser: boolean;
  /** Biometrics is on. */
  hasBiometria: boolean;
  /** The session is locked: its member has not proved presence yet. */
  mustValidateBiometry: boolean;
  shouldInviteToBiometic: boolean;
  /** The system does not let notifications through. */
  mustInviteToNotifications: boolean;
  configuracaoAcesso?: ConfiguracaoAcesso;
}

const hidden = { headerShown: false };
const hiddenUntitled = { headerShown: false, title: '' };
const landscape = { ...hiddenUntitled, orientation: 'landscape' } as const;
const untitled = { title: '', headerBackVisible: false };

const route = (name: string, options: StackRoute['options'], component: StackRoute['component']): StackRoute => ({
  name,
  options,
  component,
});

/** A route that bears its screen's name. */
const screen = (name: ScreenName & keyof Routes, options: StackRoute['options'] = hidden) =>
  route(name, options, lazyScreen(name));

const setBundleErrorStack = () => [route('ErroBundleConfiguracao', hiddenUntitled, ErroBundleConfiguracao)];

const setInternetErrorStack = () => [route('InternetErrorInitialStack', hiddenUntitled, InternetError)];

const setErrorEsquemaCorStack = () => [route('ErrorEsquemaCor', hiddenUntitled, ErroConfigurador)];

const setConfigAcessoScreens = (inputs: RootInputs) => activeAccessRoutes(acessoScreens, inputs.configuracaoAcesso);

const setBiometricStack = () => [screen('BiometricValidation', hiddenUntitled)];

const setAtivarBiometriaLoggedStack = () => [screen('ConviteAtiverBiometria', untitled)];

const setAtivarNotificacaoLoggedStack = () => [screen('AtivarNotificacao', untitled)];

/** The end of a password's recovery. */
const recovered: StackRoute = { ...screen('SucessoPage'), key: 'sucessoPage' };

const setVisitantStack = (inputs: RootInputs): StackRoute[] => [
  ...(inputs.hasBiometria ? setBiometricStack() : []),
  ...setConfigAcessoScreens(inputs),
  route('TabInicialVisitante', hidden, lazyScreen('Routes')),
  recovered,
];

const setLoggedScreensOutsideTabbar = () => [
  screen('BarCode', landscape),
  screen('CarteirinhaVirtual', landscape),
  screen('TokenCartaoVirtual', landscape),
  screen('TemplateSolicitacaoStack'),
  screen('TelecareStack'),
  screen('TemplatePesquisaStack'),
  screen('SucessoCancelarSolicitacao'),
  screen('FilaEspera'),
  screen('SucessoAtivarBiometria', untitled),
];

const isHelpCentre = ({ name }: StackRoute) => name === 'CentralDeAjuda';

const getLockRoutes = (inputs: RootInputs) => [
  ...setBiometricStack(),
  ...setConfigAcessoScreens(inputs).filter((access) => !isHelpCentre(access)),
  recovered,
];

/** Visitors have the help centre too; the member's closes when the session ends. */
const getHelpCentreOfMember = (inputs: RootInputs) =>
  setConfigAcessoScreens(inputs)
    .filter(isHelpCentre)
    .map((help) => ({ ...help, navigationKey: 'member' }));

const setLoggedStack = (inputs: RootInputs): StackRoute[] => [
  ...(inputs.mustValidateBiometry ? getLockRoutes(inputs) : []),
  ...(inputs.shouldInviteToBiometic ? setAtivarBiometriaLoggedStack() : []),
  ...(inputs.mustInviteToNotifications ? setAtivarNotificacaoLoggedStack() : []),
  route('TabInicial', hidden, lazyScreen('Routes')),
  ...getHelpCentreOfMember(inputs),
  ...setLoggedScreensOutsideTabbar(),
];

/** Visitors have the logout screen too, so that the sandbox can always be left. */
const screensOutsideTabbar = [
  screen('VideoFullscreen', landscape),
  screen('TermosUso'),
  route('TemplateSolicitacaoWithoutLoginStack', hidden, lazyScreen('TemplateSolicitacaoStack')),
  screen('FinalizaAgendamentoProntoAtendimento'),
  screen('CameraScreen'),
  // The services' stack has this screen too. Opened from another tab, this one leads back to that tab.
  route('CalendarList', hiddenUntitled, lazyScreen('CalendarListComponent')),
  screen('Logout'),
];

/** These screens close when a session begins or ends. */
const setScreensOutsideTabbar = ({ hasUser }: RootInputs): StackRoute[] =>
  screensOutsideTabbar.map((entry) => ({ ...entry, navigationKey: hasUser ? 'member' : 'visitor' }));

/** The ways in and out, and a call. */
const showsUnderLock = (name: string) =>
  isAccessScreen(name) || ['SucessoPage', 'TermosUso', 'Logout', 'TelecareStack'].includes(name);

/** While the session is locked, every other route shows the lock in place of its screen. */
const putBehindLock = (open: StackRoute): StackRoute =>
  showsUnderLock(open.name) ? open : { ...open, options: hiddenUntitled, component: lazyScreen('BiometricValidation') };

function setMainStackNavigation(inputs: RootInputs) {
  const routes = [
    ...(inputs.hasUser ? setLoggedStack(inputs) : setVisitantStack(inputs)),
    ...setScreensOutsideTabbar(inputs),
  ];
  return inputs.mustValidateBiometry ? routes.map(putBehindLock) : routes;
}

const setStackNavigation = (inputs: RootInputs) =>
  inputs.hasEsquemaCor ? setMainStackNavigation(inputs) : setErrorEsquemaCorStack();

/** The routes of the root stack, of which the first one opens. When the state changes, so do the routes. */
export function chooseRootRoutes(inputs: RootInputs): StackRoute[] {
  if (inputs.isProduction && !inputs.hasBundle) return [...setBundleErrorStack(), ...setInternetErrorStack()];
  if (inputs.hasConfig) return setStackNavigation(inputs);
  if (inputs.isProduction) return setInternetErrorStack();
  return [screen('Sandbox', hiddenUntitled), ...setInternetErrorStack()];
}
