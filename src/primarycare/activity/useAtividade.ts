import { getLoggedUserPayload } from '../../core/member/slice';
import { useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { mountBenefFromLogedUser } from '../rules';
import { getBeneficiario } from '../slice';
import type { Codigo } from '../types';
import { useLoader } from '../useLoader';
import type { AtividadeDetalhe } from './types';

/** One activity of the chosen person. Beside a call nobody may have been chosen: then it is the member's own. */
export function useAtividade(idAtividade: Talvez<Codigo>) {
  const chosen = useSelector(getBeneficiario);
  const member = useSelector(getLoggedUserPayload);
  return useLoader('detalheAtividade', {
    subject: idAtividade,
    enabled: (idAtividade ?? '') !== '',
    payload: { beneficiario: chosen ?? mountBenefFromLogedUser(member), idAtividade },
    select: (atividade: Talvez<AtividadeDetalhe>) => atividade,
  });
}
