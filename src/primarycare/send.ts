import { EnumFuncionalidade } from '../core/functionalities/ids';
import { BaseApi, judgeSending } from '../core/http';
import { type Outcome, toFailure } from '../core/navigation/outcome';
import { store } from '../core/store';
import type { ResponseApi, Talvez } from '../core/types';
import { getRotasAPS } from './config';
import type { RotaAPS } from './configKeys';
import { getBeneficiario } from './slice';

/** These three are sent without a functionality id, and servers may rely on that. */
const formRoutes: RotaAPS[] = ['inscricao', 'realizarAtividade', 'indicadoresResposta'];

/**
 * Sends something for the chosen person. Returns the answer's `data`, or the failed response. For `flag` see
 * `judgeSending`.
 */
export async function post<Answer>(
  rota: RotaAPS,
  payload: object,
  flag?: string,
): Promise<{ data?: Talvez<Answer>; error?: ResponseApi }> {
  const state = store.getState();
  const api = new BaseApi(formRoutes.includes(rota) ? undefined : EnumFuncionalidade.APS);
  const body = { beneficiario: getBeneficiario(state), ...payload };
  const answer = await api.doRequest<{ data?: Talvez<Answer> }>(getRotasAPS(state)?.[rota], {}, body);
  const response = judgeSending(answer, flag);
  return response.status ? { data: response.data.data } : { error: response };
}

export const toProgrammeFailure = (...given: Parameters<typeof toFailure>): Outcome => ({
  ...toFailure(...given),
  changes: EnumFuncionalidade.APS,
});
