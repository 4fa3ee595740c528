import { useAlert } from '../../core/alert';
import { useStayWhile } from '../../core/navigation/waysBack';
import { useSingleRun } from '../../ui/hooks';
import { endedByMember } from './types';
import { useBiometrics } from './useBiometrics';

/** Never resolves, so that the buttons stay disabled while the next screen opens. */
const untilClosed = () => new Promise<void>(() => {});

/** Switches biometrics on from a screen, then calls `onActivated`. After a failure the member can try again. */
export function useActivation(onActivated: () => void) {
  const { activeBiometric } = useBiometrics();
  const { show } = useAlert();
  const { running: loading, run: ativarBiometria } = useSingleRun(async () => {
    const { error } = await activeBiometric(onActivated);
    if (!error) return untilClosed();
    if (!endedByMember(error)) show({ title: 'Atenção', message: 'Não foi possível ativar a biometria' });
  });
  useStayWhile(loading);
  return { loading, ativarBiometria };
}
