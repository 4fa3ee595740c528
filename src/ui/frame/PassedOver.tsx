import { useEffect, useEffectEvent } from 'react';
import { LoadingScreen } from '../feedback';

/** Stands in for a step in which the operator has nothing to ask. `goOn` also has to remove the step from the way back. */
export function PassedOver({ goOn }: { goOn: () => void }) {
  const pass = useEffectEvent(goOn);
  useEffect(() => pass(), []);
  return <LoadingScreen />;
}
