import { getParametros, setDadosContato } from '../../appointments';
import type { StackScreenProps } from '../../core/navigation/routes';
import { useDispatch, useSelector } from '../../core/store';
import { type BookingRoutes, useBookingNavigation } from '../routes';
import { ContactStep } from './ContactStep';
import { useChangeResponsible } from './useChangeResponsible';

type Props = StackScreenProps<BookingRoutes, 'ValidarDados'>;
type Next = 'ListaEspecialidades' | 'LocalAtendimento';

const firstChoice: Partial<Record<number, Next>> = { 1: 'ListaEspecialidades', 2: 'LocalAtendimento' };

function useKeepContact(next?: Next) {
  const dispatch = useDispatch();
  const navigation = useBookingNavigation();
  return (contato: Record<string, unknown>) => {
    dispatch(setDadosContato(contato));
    if (next) navigation.navigate(next);
  };
}

export function ValidarDados({ route }: Props) {
  const ordem = useSelector(getParametros)?.ordemLocalEspecialidades;
  const keep = useKeepContact(firstChoice[ordem ?? 0]);
  return <ContactStep kind="ValidarDados" beneficiario={route.params.beneficiario} showTrail onSubmit={keep} />;
}

export function ValidarDadosTeleconsulta({ route }: Props) {
  const { beneficiario, showBreadcrumbs, alterarResponsavelAtendimento } = route.params;
  const keep = useKeepContact('ListaEspecialidades');
  const change = useChangeResponsible();
  return (
    <ContactStep
      kind="ValidarDadosTeleconsulta"
      beneficiario={beneficiario}
      showTrail={showBreadcrumbs}
      onSubmit={alterarResponsavelAtendimento ? change : keep}
    />
  );
}

export function NovoContato() {
  return <ContactStep kind="OutroContatoTeleconsulta" showTrail onSubmit={useKeepContact('ListaEspecialidades')} />;
}
