import { useCallback, useState } from 'react';
import { toDays, unlessOver, useDaysLeft } from '../../../appointments';
import { asList } from '../../../core/helpers/values';
import { useSelector } from '../../../core/store';
import type { Talvez } from '../../../core/types';
import { type Agendamento, getPayloadAgendamento } from '../../slice';
import type { Codigo } from '../../types';
import { useLoader } from '../../useLoader';
import { chosenPlaceOf, placeOf } from '../kind';
import type { Dia } from './types';

const select = (answer: Talvez<{ profissionaisAgendas?: Dia[] }>) => toDays(answer?.profissionaisAgendas);

const professionalsOf = (days: Dia[]) => asList(days[0]?.profissionais);

const idsOf = ({ idAtividade, idAtendimento, idTipoAtendimento }: Agendamento) => ({
  idAtividade,
  idAtendimento,
  idTipoAtendimento,
});

/** All days with free times, and the professionals of the first day. */
function useDays(payload: object) {
  const loader = useLoader('profissionaisAgenda', { payload, subject: JSON.stringify(payload), select });
  useDaysLeft(loader.data, loader);
  return loader;
}

/**
 * The times of the day that the member picked, or else of `initial`. Without a day nothing loads. Each pick loads
 * again, even of the same day.
 */
function useDay(payload: object, initial?: string) {
  const [picked, setPicked] = useState<{ day?: string; turn: number }>({ turn: 0 });
  const pick = useCallback((day?: string) => setPicked(({ turn }) => ({ day, turn: turn + 1 })), []);
  const chosen = unlessOver(picked.day);
  const day = chosen ?? initial;
  const loader = useLoader('profissionaisAgenda', {
    enabled: day !== undefined,
    subject: `${day}/${picked.turn}`,
    payload: { ...payload, data: day },
    select,
  });
  return { day, pick, isPicked: chosen !== undefined, loader: day === undefined ? undefined : loader };
}

export function useProfissionais() {
  const booking = useSelector(getPayloadAgendamento);
  const payload = { ...idsOf(booking), idLocal: chosenPlaceOf(booking) };
  const first = useDays(payload);
  const { day, pick, loader } = useDay(payload);
  return {
    days: first.data,
    selectedDate: day ?? first.data.at(0)?.data,
    agendas: professionalsOf((loader ?? first).data),
    loading: first.loading,
    loadingProfissionais: loader?.loading ?? false,
    isRenewing: first.isRenewing || loader?.isRenewing,
    error: first.error ?? loader?.error,
    refetch: (selected?: string) => (selected ? pick(selected) : first.fetchData()),
    onSelectDate: pick,
  };
}

interface Choice {
  idProfissional: Codigo;
  data?: string;
  local?: string;
}

export function useProfissional({ idProfissional, local, ...choice }: Choice) {
  const data = unlessOver(choice.data);
  const booking = useSelector(getPayloadAgendamento);
  const payload = { ...idsOf(booking), idRegiao: booking.idRegiao, idLocal: placeOf(booking), idProfissional };
  const first = useDays(payload);
  const profissional = professionalsOf(first.data).at(0);
  const isLoaded = !first.loading && !first.error;
  const opensLater = isLoaded && first.data.findIndex((day) => day.data === data) > 0;
  const { day, pick, isPicked, loader } = useDay(payload, opensLater ? data : undefined);
  // While the first day loads, the whole screen waits. While a day picked later loads, only the times wait.
  const [opening, picked] = isPicked ? [undefined, loader] : [loader, undefined];
  // If the member left the place open, the professional may work at several places that day, or not at this one.
  const places = professionalsOf((loader ?? first).data);
  const ofDay = places.find(({ localAtendimento }) => localAtendimento?.descricao === local) ?? places.at(0);
  return {
    days: first.data,
    day: day ?? first.data.at(0)?.data,
    // A day on which the professional has no free times isn't marked, though the first one shows.
    selectedDate: day ?? data ?? first.data.at(0)?.data,
    profissional: ofDay ?? profissional,
    horarios: asList(ofDay?.horarios),
    loading: first.loading || Boolean(opening?.loading),
    loadingHorarios: picked?.loading ?? false,
    isRenewing: first.isRenewing || loader?.isRenewing,
    error: first.error ?? opening?.error,
    errorHorarios: picked?.error,
    refetch: () => {
      pick(undefined);
      return first.fetchData();
    },
    onSelectDate: pick,
  };
}
