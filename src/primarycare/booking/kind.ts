import { isTipoAgenda } from '../appointment/rules';
import type { Agendamento } from '../slice';

type Booking = Pick<Agendamento, 'tipoAgenda'>;

export const isRemote = ({ tipoAgenda }: Booking) => isTipoAgenda(tipoAgenda, 'REMOTO');
export const isInPerson = ({ tipoAgenda }: Booking) => isTipoAgenda(tipoAgenda, 'PRESENCIAL');

/** A remote booking may still hold the place of an earlier booking in person, which must not be sent. */
export const placeOf = (booking: Agendamento) => (isInPerson(booking) ? booking.idLocal : undefined);

/** The place that the member has chosen, or undefined if any place will do. */
export const chosenPlaceOf = (booking: Agendamento) => (booking.idLocal === '' ? undefined : placeOf(booking));
