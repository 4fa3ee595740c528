import { fetchBundleConfiguracaoSuccess } from '../core/bundle/slice';
import { setConfigSuccess } from '../core/config';
import { startLoading } from '../core/loading/slice';
import { addLogRegistro } from '../core/logger/slice';
import { setLoginSuccess, setLogoutSuccess } from '../core/member/slice';
import { setBundleSandbox } from '../core/sandbox/slice';
import { store } from '../core/store';
import { composeApplication } from './composition';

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
