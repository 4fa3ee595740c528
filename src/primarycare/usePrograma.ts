import { asList } from '../core/helpers/values';
import type { Talvez } from '../core/types';
import type { Programa } from './types';
import { useLoader } from './useLoader';

/** The programmes in which the chosen person is enrolled. */
export const usePrograma = () =>
  useLoader('programasInscrito', {
    renewsOnReturnTo: 'screen',
    select: (answer: Talvez<{ programas?: Programa[] }>) => asList(answer?.programas),
  });
