import { useFetchData } from '../../core/hooks/useFetchData';
import { useHasBeenSeen } from '../../core/hooks/useHasBeenSeen';
import type { Rota, Talvez } from '../../core/types';

const TIMEOUT_SLOTS_HOME = 5000;

interface SlotInputs<Data, Received> {
  idFuncionalidade: string;
  rota: Rota | undefined;
  payload?: object;
  formatPayloadEntrada?: (received: Talvez<Received>) => Data;
  /** A retry removes the error at once, and doesn't cover the old content. */
  quiet?: boolean;
}

/** Loads a slot, and quietly again at each return to the feed. */
export function useSlot<Data, Received = Data>({ quiet = false, ...inputs }: SlotInputs<Data, Received>) {
  const { data, loading, error, isRenewing, fetchData } = useFetchData({
    ...inputs,
    configurado: useHasBeenSeen(),
    renewsOnReturnTo: 'screen',
    timeout: TIMEOUT_SLOTS_HOME,
    keepError: !quiet,
  });
  return { data, error, isRenewing, load: fetchData, waiting: loading && !data, covered: loading && !quiet };
}

export type SlotState<Data> = ReturnType<typeof useSlot<Data>>;
