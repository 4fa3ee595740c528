import type { Feature } from '../../server/feature.ts';
import { hub, Refusal } from '../../server/route.ts';
import { holdsSecret } from '../../server/tokens.ts';

const record = {
  idOperadora: 'id',
  headers: 'list',
  timestamp: 'text',
  origem: 'text',
  'categoria?': 'text',
  'subcategoria?': 'text',
  'chaveUnica?': 'text',
  'ttl?': 'text',
  payload: 'record',
} as const;

function register({ payload }: { payload: unknown }) {
  if (holdsSecret(JSON.stringify(payload))) throw new Refusal(400, 'O registro leva uma senha ou um token.');
  return { data: {} };
}

/** Registrations that nobody waits for. Tests read what arrived with `received`. */
export const recordsFeature = (): Feature => ({
  routes: [
    hub({ urlBase: 'registraAcesso', body: { idContexto: 'id', idRegistro: 'id' }, handle: () => ({ data: {} }) }),
    hub({ urlBase: 'registraLog', body: record, handle: register }),
    hub({ urlBase: 'registraLogAnon', body: record, handle: register }),
  ],
});
