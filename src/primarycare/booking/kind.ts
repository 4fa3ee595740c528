import { isTipoAgenda } from '../appointment/rules';
import type { Agendamento } from '../slice';

type Booking = Pick<Agendamento, 'tipoAgenda'>;

export const isRemote = ({ tipoAgenda }: Booking) => isTipoAgenda(tipoAgenda, 'REMOTO');
export const isInPerson = ({ tipoAgenda }: Booking) => isTipoAgenda(tipoAgenda, 'PRESENCIAL');

/** A remote booking still holds the place of an earlier one, which must not travel. */
export const placeOf = (booking: Agendamento) => (isInPerson(booking) ? booking.idLocal : undefined);

/** The place that the member has chosen; nothing without a choice, or when any place will do. */
export const chosenPlaceOf = (booking: Agendamento) => (booking.idLocal === '' ? undefined : placeOf(booking));
