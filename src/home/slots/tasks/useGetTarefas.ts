import { useIsFocused } from '@react-navigation/native';
import { asList } from '../../../core/helpers/values';
import { useFetchData } from '../../../core/hooks/useFetchData';
import type { Talvez } from '../../../core/types';
import type { Tarefa } from './types';

/** The list stands in the body's `data`, bare or wrapped once more. */
type Answer = Tarefa[] | { data?: Talvez<Tarefa[]> };

const toTarefas = (answer: Talvez<Answer>) => asList(Array.isArray(answer) ? answer : answer?.data);

/** Loads whenever the feed gains focus. After a failure the earlier tasks stay. */
export function useGetTarefas() {
  const { data, error, fetchData } = useFetchData({
    configurado: useIsFocused(),
    rota: { urlBase: 'listaTarefasPendentesChatbot', metodo: 'GET', path: '' },
    formatPayloadEntrada: toTarefas,
  });
  return { data: data ?? [], error, refetch: fetchData };
}
