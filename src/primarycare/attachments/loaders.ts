import { asList } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import type { Codigo } from '../types';
import { useLoader } from '../useLoader';
import type { DadosAnexo, TipoDocumento } from './types';
import type { Documento } from './viewer/documento';

export const useAnexos = (idTipoDocumento?: Codigo) =>
  useLoader('listaAnexos', {
    payload: { idTipoDocumento },
    subject: idTipoDocumento,
    select: (answer: Talvez<{ anexos?: DadosAnexo[] }>) => asList(answer?.anexos),
  });

export const useTiposDocumento = () =>
  useLoader('listaTiposDocumento', {
    select: (answer: Talvez<{ tiposDocumento?: TipoDocumento[] }>) => asList(answer?.tiposDocumento),
  });

/** An answer with neither content nor address is no document. */
export const useAnexo = (idDocumento: Codigo) =>
  useLoader('detalheAnexo', {
    payload: { idDocumento },
    subject: idDocumento,
    select: (documento: Talvez<Documento>) => (documento?.base64 || documento?.url ? documento : null),
  });
