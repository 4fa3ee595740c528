import { useMemo } from 'react';
import { useConfig } from '../../core/hooks';
import { CardSolicitacao } from '../../ui/lists';
import { FilteredHistory } from '../../ui/records';
import { applyFiltros, createFiltros } from './filters';
import type { ConfigLista, Member, ParametrosLista } from './members';
import type { HistoricoRoute, SolicitacoesRoutes } from './routes';
import { useOpenDetalhe } from './useOpenDetalhe';

interface HistoricoProps {
  member: Member;
  config?: ConfigLista;
  params: SolicitacoesRoutes[HistoricoRoute];
}

/** All the requests that the list received. It asks the server for nothing. */
export function Historico({ member, config, params }: HistoricoProps) {
  const idFuncionalidade = member.id ?? config?.idFuncionalidade;
  const { parametrosFuncionalidade } = useConfig<ParametrosLista>(member.id ?? '');
  const titulo = member.texts(parametrosFuncionalidade).detailTitle;
  const openDetalhe = useOpenDetalhe(member, { from: 'historico', idFuncionalidade, titulo });
  const sections = params[member.sectionsParam];
  const registros = useMemo(() => sections?.flatMap(({ data }) => data) ?? [], [sections]);

  return (
    <FilteredHistory
      title={member.historyTitle}
      idFuncionalidade={idFuncionalidade}
      createFilters={() => createFiltros(registros, params.contrato)}
      applyFilters={(filtros) => applyFiltros(registros, filtros)}
      keyExtractor={({ id_ocorrencia }, index) => `${id_ocorrencia}-${index}`}
      renderItem={({ item }) => <CardSolicitacao item={item} action={openDetalhe} />}
    />
  );
}
