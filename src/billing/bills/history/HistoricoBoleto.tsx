import { useMemo } from 'react';
import { getTextoVinculoContrato } from '../../../core/config/selectors';
import { EnumFuncionalidade } from '../../../core/functionalities/ids';
import type { StackScreenProps } from '../../../core/navigation/routes';
import { useSelector } from '../../../core/store';
import { FilteredHistory } from '../../../ui/records';
import { CardItemLista } from '../CardItemLista';
import type { BoletoRoutes } from '../routes';
import { useBoletos } from '../useBoletos';
import { useConfigBoleto } from '../useConfigBoleto';
import { applyFiltros, createFiltros, toRegistros } from './filters';

/** All bills that the list has loaded. */
export function HistoricoBoleto({ route }: StackScreenProps<BoletoRoutes, 'HistoricoBoleto'>) {
  const { lista, isStale, contrato } = route.params;
  const request = useBoletos({ data: lista, isStale });
  const { exibicaoVencimento, exibicaoValor } = useConfigBoleto().parametrosFuncionalidade ?? {};
  const textoVinculo = useSelector(getTextoVinculoContrato);
  const registros = useMemo(() => toRegistros(request.data ?? []), [request.data]);

  return (
    <FilteredHistory
      key={textoVinculo}
      title="Histórico"
      idFuncionalidade={EnumFuncionalidade.Boleto}
      createFilters={() => createFiltros(registros, textoVinculo, contrato)}
      source={request}
      applyFilters={(filtros) => applyFiltros(registros, filtros)}
      keyExtractor={({ codigoTitulo }, index) => `${codigoTitulo}-${index}`}
      renderItem={({ item }) => (
        <CardItemLista item={item} exibicaoVencimento={exibicaoVencimento} exibicaoValor={exibicaoValor} />
      )}
    />
  );
}
