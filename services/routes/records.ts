/*
 * Accepts three kinds of registration and answers each with empty data; the handlers themselves
 * store nothing.
 */
import { type Feature, hub } from '../route.ts';

/**
 * `registraLog` and `registraLogAnon` share this shape, so a change here reaches both.
 */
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

/** Registrations that nobody waits for. Tests read what arrived with `received`. */
export const recordsFeature = (): Feature => ({
  routes: [
    hub({ urlBase: 'registraAcesso', body: { idContexto: 'id', idRegistro: 'id' }, handle: () => ({ data: {} }) }),
    hub({ urlBase: 'registraLog', body: record, handle: () => ({ data: {} }) }),
    hub({ urlBase: 'registraLogAnon', body: record, handle: () => ({ data: {} }) }),
  ],
});
