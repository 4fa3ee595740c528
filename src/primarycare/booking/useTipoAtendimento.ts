import { asList } from '../../core/helpers/values';
import { responseError } from '../../core/http';
import type { Talvez } from '../../core/types';
import type { Codigo } from '../types';
import { useLoader } from '../useLoader';

export interface TipoAtendimento {
  codigo: Codigo;
  titulo?: string;
  /** Its code is the kind of appointment. */
  servico?: Talvez<{ codigo?: Talvez<Codigo> }>;
}

export function useTipoAtendimento(idClassificacaoTipoAtendimento: Talvez<Codigo>) {
  // 0 is a classification too.
  const enabled = (idClassificacaoTipoAtendimento ?? '') !== '';
  const loader = useLoader('listaTiposAtendimento', {
    enabled,
    subject: idClassificacaoTipoAtendimento,
    payload: { idClassificacaoTipoAtendimento },
    select: (answer: Talvez<{ tipoAtendimentos?: TipoAtendimento[] }>) => asList(answer?.tipoAtendimentos),
  });
  return enabled ? loader : { ...loader, loading: false, error: responseError() };
}
