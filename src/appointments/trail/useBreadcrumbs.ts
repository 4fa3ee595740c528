import { useMemo } from 'react';
import { useDispatch } from '../../core/store';
import { initOptions, type Step, updateOption } from './slice';

const numbered = (names: string[]): Step[] => names.map((name, step) => ({ step, name }));

export const mainTrail = numbered([
  'Tipo de consulta',
  'Termo de uso',
  'Paciente',
  'Especialidade',
  'Local',
  'Horário',
]);
export const videoTrail = numbered(['Teleconsulta', 'Termo de uso', 'Paciente', 'Especialidade', 'Horário']);
export const urgentTrail = numbered(['Teleconsulta', 'Termo de Uso', 'Paciente', 'Especialidade', 'Questionário']);
export const shortUrgentTrail = urgentTrail.filter(({ name }) => name !== 'Especialidade');

export function useBreadcrumbs() {
  const dispatch = useDispatch();
  return useMemo(
    () => ({
      init: (options: Step[]) => void dispatch(initOptions(options)),
      updateOption: (option: Step) => void dispatch(updateOption(option)),
    }),
    [dispatch],
  );
}
