/*
 * Gives a function that opens the detail of a request on the route of its list, with a title and
 * the functionality it belongs to.
 */
import { useStackNavigation } from '../../core/navigation/routes';
import type { Ocorrencia } from '../types';
import type { RequestList } from './requestLists';
import type { SolicitacoesRoutes } from './routes';

interface Opening {
  from: 'lista' | 'historico';
  /** The current functionality, for records without one. */
  idFuncionalidade?: string;
  titulo?: string;
}

export function useOpenDetalhe(list: RequestList, { from, idFuncionalidade, titulo }: Opening) {
  const navigation = useStackNavigation<SolicitacoesRoutes>();
  // For the card list this is its own id from 'historico', but undefined from 'lista', where the
  // record's id comes first.
  const ownId = list.ownIdFrom?.includes(from) ? list.id : undefined;
  return ({ id_ocorrencia, id_funcionalidade }: Ocorrencia) =>
    navigation.navigate(list.routes.detalhe, {
      idOcorrencia: id_ocorrencia,
      idFuncionalidade: ownId ?? id_funcionalidade ?? idFuncionalidade,
      titulo,
    });
}
