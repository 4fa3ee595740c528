import { CommonActions } from '@react-navigation/native';
import { newDateTime } from '../../core/helpers/dates';
import { responseError } from '../../core/http';
import type { Outcome } from '../../core/navigation/outcome';
import { useSending } from '../../ui/hooks';
import { useAPSNavigation } from '../routes';
import { post, toFailure } from '../send';
import type { Codigo } from '../types';

interface Cancelamento {
  cancelado?: boolean;
  mensagem?: string;
}

export const CANCELLED_TITLE = 'Consulta cancelada';

/** Cancels without a question. The activity loads again. */
export function useCancelarConsulta() {
  const navigation = useAPSNavigation();

  const reloadActivity = () => {
    const { key, routes } = navigation.getState();
    const detail = routes.findLast(({ name }) => name === 'DetalheAtividade');
    const action = CommonActions.setParams({ canceladaEm: newDateTime() });
    if (detail) navigation.dispatch({ ...action, source: detail.key, target: key });
  };

  const { sending, send } = useSending(
    async (idAtividade?: Codigo, idAtendimento?: Codigo, idAgenda?: Codigo): Promise<Outcome> => {
      const { data, error } = await post<Cancelamento>('cancelarConsulta', { idAtividade, idAtendimento, idAgenda });
      if (error) return toFailure(error);
      if (!data?.cancelado) return toFailure({ message: data?.mensagem || responseError().message });
      reloadActivity();
      return {
        done: { title: CANCELLED_TITLE, message: data.mensagem },
        result: { name: 'SucessoCancelarConsulta', params: { mensagem: data.mensagem, idAtividade } },
      };
    },
  );
  return { loading: sending, cancelarConsulta: send };
}
