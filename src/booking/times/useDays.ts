import { useCallback, useState } from 'react';
import { type DiaAgenda, type NovaConsulta, useConfigConsultas } from '../../appointments';
import { useFetchData } from '../../core/hooks';
import type { Talvez } from '../../core/types';

const toDays = (answer: Talvez<{ profissionaisAgendas?: Talvez<DiaAgenda[]> }>) => answer?.profissionaisAgendas ?? [];

export const toSearch = ({ localIndefinido, local, especialidade }: NovaConsulta) => ({
  idLocal: localIndefinido ? null : local.id,
  idEspecialidade: especialidade.id,
  idServico: especialidade.servico.idServico,
});

/** Loads the free times, but only while `wanted` is true. */
export function useDays(payload: object, wanted = true, subject?: string) {
  const route = useConfigConsultas().route('listaAgendasProfissionais');
  return useFetchData({
    ...route,
    configurado: route.configurado && wanted,
    subject,
    payload,
    formatPayloadEntrada: toDays,
  });
}

/** The professionals of one day: the day that the member picked, or else `initial`. Without a day nothing loads. */
export function useDay(payloadOf: (day?: string) => object, initial?: string) {
  const [picked, setPicked] = useState<string>();
  const day = picked ?? initial;
  const request = useDays(payloadOf(day), day !== undefined, day);
  const { fetchData } = request;

  const select = useCallback(
    (next: string) => {
      setPicked(next);
      if (next === day) void fetchData();
    },
    [day, fetchData],
  );

  return {
    day,
    select,
    isOpening: picked === undefined && day !== undefined && request.loading,
    request: day === undefined ? undefined : { ...request, fetchData: () => select(day) },
    // Another day's times must never show under this day.
    profissionais: request.data?.find(({ data }) => data === day)?.profissionais ?? [],
  };
}
