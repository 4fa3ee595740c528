import type { Services } from '../server/types.ts';

const isField = (value: unknown): value is object => typeof value === 'object' && value !== null;

function rewriteRecord(name: string, value: object) {
  if (name === 'login') return rewrite({ ...value, ativo: undefined });
  const isEndpointWithPaths = name === 'acesso' || name === 'kxHub';
  return rewrite(isEndpointWithPaths ? { ...value, rota: `${Object(value).rota}/` } : value);
}

function rewriteField(name: string, value: unknown): unknown {
  // What members read.
  if (name === 'textos') return value;
  if (isField(value)) return rewriteRecord(name, value);
  if (typeof value === 'boolean' || typeof value === 'number') return String(value);
  // Tabs, cards and access screens have an `id`, the boxes of the feed a `tipo`.
  if (['id', 'tipo'].includes(name) && /^\d+$/.test(String(value))) return Number(value);
  if (typeof value !== 'string') return value;
  if (name === 'tipo') return value.toUpperCase();
  return ` ${name.startsWith('cor') ? value.replace('#', '') : value.replace(/^http:\/\//, 'http:/')} `;
}

function rewrite(settings: unknown): unknown {
  if (Array.isArray(settings)) return settings.map(rewrite);
  if (!isField(settings)) return settings;
  const fields = Object.entries(settings).filter(([, value]) => value !== 'grupo');
  return Object.fromEntries(fields.map(([name, value]) => [name, rewriteField(name, value)]));
}

/**
 * From now on all settings come as a careless operator writes them: switches and numbers as texts, the ids of tabs, cards
 * and boxes as numbers, groups without their `tipo`, the steps of a request's template in capitals, colours without "#",
 * texts between spaces, addresses with a slash too few before the host and one too many at their end, and a login that
 * nobody has switched on.
 */
export function writeSettingsByHand(services: Services) {
  for (const route of ['setup', 'esquemaCor', 'funcionalidade', 'template']) services.set(route, { rewrite });
}
