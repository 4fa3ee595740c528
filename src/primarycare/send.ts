import { show } from '../core/alert';
import { EnumFuncionalidade } from '../core/functionalities/ids';
import { BaseApi } from '../core/http';
import { store } from '../core/store';
import type { Talvez } from '../core/types';
import { getRotasAPS } from './config';
import type { RotaAPS } from './configKeys';
import { getBeneficiario } from './slice';

/** Servers may rely on these three coming without a functionality id. */
const formRoutes: RotaAPS[] = ['inscricao', 'realizarAtividade', 'indicadoresResposta'];

/**
 * Sends something for the chosen person and gives the answer's `data`. After a failure the alert has said why.
 * Run it inside `useSingleRun`, whose `running` is the overlay.
 */
export async function send<Answer>(
  rota: RotaAPS,
  payload: object,
): Promise<{ status: boolean; data?: Talvez<Answer> }> {
  const state = store.getState();
  const api = new BaseApi(formRoutes.includes(rota) ? undefined : EnumFuncionalidade.APS);
  const body = { beneficiario: getBeneficiario(state), ...payload };
  const { status, data, message } = await api.doRequest<{ data?: Talvez<Answer> }>(
    getRotasAPS(state)?.[rota],
    {},
    body,
  );
  if (status) return { status, data: data.data };
  show({ title: 'Atenção', message });
  return { status };
}
