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
 * Gives false if the older one is being saved: then the new one may not start.
 */
export const closeOlderBooking = () => (!isRecording(store.getState()) && closeRoutes(screens)) || askToWait();

/** What an appointment's change makes outdated. The history can't load again, because the list gives it its records. */
export const appointmentsChanged = {
  changes: EnumFuncionalidade.MinhasConsultas,
  outdated: ['HistoricoConsultas'],
};
