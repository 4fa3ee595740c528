import { enumIDTipoConsulta, getParametros } from '../../appointments';
import { useSelector } from '../../core/store';
import { useBookingNavigation } from '../routes';

/** The place of specialty and service in the trail. */
export const STEP = 3;

/** Gives what opens the step after specialty and service. */
export function useNextStep() {
  const navigation = useBookingNavigation();
  const ordem = useSelector(getParametros)?.ordemLocalEspecialidades;
  const tipo = useSelector((state) => state.minhasConsultas.novaConsulta.tipoAgenda.id);
  return () => {
    if (tipo === enumIDTipoConsulta.Teleconsulta || ordem === 2) navigation.navigate('ListaProfissionais');
    else if (ordem === 1) navigation.navigate('LocalAtendimento');
  };
}
