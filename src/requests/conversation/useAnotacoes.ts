import type { UploadedDoc } from '../../../kelvardi';
import { getIdOperadora } from '../../core/config';
import { asList } from '../../core/helpers/values';
import { useFetchData } from '../../core/hooks';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import type { AnotacaoOcorrencia } from '../types';

export interface PedidoAnotacoes {
  idOcorrencia: Talvez<string | number>;
  /** By default the operator of the application. */
  idOperadora?: Talvez<string | number>;
  idFuncionalidade?: string;
  /** Adds a slash to the path. The service accepts both. */
  finalSlash?: boolean;
  /** Treats an answer as failed unless the `status` in its body is true. */
  checkBodyStatus?: boolean;
}

/** The annotations of one request, fetched when their tab opens and at each return to it. */
export function useAnotacoes({ idOcorrencia, idOperadora, finalSlash = true, ...call }: PedidoAnotacoes) {
  const configured = useSelector(getIdOperadora);
  const ids = [idOperadora ?? configured, idOcorrencia].map((id) => encodeURIComponent(id ?? ''));
  const path = `/ocorrencia/${ids.join('/')}/anotacoes${finalSlash ? '/' : ''}`;
  return useFetchData<AnotacaoOcorrencia[]>({
    ...call,
    configurado: true,
    subject: path,
    renewsOnReturnTo: 'screen',
    rota: { urlBase: 'public', path, metodo: 'GET' },
    formatPayloadEntrada: asList,
  });
}

/** The files of all annotations, in their order, for the documents viewer. */
export const getAnexos = (anotacoes: AnotacaoOcorrencia[]): UploadedDoc[] =>
  anotacoes.flatMap(({ arquivos }) =>
    asList(arquivos).map((file) => ({ ...file, name: file.nome, nameKey: file.key })),
  );
