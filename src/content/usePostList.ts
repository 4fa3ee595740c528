import { toNumber } from '../core/helpers/values';
import { type useConfig, useFetchData } from '../core/hooks';
import type { Numerico, ResponseApi, Talvez } from '../core/types';
import { setErrorComponent } from '../ui/feedback';

export interface ParametrosLista {
  postTipoId: number | string;
  numMaxItemLista: Numerico;
}

/** Loads what one content type holds, in a single page. `frame` goes to the `ScreenFrame`. */
export function usePostList<Data, Received>(
  config: ReturnType<typeof useConfig<ParametrosLista>>,
  formatPayloadEntrada: (received: Talvez<Received>) => Data,
  chosenType?: ParametrosLista['postTipoId'],
) {
  const { postTipoId, numMaxItemLista } = config.parametrosFuncionalidade ?? {};
  const { tituloErro, textoErro, tituloVazio, textoVazio } = config.textosFuncionalidade ?? {};
  const request = useFetchData({
    ...config.route('lista'),
    payload: { postTipoId: chosenType ?? postTipoId, numItens: toNumber(numMaxItemLista, undefined), offset: 0 },
    formatPayloadEntrada,
  });
  const renderError = (failure: Partial<ResponseApi>) =>
    setErrorComponent({ ...failure, titulo: tituloErro, message: failure.message || textoErro });

  return { frame: { config, request, renderError }, emptyTexts: { titulo: tituloVazio, mensagem: textoVazio } };
}
