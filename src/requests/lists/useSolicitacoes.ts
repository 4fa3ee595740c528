/*
 * Loads the member's requests and groups them by contract. The list and its configuration decide
 * the call, the answer is turned into sections, and the refresh of the request is tied to a
 * pull-to-refresh control.
 */
import { getVisualizaContratosVaziosAplicacao } from '../../core/config/selectors';
import { useFetchData } from '../../core/hooks';
import type { Given } from '../../core/hooks/useLoad';
import { getContratos } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { useRefresh } from '../../ui/hooks';
import { mapSectionListByContrato, type SectionByContrato } from '../../ui/lists';
import type { ListaOcorrencias, Ocorrencia } from '../types';
import type { ConfigLista, RequestList } from './requestLists';

const solicitacao = { urlBase: 'solicitacao', path: '', metodo: 'GET' };

/**
 * A list with a rota depends on the configured route of that name. The others need an id in the
 * configuration. When either is missing, rota is undefined and the request counts as not
 * configured.
 */
function describeCall({ id, rota }: RequestList, config?: ConfigLista) {
  if (rota) return { idFuncionalidade: id, rota: config?.rotas?.[rota] };
  const idFuncionalidade = config?.idFuncionalidade;
  if (!idFuncionalidade) return {};
  return { idFuncionalidade, rota: solicitacao, header: { id_funcionalidade: idFuncionalidade } };
}

/** The member's requests by contract. */
export function useSolicitacoes(
  list: RequestList,
  config?: ConfigLista,
  given?: Given<SectionByContrato<Ocorrencia>[]>,
) {
  const contratos = useSelector(getContratos);
  const exibeVazios = useSelector(getVisualizaContratosVaziosAplicacao);
  const call = describeCall(list, config);

  // Sections that are given, as for a history, are not renewed on return.
  const request = useFetchData({
    ...call,
    configurado: Boolean(call.rota),
    given,
    renewsOnReturnTo: given ? undefined : list.renewsOnReturnTo,
    formatPayloadEntrada: (answer: Talvez<ListaOcorrencias>) =>
      mapSectionListByContrato<'ocorrencias', Ocorrencia>(contratos, answer?.contratos, 'ocorrencias', exibeVazios),
  });
  return { ...request, refreshControl: useRefresh(request.refresh).refreshControl };
}
