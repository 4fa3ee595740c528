import { CommonActions } from '@react-navigation/native';
import { useAlert } from '../../core/alert';
import { newDateTime } from '../../core/helpers/dates';
import { responseError } from '../../core/http';
import { useIsMounted, useSingleRun } from '../../ui/hooks';
import { useAPSNavigation } from '../routes';
import { send } from '../send';
import type { Codigo } from '../types';

interface Cancelamento {
  cancelado?: boolean;
  mensagem?: string;
}

export const CANCELLED_TITLE = 'Consulta cancelada';

/** Cancels without a question, and tells how it went even if the member has left the appointment by then. */
export function useCancelarConsulta() {
  const navigation = useAPSNavigation();
  const isMounted = useIsMounted();
  const { show } = useAlert();

  const reloadActivity = () => {
    const { key, routes } = navigation.getState();
    const detail = routes.findLast(({ name }) => name === 'DetalheAtividade');
    const action = CommonActions.setParams({ canceladaEm: newDateTime() });
    if (detail) navigation.dispatch({ ...action, source: detail.key, target: key });
  };

  const { running, run } = useSingleRun(async (idAtividade?: Codigo, idAtendimento?: Codigo, idAgenda?: Codigo) => {
    const { status, data } = await send<Cancelamento>('cancelarConsulta', { idAtividade, idAtendimento, idAgenda });
    if (!status) return;
    if (!data?.cancelado) return show({ title: 'Atenção', message: data?.mensagem || responseError().message });
    reloadActivity();
    if (isMounted()) navigation.navigate('SucessoCancelarConsulta', { mensagem: data.mensagem, idAtividade });
    else show({ title: CANCELLED_TITLE, message: data.mensagem ?? '' });
  });
  return { loading: running, cancelarConsulta: run };
}
