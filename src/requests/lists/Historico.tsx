import { useMemo } from 'react';
import { useConfig } from '../../core/hooks';
import { CardSolicitacao } from '../../ui/lists';
import { FilteredHistory } from '../../ui/records';
import { applyFiltros, createFiltros } from './filters';
import type { ConfigLista, ParametrosLista, RequestList } from './requestLists';
import type { HistoricoRoute, SolicitacoesRoutes } from './routes';
import { useOpenDetalhe } from './useOpenDetalhe';

interface HistoricoProps {
  list: RequestList;
  config?: ConfigLista;
  params: SolicitacoesRoutes[HistoricoRoute];
}

/** All requests from the answer that the list has loaded. */
export function Historico({ list, config, params }: HistoricoProps) {
  const idFuncionalidade = list.id ?? config?.idFuncionalidade;
  const { parametrosFuncionalidade } = useConfig<ParametrosLista>(list.id ?? '');
  const titulo = list.texts(parametrosFuncionalidade).detailTitle;
  const openDetalhe = useOpenDetalhe(list, { from: 'historico', idFuncionalidade, titulo });
  const sections = params[list.sectionsParam];
  const registros = useMemo(() => sections?.flatMap(({ data }) => data) ?? [], [sections]);

  return (
    <FilteredHistory
      title={list.historyTitle}
      idFuncionalidade={idFuncionalidade}
      createFilters={() => createFiltros(registros, params.contrato)}
      applyFilters={(filtros) => applyFiltros(registros, filtros)}
      keyExtractor={({ id_ocorrencia }, index) => `${id_ocorrencia}-${index}`}
      renderItem={({ item }) => <CardSolicitacao item={item} action={openDetalhe} />}
    />
  );
}
