import { useEffect, useEffectEvent, useState } from 'react';
import type { FormBuilderParams } from '../../quillary';
import { responseWithoutInternet } from '../core/http';
import { getStatusInternetConnection } from '../core/network/slice';
import { useSelector } from '../core/store';
import type { ResponseApi } from '../core/types';
import { Comunicador } from './Comunicador';
import { countScreens, enterForm } from './openForms';

interface Carga {
  comunicador: Comunicador;
  loading: boolean;
  /** What `setErrorComponent` needs to show the failure; null when there was none. */
  failed: Partial<ResponseApi> | null;
}

async function carregar(comunicador: Comunicador): Promise<Carga['failed']> {
  const isOpenElsewhere = countScreens(comunicador.params) > 1;
  const { status } = await comunicador.carregarFormulario(isOpenElsewhere);
  return status ? null : {};
}

/**
 * Loads the form of a screen when the screen opens, and another one when its ids change. The screen shows the
 * loading view, the error view with `load` as its retry, or `FormRenderizador` with the same parameters.
 */
export function useFormulario(params: FormBuilderParams) {
  const isConnected = useSelector(getStatusInternetConnection);
  const create = (): Carga => ({ comunicador: new Comunicador(params), loading: true, failed: null });
  const [carga, setCarga] = useState(create);

  const load = async () => {
    const started = create();
    setCarga(started);
    const failed = isConnected === false ? responseWithoutInternet() : await carregar(started.comunicador);
    setCarga((latest) => (latest === started ? { ...started, loading: false, failed } : latest));
  };
  const start = useEffectEvent(() => {
    const leave = enterForm(params);
    void load();
    return leave;
  });
  const { idForm, idSurvey, idData, clientKey } = params;
  // biome-ignore lint/correctness/useExhaustiveDependencies: these tell one form from another.
  useEffect(() => start(), [idForm, idSurvey, idData, clientKey]);

  return { ...carga, load };
}
