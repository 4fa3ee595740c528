import type { Given } from '../../core/hooks/useLoad';
import { responseError } from '../../core/http';
import { getLoggedUserPayload } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { mountBenefFromLogedUser } from '../rules';
import { getBeneficiario } from '../slice';
import type { Codigo } from '../types';
import { useLoader } from '../useLoader';
import type { AtividadeDetalhe } from './types';

/** One activity of the chosen person. During a call nobody may have been chosen; it is then the member's own activity. */
export function useAtividade(idAtividade: Talvez<Codigo>, given?: Given<AtividadeDetalhe>) {
  const chosen = useSelector(getBeneficiario);
  const member = useSelector(getLoggedUserPayload);
  const isKnown = (idAtividade ?? '') !== '';
  const loader = useLoader('detalheAtividade', {
    subject: idAtividade,
    enabled: isKnown,
    given,
    payload: { beneficiario: chosen ?? mountBenefFromLogedUser(member), idAtividade },
    select: (atividade: Talvez<AtividadeDetalhe>) => atividade,
  });
  // A list may have an activity without a code. It can't be loaded, so it shows the empty view without a retry.
  return isKnown || given
    ? loader
    : { ...loader, loading: false, error: { ...responseError(), statusCode: 404, message: '' } };
}
