import { useRef, useState } from 'react';
import { useAlert } from '../../core/alert';
import { endedByMember } from './types';
import { useBiometrics } from './useBiometrics';

/** Switches biometrics on from a screen. `onActivated` leads on; after a failure the member can try again. */
export function useActivation(onActivated: () => void) {
  const { activeBiometric } = useBiometrics();
  const { show } = useAlert();
  const started = useRef(false);
  const [loading, setLoading] = useState(false);

  const mark = (running: boolean) => {
    started.current = running;
    setLoading(running);
  };

  const ativarBiometria = async () => {
    if (started.current) return;
    mark(true);
    const { error } = await activeBiometric(onActivated);
    if (!error) return;
    mark(false);
    if (!endedByMember(error)) show({ title: 'Atenção', message: 'Não foi possível ativar a biometria' });
  };
  return { loading, ativarBiometria };
}
