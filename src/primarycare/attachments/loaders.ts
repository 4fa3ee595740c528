import { useState } from 'react';
import { asList } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import type { Codigo } from '../types';
import { useLoader } from '../useLoader';
import type { DadosAnexo, TipoDocumento } from './types';
import type { Documento } from './viewer/documento';

/** The rows of the earlier type stay until those of the new one have come. */
export function useAnexos(idTipoDocumento?: Codigo) {
  const loader = useLoader('listaAnexos', {
    payload: { idTipoDocumento },
    subject: idTipoDocumento,
    select: (answer: Talvez<{ anexos?: DadosAnexo[] }>) => asList(answer?.anexos),
  });
  const [data, keep] = useState(loader.data);
  if (!loader.loading && loader.data !== data) keep(loader.data);
  return { ...loader, data };
}

export const useTiposDocumento = () =>
  useLoader('listaTiposDocumento', {
    select: (answer: Talvez<{ tiposDocumento?: TipoDocumento[] }>) => asList(answer?.tiposDocumento),
  });

/** An answer with neither content nor address is no document. */
export const useAnexo = (idDocumento: Codigo) =>
  useLoader('detalheAnexo', {
    payload: { idDocumento },
    subject: idDocumento,
    staysAsOpened: true,
    select: (documento: Talvez<Documento>) => (documento?.base64 || documento?.url ? documento : null),
  });
