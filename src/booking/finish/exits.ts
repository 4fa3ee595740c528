import { useSelector } from '../../core/store';
import { useBookingNavigation } from '../routes';

/** To the choice of the kind. Where a shortcut had started the booking at once there is none, and a new one opens. */
function useNewBooking() {
  const navigation = useBookingNavigation();
  const configuracoesAgenda = useSelector((state) => state.minhasConsultas.configuracoesAgenda);
  return () => navigation.popTo('SelecaoTipoConsulta', { configuracoesAgenda }, { merge: true });
}

/** The ways out of a finish screen that stands in the appointments' own stack. */
export function useExits() {
  const navigation = useBookingNavigation();
  const onConclude = () => {
    // The list below stays and loads again. If it closed, it would clear the configuration under a new one.
    if (navigation.getState().routes[0].name === 'ListaConsultas') return navigation.popToTop();
    navigation.reset({ index: 0, routes: [{ name: 'ListaConsultas' }] });
  };
  return { onConclude, onNewBooking: useNewBooking() };
}

/** The same from inside a booking stack. */
export function useNestedExits() {
  const navigation = useBookingNavigation();
  return {
    onConclude: () => navigation.popTo('ListaConsultas', { refresh: true }, { merge: true }),
    onNewBooking: useNewBooking(),
  };
}
