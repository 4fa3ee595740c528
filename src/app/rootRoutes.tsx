/*
 * Turns a few facts about the application's state into the list of root routes. `chooseRootRoutes`
 * picks between error pages, the sandbox and the main stack, and the main stack differs for
 * members and visitors. Nothing is stored here, so equal facts give the same names in the same
 * order.
 */
import { lazyScreen } from '../core/navigation/lazyScreen';
import type { ConfiguracaoAcesso } from '../core/types';
import { acessoScreens, activeAccessRoutes, type StackRoute } from './accessRoutes';
import { ErroBundleConfiguracao, ErroConfigurador, InternetError } from './errors';

/** What the choice of the root stack depends on. */
export interface RootInputs {
  isProduction: boolean;
  hasBundle: boolean;
  hasConfig: boolean;
  hasEsquemaCor: boolean;
  hasUser: boolean;
  configuracaoAcesso?: ConfiguracaoAcesso;
}

const hidden = { headerShown: false };
const hiddenUntitled = { headerShown: false, title: '' };

/**
 * The name also picks the screen to load. Routes named differently from their screen, such as
 * TabInicial with `Routes`, are written out instead.
 */
const screen = (name: string, options = hidden): StackRoute => ({ name, component: lazyScreen(name), options });

const setBundleErrorStack = (): StackRoute[] => [
  { name: 'ErroBundleConfiguracao', component: ErroBundleConfiguracao, options: hiddenUntitled },
];

const setInternetErrorStack = (): StackRoute[] => [
  { name: 'InternetErrorInitialStack', component: InternetError, options: hiddenUntitled },
];

const setErrorEsquemaCorStack = (): StackRoute[] => [
  { name: 'ErrorEsquemaCor', component: ErroConfigurador, options: hiddenUntitled },
];

const setConfigAcessoScreens = (inputs: RootInputs) => activeAccessRoutes(acessoScreens, inputs.configuracaoAcesso);

/**
 * The access screens come first, so an active one opens before the tabs. With none active, the
 * visitor's tabs open.
 */
const setVisitantStack = (inputs: RootInputs): StackRoute[] => [
  ...setConfigAcessoScreens(inputs),
  { name: 'TabInicialVisitante', component: lazyScreen('Routes'), options: hidden },
  { ...screen('SucessoPage'), key: 'sucessoPage' },
];

/**
 * Draws the same `Routes` as the visitor's tabs, but under another name, so a login replaces the
 * route.
 */
const setLoggedStack = (): StackRoute[] => [{ name: 'TabInicial', component: lazyScreen('Routes'), options: hidden }];

/** Visitors have the logout screen too, so that the sandbox can always be left. */
const setScreensOutsideTabbar = (): StackRoute[] => [screen('TermosUso'), screen('Logout')];

const setMainStackNavigation = (inputs: RootInputs) => [
  ...(inputs.hasUser ? setLoggedStack() : setVisitantStack(inputs)),
  ...setScreensOutsideTabbar(),
];

const setStackNavigation = (inputs: RootInputs) =>
  inputs.hasEsquemaCor ? setMainStackNavigation(inputs) : setErrorEsquemaCorStack();

/** The routes of the root stack. The first one opens; nobody navigates between the sets, the state decides. */
export function chooseRootRoutes(inputs: RootInputs): StackRoute[] {
  // Only production treats a missing bundle as an error, and it does so before looking at the
  // configuration. Elsewhere, no configuration leads to the sandbox.
  if (inputs.isProduction && !inputs.hasBundle) return [...setBundleErrorStack(), ...setInternetErrorStack()];
  if (inputs.hasConfig) return setStackNavigation(inputs);
  if (inputs.isProduction) return setInternetErrorStack();
  return [screen('Sandbox', hiddenUntitled), ...setInternetErrorStack()];
}
