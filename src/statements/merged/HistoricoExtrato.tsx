import { useMemo } from 'react';
import { useConfig } from '../../core/hooks';
import { useLoad } from '../../core/hooks/useLoad';
import type { FiltroComponent } from '../../ui/filters/records';
import { FilteredHistory } from '../../ui/records';
import { applyFiltros, createFiltros, toLinhas } from './historyFilters';
import { keyOf, recordsOf } from './model';
import type { Extratos, OrigemHistorico, ParametrosExtrato, RegistroExtrato, TipoExtrato } from './types';
import { useFetchPeriodo } from './useFetchPeriodo';

interface HistoricoExtratoProps<Registro> extends OrigemHistorico {
  tipo: TipoExtrato<Registro>;
  title: string;
  lista: Extratos<Registro>;
}

/** Filters the records that the list has loaded. Only a chosen period asks the server. */
export function HistoricoExtrato<Registro extends RegistroExtrato>(props: HistoricoExtratoProps<Registro>) {
  const { tipo, title, lista, periodo, isStale, contrato } = props;
  const config = useConfig<ParametrosExtrato>(tipo.idFuncionalidade);
  const { parametrosFuncionalidade: parametros, textosFuncionalidade: textos } = config;
  const fetchPeriodo = useFetchPeriodo(tipo, config);
  const request = useLoad({
    idFuncionalidade: tipo.idFuncionalidade,
    given: { data: lista, isStale },
    load: (shown = []) => fetchPeriodo(recordsOf(shown), periodo),
  });
  const linhas = useMemo(() => toLinhas(request.data ?? [], tipo), [request.data, tipo]);

  async function applyFilters(filtros: FiltroComponent[], shown: typeof linhas) {
    const escolhido = filtros.find((filtro) => filtro.tipo === 'periodo')?.selecionado;
    if (!escolhido?.dataInicial) return applyFiltros(linhas, filtros);
    // Here a number of months also reaches into the future, in both functionalities.
    const listas = await fetchPeriodo(
      shown.map(({ registro }) => registro),
      { ...escolhido, meses: undefined },
    );
    return listas.error ?? applyFiltros(toLinhas(listas.data, tipo), filtros);
  }

  return (
    <FilteredHistory
      title={title}
      idFuncionalidade={tipo.idFuncionalidade}
      createFilters={() => createFiltros(linhas, { exibeFiltroPeriodo: parametros?.exibeFiltroPeriodo, contrato })}
      source={request}
      applyFilters={applyFilters}
      keyExtractor={({ registro }, index) => keyOf(registro, index, tipo.idOf)}
      renderItem={({ item }) => <tipo.Row item={item.registro} />}
      empty={{ titulo: textos?.tituloErro, mensagem: textos?.textoErro }}
    />
  );
}
