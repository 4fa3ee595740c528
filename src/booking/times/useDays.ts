import { useCallback, useState } from 'react';
import {
  type DadosNovaConsulta,
  type DiaAgenda,
  toDays,
  unlessOver,
  useConfigConsultas,
  useDaysLeft,
} from '../../appointments';
import { useFetchData } from '../../core/hooks';
import type { Talvez } from '../../core/types';

const daysOf = (answer: Talvez<{ profissionaisAgendas?: Talvez<DiaAgenda[]> }>) => toDays(answer?.profissionaisAgendas);

/** A search by name finds professionals at any place, whatever place was chosen before. */
export const criteriaOf = ({ localIndefinido, local, especialidade, nomeProfissional }: DadosNovaConsulta) => ({
  idLocal: localIndefinido || nomeProfissional ? null : local.id,
  idEspecialidade: especialidade.id,
  idServico: especialidade.servico.idServico,
});

interface Options {
  /** The days that a search has found. */
  found?: DiaAgenda[];
  /** Loads only while it is true. */
  wanted?: boolean;
  subject?: string;
}

/** Loads the free times. */
export function useDays(payload: object, { found, wanted = true, subject }: Options = {}) {
  const route = useConfigConsultas().route('listaAgendasProfissionais');
  const request = useFetchData({
    ...route,
    configurado: route.configurado && wanted,
    given: found && { data: found },
    subject,
    payload,
    formatPayloadEntrada: daysOf,
  });
  useDaysLeft(request.data, request);
  return request;
}

/** The professionals of one day: the day that the member picked, or else `initial`. Without a day nothing loads. */
export function useDay(payloadOf: (day?: string) => object, initial?: string) {
  const [picked, setPicked] = useState<string>();
  const day = unlessOver(picked) ?? initial;
  const request = useDays(payloadOf(day), { wanted: day !== undefined, subject: day });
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
