import { acessoScreens, isAccessScreen } from '../core/functionalities/accessScreens';
import { lazyScreen } from '../core/navigation/lazyScreen';
import type { Routes } from '../core/navigation/routes';
import type { ScreenName } from '../core/navigation/screens';
import type { ConfiguracaoAcesso } from '../core/types';
import { activeAccessRoutes, type StackRoute } from './accessRoutes';
import { ErroBundleConfiguracao, ErroConfigurador, InternetError } from './errors';

/** The facts that decide which routes the root stack has. */
export interface RootInputs {
  isProduction: boolean;
  hasBundle: boolean;
  hasConfig: boolean;
  hasEsquemaCor: boolean;
  hasUser: boolean;
  /** Biometrics is on. */
  hasBiometria: boolean;
  /** The session is locked until the member proves who they are. */
  mustValidateBiometry: boolean;
  shouldInviteToBiometic: boolean;
  /** The system doesn't allow notifications. */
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

/** A route with the same name as its screen. */
const screen = (name: ScreenName & keyof Routes, options: StackRoute['options'] = hidden) =>
  route(name, options, lazyScreen(name));

const setBundleErrorStack = () => [route('ErroBundleConfiguracao', hiddenUntitled, ErroBundleConfiguracao)];

const setInternetErrorStack = () => [route('InternetErrorInitialStack', hiddenUntitled, InternetError)];

const setErrorEsquemaCorStack = () => [route('ErrorEsquemaCor', hiddenUntitled, ErroConfigurador)];

const setConfigAcessoScreens = (inputs: RootInputs) => activeAccessRoutes(acessoScreens, inputs.configuracaoAcesso);

const setBiometricStack = () => [screen('BiometricValidation', hiddenUntitled)];

const setAtivarBiometriaLoggedStack = () => [screen('ConviteAtiverBiometria', untitled)];

const setAtivarNotificacaoLoggedStack = () => [screen('AtivarNotificacao', untitled)];

/** The screen after a successful recovery of the password. */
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

/** The member's help centre. Its own `navigationKey` closes it when the session ends, though visitors have one too. */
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

/** Contains the logout for visitors too, so that they can always leave the sandbox. */
const screensOutsideTabbar = [
  screen('VideoFullscreen', landscape),
  screen('TermosUso'),
  route('TemplateSolicitacaoWithoutLoginStack', hidden, lazyScreen('TemplateSolicitacaoStack')),
  screen('FinalizaAgendamentoProntoAtendimento'),
  screen('CameraScreen'),
  // The services' stack has this screen as well. This one is for the other tabs, so that its back button leads there.
  route('CalendarList', hiddenUntitled, lazyScreen('CalendarListScreen')),
  screen('Logout'),
];

/** The `navigationKey` closes these screens when a session begins or ends. */
const setScreensOutsideTabbar = ({ hasUser }: RootInputs): StackRoute[] =>
  screensOutsideTabbar.map((entry) => ({ ...entry, navigationKey: hasUser ? 'member' : 'visitor' }));

/** Whether a screen also shows in a locked session: those for login and logout, and a call. */
const showsUnderLock = (name: string) =>
  isAccessScreen(name) || ['SucessoPage', 'TermosUso', 'Logout', 'TelecareStack'].includes(name);

/** While the session is locked, all other routes show the lock instead of their screen. */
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

/** The routes of the root stack. The first one opens. They are chosen again whenever the state changes. */
export function chooseRootRoutes(inputs: RootInputs): StackRoute[] {
  if (inputs.isProduction && !inputs.hasBundle) return [...setBundleErrorStack(), ...setInternetErrorStack()];
  if (inputs.hasConfig) return setStackNavigation(inputs);
  if (inputs.isProduction) return setInternetErrorStack();
  return [screen('Sandbox', hiddenUntitled), ...setInternetErrorStack()];
}
