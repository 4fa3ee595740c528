import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { getBundleId, getRotasAplicacao } from '../../../core/config';
import { toNumber } from '../../../core/helpers/values';
import { responseError } from '../../../core/http';
import { isInFront } from '../../../core/navigation/places';
import { store } from '../../../core/store';
import type { ResponseApi } from '../../../core/types';
import { links } from '../../../platform/links';
import { useIsInFront } from '../../../platform/modal';
import { type ConfigEspecifica, EnumTipoWebview } from '../types';
import { useCloseScreen } from '../useCloseScreen';
import { obterChavePasse } from './api';

interface Opening {
  /** Contains the key: never log it. */
  address?: string;
  error?: ResponseApi;
}

async function findAddress(config: ConfigEspecifica): Promise<Opening> {
  const rota = getRotasAplicacao(store.getState())?.funcionalidadeCustomizadaRedirect?.rota;
  if (!rota) return { error: responseError() };
  const { chavePasse, error } = await obterChavePasse(config);
  // Not encoded, because the operators' pages read both values as they are.
  return error ? { error } : { address: `${rota}?instanciaApp=${getBundleId()}&chavePasse=${chavePasse}` };
}

/**
 * Gets the page's address when the member first sees the screen, not when it is mounted, since tabs are mounted early.
 * A page for the browser opens at every visit, each time with a new key.
 */
export function useChavePasse(config: ConfigEspecifica) {
  const { canGoBack } = useNavigation();
  const { key } = useRoute();
  const leave = useCloseScreen();
  const isExternal = toNumber(config.parametros?.AberturaWebviewMobile, undefined) === EnumTipoWebview.externa;
  const [attempt, setAttempt] = useState(0);
  const [opening, setOpening] = useState<Opening & { attempt?: number }>({});
  const { address, error } = opening.attempt === attempt ? opening : {};

  const open = useEffectEvent(async (signal: AbortSignal) => {
    const found = await findAddress(config);
    if (signal.aborted) return;
    try {
      if (found.address && isExternal) {
        // Another screen, such as a call, has opened meanwhile. The page opens at the next visit.
        if (!isInFront(key)) return;
        await links.open(found.address);
        if (canGoBack()) return leave();
      }
      setOpening({ ...found, attempt });
    } catch {
      setOpening({ error: responseError(), attempt });
    }
  });

  const isSeen = useIsInFront();
  useEffect(() => {
    if (isSeen) setAttempt((now) => (isExternal || now === 0 ? now + 1 : now));
  }, [isSeen, isExternal]);

  useEffect(() => {
    if (attempt === 0) return;
    const screen = new AbortController();
    void open(screen.signal);
    return () => screen.abort();
  }, [attempt]);

  return { address, error, retry: () => setAttempt(attempt + 1) };
}
