import { useMemo } from 'react';
import { useConfig } from '../../core/hooks';
import { CardSolicitacao } from '../../ui/lists';
import { FilteredHistory } from '../../ui/records';
import { applyFiltros, createFiltros } from './filters';
import type { ConfigLista, ParametrosLista, RequestList } from './requestLists';
import type { HistoricoRoute, SolicitacoesRoutes } from './routes';
import { useOpenDetalhe } from './useOpenDetalhe';
import { useSolicitacoes } from './useSolicitacoes';

interface HistoricoProps {
  list: RequestList;
  config?: ConfigLista;
  params: SolicitacoesRoutes[HistoricoRoute];
}

/** All requests that the list has loaded. */
export function Historico({ list, config, params }: HistoricoProps) {
  const idFuncionalidade = list.id ?? config?.idFuncionalidade;
  const { parametrosFuncionalidade, configFuncionalidade } = useConfig<ParametrosLista>(list.id ?? '');
  const titulo = list.texts(parametrosFuncionalidade).detailTitle;
  const openDetalhe = useOpenDetalhe(list, { from: 'historico', idFuncionalidade, titulo });
  const { isStale, contrato } = params;
  const request = useSolicitacoes(list, config ?? configFuncionalidade, {
    data: params[list.sectionsParam] ?? [],
    isStale,
  });
  const registros = useMemo(() => request.data?.flatMap(({ data }) => data) ?? [], [request.data]);

  return (
    <FilteredHistory
      title={list.historyTitle}
      idFuncionalidade={idFuncionalidade}
      createFilters={() => createFiltros(registros, contrato)}
      source={request}
      applyFilters={(filtros) => applyFiltros(registros, filtros)}
      keyExtractor={({ id_ocorrencia }, index) => `${id_ocorrencia}-${index}`}
      renderItem={({ item }) => <CardSolicitacao item={item} action={openDetalhe} />}
    />
  );
}
