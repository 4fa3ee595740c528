import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { askToWait } from '../../core/navigation/outcome';
import { closeRoutes } from '../../core/navigation/places';
import { store } from '../../core/store';
import { isRecording } from './slice';

/** Every screen that reads the booking state or writes into it. */
const screens = [
  'ProntoAtendimento',
  'ConsultaPresencial',
  'Teleconsulta',
  'FinalizaAgendamentoPresencial',
  'FinalizaAgendamentoTeleconsulta',
];

/**
 * There is one booking state, so whoever starts a booking or a change of the responsible person closes the older one
 * first. Says whether it may start: one that is being saved stays.
 */
export const closeOlderBooking = () => (!isRecording(store.getState()) && closeRoutes(screens)) || askToWait();

/** What is out of date once an appointment has changed. The history can't load again: the list gave it its records. */
export const appointmentsChanged = {
  changes: EnumFuncionalidade.MinhasConsultas,
  outdated: ['HistoricoConsultas'],
};
