import { chooseRootRoutes, type RootInputs } from './rootRoutes';

const ready: RootInputs = {
  isProduction: true,
  hasBundle: true,
  hasConfig: true,
  hasEsquemaCor: true,
  hasUser: false,
  configuracaoAcesso: { boasVindas: { ativo: true }, login: { ativo: true }, primeiroAcesso: { ativo: false } },
};

test.each<[string, Partial<RootInputs>, string[]]>([
  ['an unknown operator', { hasBundle: false }, ['ErroBundleConfiguracao', 'InternetErrorInitialStack']],
  ['no configuration', { hasConfig: false }, ['InternetErrorInitialStack']],
  ['no colours', { hasEsquemaCor: false }, ['ErrorEsquemaCor']],
  [
    'the sandbox before a choice',
    { isProduction: false, hasBundle: false, hasConfig: false },
    ['Sandbox', 'InternetErrorInitialStack'],
  ],
  ['a visitor', {}, ['BoasVindas', 'Login', 'TabInicialVisitante']],
  ['a visitor where no access screen is on', { configuracaoAcesso: {} }, ['TabInicialVisitante']],
  ['a member', { hasUser: true }, ['TabInicial']],
])('the root stack opens for %s', (_, change, first) => {
  const names = chooseRootRoutes({ ...ready, ...change }).map(({ name }) => name);
  expect(names.slice(0, first.length)).toEqual(first);
});
