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
 * All bookings share one state, so a new booking, or a change of the responsible person, first closes the older one.
 * Returns false if the older one is being saved. The new one must not start then.
 */
export const closeOlderBooking = () => (!isRecording(store.getState()) && closeRoutes(screens)) || askToWait();

/**
 * What is outdated once an appointment has changed. The appointments' screens and the home feed load again. Only
 * the history closes, because the way from a decision leads back to the list.
 */
export const appointmentsChanged = {
  changes: EnumFuncionalidade.MinhasConsultas,
  outdated: ['HistoricoConsultas'],
};
