import { useBookingNavigation } from '../routes';

/** The ways out of a finish screen that stands in the appointments' own stack. */
export function useExits() {
  const navigation = useBookingNavigation();
  return {
    onConclude: () => navigation.reset({ index: 0, routes: [{ name: 'ListaConsultas' }] }),
    onNewBooking: () => navigation.goBack(),
  };
}

/** The same from inside a booking stack. */
export function useNestedExits() {
  const navigation = useBookingNavigation();
  return {
    onConclude: () => navigation.popTo('ListaConsultas', { refresh: true }, { merge: true }),
    onNewBooking: () => navigation.popTo('SelecaoTipoConsulta', undefined, { merge: true }),
  };
}
