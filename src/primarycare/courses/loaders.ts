import { asList } from '../../core/helpers/values';
import type { Talvez } from '../../core/types';
import type { Codigo } from '../types';
import { type Loader, useLoader } from '../useLoader';
import type { DadosCurso, DadosEncontro, DadosTurma } from './types';

export const useCursos = () =>
  useLoader('listaCursos', { select: (answer: Talvez<{ cursos?: DadosCurso[] }>) => asList(answer?.cursos) });

export const useTurmas = (idCurso?: Talvez<Codigo>, origemTurma?: Talvez<number>) =>
  useLoader('listaTurmas', {
    subject: idCurso,
    payload: { idCurso: idCurso ?? undefined, origemTurma: origemTurma ?? undefined },
    select: (answer: Talvez<{ turmas?: DadosTurma[] }>) => asList(answer?.turmas),
  });

const useTurma = (idTurma: Codigo) =>
  useLoader('detalheTurma', { subject: idTurma, payload: { idTurma }, select: (turma: Talvez<DadosTurma>) => turma });

const useEncontros = (idTurma: Codigo, origemEncontro?: Talvez<number>) =>
  useLoader('listaEncontros', {
    subject: idTurma,
    payload: { idTurma, origemEncontro: origemEncontro ?? undefined },
    select: (answer: Talvez<{ encontros?: DadosEncontro[] }>) => asList(answer?.encontros),
  });

export const useEncontro = (idEncontro: Codigo) =>
  useLoader('detalheEncontro', {
    subject: idEncontro,
    payload: { idEncontro },
    select: (encontro: Talvez<DadosEncontro>) => encontro,
  });

/**
 * Joins two loaders into one `request` for a frame. If both fail, the first one's error shows. A retry repeats both.
 */
export const together = (first: Loader<unknown>, second: Loader<unknown>) => ({
  loading: first.loading || second.loading,
  error: first.error ?? second.error,
  isRenewing: first.isRenewing || second.isRenewing,
  fetchData: () => Promise.all([first.fetchData(), second.fetchData()]),
});

export function useTurmaComEncontros(idTurma: Codigo, origemEncontro?: number) {
  const turma = useTurma(idTurma);
  const encontros = useEncontros(idTurma, origemEncontro);
  return {
    request: { ...together(turma, encontros), data: turma.data, reason: turma.reason },
    encontros: encontros.data,
  };
}
