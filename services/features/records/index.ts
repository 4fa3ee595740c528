import type { Feature } from '../../server/feature.ts';
import { type Call, hub, Refusal } from '../../server/route.ts';
import type { Read } from '../../server/shape.ts';
import { holdsSecret } from '../../server/tokens.ts';
import { checkTokenLog } from '../card/tokenLog.ts';

const record = {
  idOperadora: 'id',
  headers: 'list',
  timestamp: 'text',
  origem: 'text',
  'categoria?': 'text',
  'subcategoria?': 'text',
  'chaveUnica?': 'text',
  'ttl?': 'textOrNull',
  payload: 'record',
} as const;

function register({ payload, member }: Call<Read<typeof record>, unknown>) {
  if (holdsSecret(JSON.stringify(payload))) throw new Refusal(400, 'O registro leva uma senha ou um token.');
  checkTokenLog(payload, member);
  return { data: {} };
}

/** Takes log records and the like, whose answers nobody needs. Tests read them with `received`. */
export const recordsFeature = (): Feature => ({
  routes: [
    hub({ urlBase: 'registraAcesso', body: { idContexto: 'id', idRegistro: 'id' }, handle: () => ({ data: {} }) }),
    hub({ urlBase: 'registraLog', body: record, handle: register }),
    hub({ urlBase: 'registraLogAnon', body: record, handle: register }),
  ],
});
