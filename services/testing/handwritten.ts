import type { Services } from '../server/types.ts';

const isField = (value: unknown): value is object => typeof value === 'object' && value !== null;

function rewriteField(name: string, value: unknown): unknown {
  if (isField(value)) return rewrite(value);
  if (typeof value === 'boolean' || typeof value === 'number') return String(value);
  // Tabs, cards and access screens have an `id`, the boxes of the feed a `tipo`.
  if (['id', 'tipo'].includes(name) && /^\d+$/.test(String(value))) return Number(value);
  return typeof value === 'string' && name.startsWith('cor') ? value.replace('#', '') : value;
}

function rewrite(settings: unknown): unknown {
  if (Array.isArray(settings)) return settings.map(rewrite);
  if (!isField(settings)) return settings;
  const fields = Object.entries(settings).map(([name, value]) => [name, rewriteField(name, value)]);
  return Object.fromEntries(fields.filter(([, value]) => value !== 'grupo'));
}

/**
 * From now on all settings come as a careless operator writes them: switches and numbers as texts, the ids of tabs, cards
 * and boxes as numbers, groups without their `tipo`, colours without "#".
 */
export function writeSettingsByHand(services: Services) {
  for (const route of ['setup', 'esquemaCor', 'funcionalidade', 'template']) services.set(route, { rewrite });
}
