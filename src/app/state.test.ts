import { fetchBundleConfiguracaoSuccess } from '../core/bundle/slice';
import { setConfigSuccess } from '../core/config';
import { startLoading } from '../core/loading/slice';
import { addLogRegistro } from '../core/logger/slice';
import { setLoginSuccess, setLogoutSuccess } from '../core/member/slice';
import { setBundleSandbox } from '../core/sandbox/slice';
import { store } from '../core/store';
import { restoreSlices } from '../core/store/restore';
import { composeApplication } from './composition';
import { getSlices } from './state';

const members = ['usuario', 'logger', 'loadingOpacity'] as const;
const devices = ['sandbox', 'bundleConfiguracao', 'configurador'] as const;

test("a logout resets the member's slices to their first state, and keeps the device's", async () => {
  await composeApplication();
  const first = store.getState();
  for (const action of [
    setBundleSandbox('com.example.zelumar.operadora'),
    fetchBundleConfiguracaoSuccess('com.example.zelumar.operadora'),
    setConfigSuccess({ dashBoard: [{ id: '14' }] }),
    setLoginSuccess({ token: 't', usuarioLogado: { permissoes: [] } }),
    addLogRegistro(),
    startLoading(),
  ])
    store.dispatch(action);
  const used = store.getState();
  for (const slice of [...members, ...devices]) expect(used[slice]).not.toEqual(first[slice]);

  store.dispatch(setLogoutSuccess());
  for (const slice of members) expect(store.getState()[slice]).toEqual(first[slice]);
  for (const slice of devices) expect(store.getState()[slice]).toBe(used[slice]);
});

/** What the next person on this phone may find. */
const shared = [
  'sandbox',
  'bundleConfiguracao',
  'configurador',
  'recuperarSenha',
  'netInfo',
  'esquemaCor',
  'favoritosRedeCredenciada',
  'historicoBuscaRedeCredenciada',
  'alert',
  'acreditacoesRedeCredenciada',
  'cartaoVirtual',
  'intro',
  'historicoBuscaMedicamentos',
  'biometricSession',
  'magicLink',
];

test('a logout leaves nothing of the member in any other slice', () => {
  const slices = Object.keys(store.getState()).filter((slice) => !slice.startsWith('configFuncionalidade'));
  store.dispatch(restoreSlices(Object.fromEntries(slices.map((slice) => [slice, { name: 'Marina' }]))));
  store.dispatch(setLogoutSuccess());
  const left = Object.entries(store.getState()).filter(([, state]) => JSON.stringify(state).includes('Marina'));
  expect(left.map(([slice]) => slice)).toEqual(shared);
});

test.each([
  [
    'esquemaCor',
    { aplicacao: { corPrimariaAplicacao: '0B7A75' } },
    { botaoPrincipal: { corBotaoPrincipal: '#0B7A75' } },
  ],
  ['esquemaCor', {}, {}],
  ['configurador', { aplicacao: { exibeBanners: 'false' } }, { aplicacao: { exibeBanners: false } }],
  ['configFuncionalidade3', { parametros: { exibeHeader: 'false' } }, { parametros: { exibeHeader: false } }],
])('what an older version has stored in %s, such as %j, is put in order once', (slice, data, expected) => {
  const { restore = (stored) => stored } = getSlices()[slice];
  const restored = restore({ data, error: null });
  expect(restored).toMatchObject({ data: expected, error: null });
  expect(restore(restored)).toBe(restored);
});
