/*
 * Checks which routes the root stack gets for a set of facts, and in which order.
 * `chooseRootRoutes` needs no store or navigator: each test spreads its changes over `ready` and
 * looks at the names, components or keys of the returned list.
 */
import { chooseRootRoutes, type RootInputs } from './rootRoutes';

/**
 * A visitor in production with everything loaded. `primeiroAcesso` is off, so its route is missing
 * between Login and the tabs in the visitor's row.
 */
const ready: RootInputs = {
  isProduction: true,
  hasBundle: true,
  hasConfig: true,
  hasEsquemaCor: true,
  hasUser: false,
  hasBiometria: false,
  mustValidateBiometry: false,
  shouldInviteToBiometic: false,
  mustInviteToNotifications: false,
  configuracaoAcesso: { boasVindas: { ativo: true }, login: { ativo: true }, primeiroAcesso: { ativo: false } },
};

// A change replaces a whole field. With `{ login: { ativo: false } }` the welcome screen is gone
// too, so only the visitor's tabs are left at the start.
test.each<[string, Partial<RootInputs>, string[]]>([
  ['an unknown operator', { hasBundle: false }, ['ErroBundleConfiguracao', 'InternetErrorInitialStack']],
  ['no configuration', { hasConfig: false }, ['InternetErrorInitialStack']],
  ['no colours', { hasEsquemaCor: false }, ['ErrorEsquemaCor']],
  [
    'the sandbox before an operator is chosen',
    { isProduction: false, hasBundle: false, hasConfig: false },
    ['Sandbox', 'InternetErrorInitialStack'],
  ],
  ['a visitor', {}, ['BoasVindas', 'Login', 'TabInicialVisitante']],
  [
    'a visitor where the login is switched off',
    { configuracaoAcesso: { login: { ativo: false } } },
    ['TabInicialVisitante'],
  ],
  ['a visitor where no access screen is on', { configuracaoAcesso: {} }, ['TabInicialVisitante']],
  ['a visitor with biometrics', { hasBiometria: true }, ['BiometricValidation', 'BoasVindas', 'Login']],
  ['a member', { hasUser: true }, ['TabInicial']],
  [
    'a member whose session is locked',
    { hasUser: true, hasBiometria: true, mustValidateBiometry: true },
    ['BiometricValidation', 'BoasVindas', 'Login', 'SucessoPage', 'TabInicial'],
  ],
  [
    'a member to invite',
    { hasUser: true, shouldInviteToBiometic: true, mustInviteToNotifications: true },
    ['ConviteAtiverBiometria', 'AtivarNotificacao', 'TabInicial'],
  ],
])('the root stack opens for %s', (_, change, first) => {
  const names = chooseRootRoutes({ ...ready, ...change }).map(({ name }) => name);
  // Compares only the start of the list, where the order decides what opens. Routes further back
  // can change without breaking a row.
  expect(names.slice(0, first.length)).toEqual(first);
});

// The routes keep their names under the lock, and only the component differs, so each one is
// compared with that of BiometricValidation.
test('in a locked session the tabs, the queue and the video show the lock', () => {
  const routes = chooseRootRoutes({ ...ready, hasUser: true, mustValidateBiometry: true });
  const componentOf = (name: string) => routes.find((route) => route.name === name)?.component;
  const lock = componentOf('BiometricValidation');
  expect(['TabInicial', 'FilaEspera', 'VideoFullscreen'].map(componentOf)).toEqual([lock, lock, lock]);
});

// React Navigation removes a screen whose `navigationKey` changes, even if its name is in both
// lists.
test('a screen that members and visitors have closes when a session begins or ends', () => {
  const keysOf = (hasUser: boolean) =>
    new Map(chooseRootRoutes({ ...ready, hasUser }).map(({ name, navigationKey }) => [name, navigationKey]));
  const ofVisitors = keysOf(false);
  const common = [...keysOf(true)].filter(([name]) => ofVisitors.has(name));
  // Without this, the loop below would pass with no common route at all.
  expect(common.map(([name]) => name)).toContain('CameraScreen');
  // The name is in both pairs so that a failure tells which route it was.
  for (const [name, key] of common) expect([name, key]).not.toEqual([name, ofVisitors.get(name)]);
});

// Under the lock the access routes come before the tabs. The help centre must not be among them,
// or it would appear twice or too early.
test.each([false, true])(
  'a member has one help centre, after the tabs, and it closes at the logout; locked: %s',
  (mustValidateBiometry) => {
    const configuracaoAcesso = { centralDeAjuda: { ativo: true } };
    const routes = chooseRootRoutes({ ...ready, hasUser: true, mustValidateBiometry, configuracaoAcesso });
    const shown = routes.filter(({ name }) => ['TabInicial', 'CentralDeAjuda'].includes(name));
    expect(shown.map(({ name }) => name)).toEqual(['TabInicial', 'CentralDeAjuda']);
    const ofVisitors = chooseRootRoutes({ ...ready, configuracaoAcesso }).find(({ name }) => name === 'CentralDeAjuda');
    // The check above has fixed the order, so index 1 is the help centre.
    expect(shown[1].navigationKey).not.toBe(ofVisitors?.navigationKey);
  },
);
