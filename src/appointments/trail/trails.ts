import type { Step } from './slice';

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
