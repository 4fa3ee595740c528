import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FormBuilderParams } from '../../quillary';
import { responseWithoutInternet } from '../core/http';
import { getStatusInternetConnection } from '../core/network/slice';
import { useSelector } from '../core/store';
import type { ResponseApi } from '../core/types';
import { FormComunicador } from './FormComunicador';
import { countUsers, enterPlace, useOwnPlace } from './openForms';

interface Carga {
  comunicador: FormComunicador;
  loading: boolean;
  /** The failure, for `setErrorComponent`; null if there was none. */
  failed: Partial<ResponseApi> | null;
}

interface Options {
  /** For the access screens: if another screen has the same form open, both show the same answers. */
  shareAnswers?: boolean;
}

async function carregar(comunicador: FormComunicador, reuse: boolean): Promise<Carga['failed']> {
  const { status } = await comunicador.carregarFormulario(reuse);
  return status ? null : {};
}

/**
 * Loads the form of a screen when the screen opens, and again when its ids change. The screen shows the loading view,
 * the error view with `load` as its retry, or `FormRenderizador` with the same parameters. The form starts with its
 * first values. With `readOnly` it is only shown, and answers that are being typed on another screen stay.
 */
export function useFormulario(given: FormBuilderParams, { shareAnswers = false }: Options = {}) {
  const params = useOwnPlace(given);
  const isConnected = useSelector(getStatusInternetConnection);
  const create = (): Carga => ({ comunicador: new FormComunicador(params), loading: true, failed: null });
  const [carga, setCarga] = useState(create);
  const awaited = useRef<Carga | null>(null);

  const load = async () => {
    const started = create();
    awaited.current = started;
    setCarga(started);
    const reuse = Boolean(params.readOnly) || (shareAnswers && countUsers(params) > 1);
    const failed = isConnected === false ? responseWithoutInternet() : await carregar(started.comunicador, reuse);
    if (awaited.current !== started) return;
    // After a failed fetch, an earlier load's form stays, with its answers. They are reset here.
    if (!failed && !reuse) started.comunicador.restartForm();
    setCarga({ ...started, loading: false, failed });
  };
  const start = useEffectEvent(() => {
    const leave = enterPlace(params);
    void load();
    return () => {
      awaited.current = null;
      leave();
    };
  });
  const { idForm, idSurvey, idData, clientKey } = params;
  // biome-ignore lint/correctness/useExhaustiveDependencies: these tell one form from another.
  useEffect(() => start(), [idForm, idSurvey, idData, clientKey]);

  return { ...carga, load };
}
