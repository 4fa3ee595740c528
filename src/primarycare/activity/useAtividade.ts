import { useEffect, useState } from 'react';
import { isEqual } from '../../core/helpers/keepEqual';
import { asList } from '../../core/helpers/values';
import type { Given } from '../../core/hooks/useLoad';
import { isDecided, responseError } from '../../core/http';
import { getBeneficiarios, getChaveUnica, getLoggedUserPayload } from '../../core/member/slice';
import { type RootState, useSelector } from '../../core/store';
import type { Talvez } from '../../core/types';
import { mountBenefFromLogedUser } from '../rules';
import type { BeneficiarioAPS, Codigo } from '../types';
import { useLoader } from '../useLoader';
import type { AtividadeDetalhe } from './types';

interface Options {
  given?: Given<AtividadeDetalhe>;
  /** Whose activity it is, if not the chosen person's. */
  beneficiario?: BeneficiarioAPS;
}

/** One activity of the chosen person. */
export function useAtividade(idAtividade: Talvez<Codigo>, { given, beneficiario }: Options = {}) {
  const isKnown = (idAtividade ?? '') !== '';
  const loader = useLoader('detalheAtividade', {
    subject: JSON.stringify([idAtividade, beneficiario]),
    enabled: isKnown,
    given,
    payload: { ...(beneficiario && { beneficiario }), idAtividade },
    select: (atividade: Talvez<AtividadeDetalhe>) => atividade,
  });
  // A list may have an activity without a code. It can't be loaded, so it shows the empty view without a retry.
  return isKnown || given
    ? loader
    : { ...loader, loading: false, error: { ...responseError(), statusCode: 404, message: '' } };
}

const getFamily = (state: RootState) =>
  asList(getBeneficiarios(state))
    .filter(({ chaveUnica }) => chaveUnica !== getChaveUnica(state))
    .map(({ chaveUnica, integracao, dadosDoContrato }) => ({
      chaveUnica,
      integracao,
      numeroContrato: dadosDoContrato?.numeroContrato,
    }));

/**
 * The activity that a call is about. A call doesn't say whose it is, so the member's own is asked for first, and then the
 * family's.
 */
export function useAtividadeDaChamada(idAtividade: Codigo) {
  const own = mountBenefFromLogedUser(useSelector(getLoggedUserPayload));
  const family = useSelector(getFamily, isEqual);
  const [place, setPlace] = useState(0);
  const request = useAtividade(idAtividade, { beneficiario: [own, ...family][place] });
  const isAnothers = !request.loading && (request.error ? isDecided(request.error) : !request.data);
  // Not while drawing, where the last person's answer would also count for the next one.
  useEffect(() => {
    if (isAnothers && place < family.length) setPlace(place + 1);
  }, [isAnothers, place, family.length]);
  return request;
}
