import { useAlert } from '../core/alert';
import { clearEsquemaCor } from '../core/colourScheme/slice';
import { clearConfig } from '../core/config';
import { clearBundleSandbox } from '../core/sandbox/slice';
import { useDispatch } from '../core/store';
import { useBiometrics } from '../session/biometrics';
import { setLogout } from '../session/slice';

/** Asks whether to leave the sandbox, and leaves it: the root stack then falls back to the choice of an operator. */
export function useSairSandbox() {
  const dispatch = useDispatch();
  const { show } = useAlert();
  const { disableBiometria } = useBiometrics();

  const leave = () => {
    dispatch(setLogout({ motivo: 'Logout Manual - Sair de sandbox.' }));
    dispatch(clearConfig());
    dispatch(clearEsquemaCor());
    dispatch(clearBundleSandbox());
    void disableBiometria({ callAPI: false });
  };

  return () =>
    show({
      title: 'Sair do Sandbox',
      message: 'Deseja realmente sair do Sandbox ?\nEsse botão é visivel apenas no aplicativo de sandbox.',
      buttons: [
        { text: 'Cancelar', style: 'link' },
        { text: 'Sair', onPress: leave },
      ],
    });
}
