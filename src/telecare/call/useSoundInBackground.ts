import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { callService } from '../../platform/callService';

/** The professional goes on hearing a member who looks at another application. A notification leads back to the call. */
export function useSoundInBackground(isOn: boolean) {
  // The root of an incoming call is the call stack itself.
  const activity = useNavigation().getParent() ? 'main' : 'incomingCall';

  useEffect(() => {
    if (isOn)
      return callService.hold({ title: 'Consulta em andamento', body: 'Toque para voltar à chamada.', activity });
  }, [isOn, activity]);
}
