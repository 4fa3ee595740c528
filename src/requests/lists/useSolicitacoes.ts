import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { getVisualizaContratosVaziosAplicacao } from '../../core/config/selectors';
import { useAutoRefreshOnFocus, useFetchData } from '../../core/hooks';
import { getContratos } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { useAppStateActions, useRefresh } from '../../ui/hooks';
import { mapSectionListByContrato } from '../../ui/lists';
import type { ListaOcorrencias, Ocorrencia } from '../types';
import type { ConfigLista, RequestList } from './requestLists';

const solicitacao = { urlBase: 'solicitacao', path: '', metodo: 'GET' };

function describeCall({ id, rota }: RequestList, config?: ConfigLista) {
  if (rota) return { idFuncionalidade: id, rota: config?.rotas?.[rota] };
  const idFuncionalidade = config?.idFuncionalidade;
  if (!idFuncionalidade) return {};
  return { idFuncionalidade, rota: solicitacao, header: { id_funcionalidade: idFuncionalidade } };
}

/** The member's requests by contract. When they load again depends on `list.reloads`. */
export function useSolicitacoes(list: RequestList, config?: ConfigLista) {
  const { reloads } = list;
  const contratos = useSelector(getContratos);
  const exibeVazios = useSelector(getVisualizaContratosVaziosAplicacao);
  const call = describeCall(list, config);

  const request = useFetchData({
    ...call,
    formatPayloadEntrada: (answer: Talvez<ListaOcorrencias>) =>
      mapSectionListByContrato<'ocorrencias', Ocorrencia>(contratos, answer?.contratos, 'ocorrencias', exibeVazios),
  });
  const { fetchData, refresh } = request;
  const { refreshControl, onRefresh } = useRefresh(refresh);

  // The first load shows the skeleton; the later ones keep the list on screen.
  const rotaInicial = reloads !== 'onFocus' && call.rota;
  useEffect(() => {
    if (rotaInicial) void refresh();
  }, [rotaInicial, refresh]);
  useAppStateActions({ onForeground: () => reloads === 'onForeground' && call.rota && refresh() });
  useAutoRefreshOnFocus(() => reloads !== 'onFocus' && call.rota && onRefresh());
  useFocusEffect(
    useCallback(() => {
      if (reloads === 'onFocus' && call.idFuncionalidade) void fetchData();
    }, [reloads, call.idFuncionalidade, fetchData]),
  );

  return { ...request, fetchData: reloads === 'onForeground' ? refresh : fetchData, refreshControl };
}
