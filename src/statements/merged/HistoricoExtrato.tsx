import { useMemo } from 'react';
import { useConfig } from '../../core/hooks';
import type { Talvez } from '../../core/types';
import type { FiltroComponent } from '../../ui/filters/records';
import { FilteredHistory } from '../../ui/records';
import { fetchListas } from './api';
import { applyFiltros, createFiltros, toLinhas } from './historyFilters';
import { keyOf } from './model';
import type { Extratos, ParametrosExtrato, RegistroExtrato, TipoExtrato } from './types';

interface HistoricoExtratoProps<Registro> {
  tipo: TipoExtrato<Registro>;
  title: string;
  lista: Extratos<Registro>;
  contrato?: Talvez<string>;
}

/** Filters the records that the list has loaded. Only a chosen period asks the server. */
export function HistoricoExtrato<Registro extends RegistroExtrato>(props: HistoricoExtratoProps<Registro>) {
  const { tipo, title, lista, contrato } = props;
  const config = useConfig<ParametrosExtrato>(tipo.idFuncionalidade);
  const { parametrosFuncionalidade: parametros, textosFuncionalidade: textos } = config;
  const linhas = useMemo(() => toLinhas(lista, tipo), [lista, tipo]);

  async function applyFilters(filtros: FiltroComponent[]) {
    const periodo = filtros.find((filtro) => filtro.tipo === 'periodo')?.selecionado;
    if (!periodo?.dataInicial) return applyFiltros(linhas, filtros);
    const listas = await fetchListas(tipo, config.route(tipo.names.rota).rota, periodo);
    return listas.error ?? applyFiltros(toLinhas(listas.data, tipo), filtros);
  }

  return (
    <FilteredHistory
      title={title}
      idFuncionalidade={tipo.idFuncionalidade}
      createFilters={() => createFiltros(linhas, { exibeFiltroPeriodo: parametros?.exibeFiltroPeriodo, contrato })}
      applyFilters={applyFilters}
      keyExtractor={({ registro }, index) => keyOf(registro, index, tipo.idOf)}
      renderItem={({ item }) => <tipo.Row item={item.registro} />}
      empty={{ titulo: textos?.tituloErro, mensagem: textos?.textoErro }}
    />
  );
}
