import { show } from '../core/alert';
import { clearEsquemaCor } from '../core/colourScheme/slice';
import { clearConfig } from '../core/config';
import { setLogout } from '../core/member/slice';
import { clearBundleSandbox } from '../core/sandbox/slice';
import { store } from '../core/store';
import { disableBiometria } from '../session/biometrics';

/** Logs out and forgets the operator. The root stack then shows the choice of an operator. */
function leave() {
  store.dispatch(setLogout({ motivo: 'Logout Manual - Sair de sandbox.' }));
  store.dispatch(clearConfig());
  store.dispatch(clearEsquemaCor());
  store.dispatch(clearBundleSandbox());
  void disableBiometria({ callAPI: false });
}

/** Asks whether to leave the sandbox. */
export const sairSandbox = () =>
  show({
    title: 'Sair do Sandbox',
    message: 'Deseja realmente sair do Sandbox ?\nEsse botão é visivel apenas no aplicativo de sandbox.',
    buttons: [
      { text: 'Cancelar', style: 'link' },
      { text: 'Sair', onPress: leave },
    ],
  });
