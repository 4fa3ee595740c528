import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { getBundleId, getRotasAplicacao } from '../../../core/config';
import { responseError } from '../../../core/http';
import { store } from '../../../core/store';
import type { ResponseApi } from '../../../core/types';
import { links } from '../../../platform/links';
import { type ConfigEspecifica, EnumTipoWebview } from '../types';
import { useLeave } from '../useLeave';
import { obterChavePasse } from './api';

interface Opening {
  /** Holds the key: never log it. */
  address?: string;
  error?: ResponseApi;
}

async function findAddress(config: ConfigEspecifica): Promise<Opening> {
  const rota = getRotasAplicacao(store.getState())?.funcionalidadeCustomizadaRedirect?.rota;
  if (!rota) return { error: responseError() };
  const { chavePasse, error } = await obterChavePasse(config);
  // Operators' pages read both values unencoded.
  return error ? { error } : { address: `${rota}?instanciaApp=${getBundleId()}&chavePasse=${chavePasse}` };
}

/** Obtains the page's address once, when the member first sees the screen: a tab is built long before that. */
export function useChavePasse(config: ConfigEspecifica) {
  const isFocused = useIsFocused();
  const leave = useLeave();
  const [attempt, setAttempt] = useState(0);
  const [opening, setOpening] = useState<Opening>({});
  if (isFocused && attempt === 0) setAttempt(1);

  const open = useEffectEvent(async (signal: AbortSignal) => {
    const found = await findAddress(config);
    if (signal.aborted) return;
    try {
      if (found.address && config.parametros?.AberturaWebviewMobile === EnumTipoWebview.externa) {
        await links.open(found.address);
        leave();
      }
      setOpening(found);
    } catch {
      setOpening({ error: responseError() });
    }
  });

  useEffect(() => {
    if (attempt === 0) return;
    const screen = new AbortController();
    void open(screen.signal);
    return () => screen.abort();
  }, [attempt]);

  const retry = () => {
    setOpening({});
    setAttempt(attempt + 1);
  };
  return { ...opening, retry };
}
