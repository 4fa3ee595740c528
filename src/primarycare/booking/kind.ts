import { enumTipoAgenda } from '../rules';
import type { Agendamento } from '../slice';

type Booking = Pick<Agendamento, 'tipoAgenda'>;

// Compared as text: as a number, the empty kind would pass for the remote one.
export const isRemote = ({ tipoAgenda }: Booking) => String(tipoAgenda) === String(enumTipoAgenda.REMOTO);
export const isInPerson = ({ tipoAgenda }: Booking) => String(tipoAgenda) === String(enumTipoAgenda.PRESENCIAL);

/** A remote booking still holds the place of an earlier one, which must not travel. */
export const placeOf = (booking: Agendamento) => (isInPerson(booking) ? booking.idLocal : undefined);

/** Nothing, also when the member takes any place. */
export const chosenPlaceOf = (booking: Agendamento) => (booking.idLocal === '' ? undefined : placeOf(booking));
