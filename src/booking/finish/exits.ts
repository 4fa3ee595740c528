import { useBookingNavigation } from '../routes';

/** The ways out of a finish screen that stands in the appointments' own stack. */
export function useExits() {
  const navigation = useBookingNavigation();
  const onConclude = () => {
    // The list below stays and loads again. If it closed, it would clear the configuration under a new one.
    if (navigation.getState().routes[0].name === 'ListaConsultas') return navigation.popToTop();
    navigation.reset({ index: 0, routes: [{ name: 'ListaConsultas' }] });
  };
  return { onConclude, onNewBooking: () => navigation.goBack() };
}

/** The same from inside a booking stack. */
export function useNestedExits() {
  const navigation = useBookingNavigation();
  return {
    onConclude: () => navigation.popTo('ListaConsultas', { refresh: true }, { merge: true }),
    onNewBooking: () => navigation.popTo('SelecaoTipoConsulta', undefined, { merge: true }),
  };
}
