import { EnumFuncionalidade } from '../../core/functionalities/ids';
import { responseError } from '../../core/http';
import { noteJudged } from '../../core/navigation/judged';
import type { Outcome } from '../../core/navigation/outcome';
import { useSending } from '../../ui/hooks';
import { post, toProgrammeFailure } from '../send';
import type { Codigo } from '../types';

interface Cancelamento {
  cancelado?: boolean;
  mensagem?: string;
}

export const CANCELLED_TITLE = 'Consulta cancelada';

/** Cancels at once, without a question to the member. `about` names the appointment in an alert about the outcome. */
export function useCancelarConsulta() {
  const { sending, send } = useSending(
    async (idAtividade?: Codigo, idAtendimento?: Codigo, idAgenda?: Codigo, about?: string): Promise<Outcome> => {
      const ids = { idAtividade, idAtendimento, idAgenda };
      const { data, error } = await post<Cancelamento>('cancelarConsulta', ids, 'cancelado');
      // An answer without a record proves nothing.
      const failure = error ?? (data?.cancelado ? undefined : { ...responseError(), delivery: 'lost' });
      noteJudged(`cancel ${idAgenda}`, failure ?? { delivery: 'answered' });
      if (failure) return { ...toProgrammeFailure(failure), about, inDoubt: 'O cancelamento pode ter sido registrado' };
      return {
        done: { title: CANCELLED_TITLE, message: data?.mensagem },
        result: { name: 'SucessoCancelarConsulta', params: { mensagem: data?.mensagem, idAtividade } },
        about,
        changes: EnumFuncionalidade.APS,
      };
    },
  );
  return { loading: sending, cancelarConsulta: send };
}
