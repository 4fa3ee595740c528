/*
 * Serves the current version of a document, says whether a member has accepted it, and records an
 * acceptance or its withdrawal. The handlers look the document up through `find`; the two for
 * members share the `accepted` map, which belongs to one call of `termsFeature`.
 */
import type { Feature } from '../../server/feature.ts';
import { hub, Refusal } from '../../server/route.ts';
import { type Terms, terms } from './data.ts';

const platform = { id_termo_uso_plat: 'id' } as const;
const platformInQuery = { 'id_termo_uso_plat?': 'text' } as const;

export function termsFeature(): Feature {
  /** The version that each member accepted last, by member and terms. */
  const accepted = new Map<string, string>();
  // The version isn't part of the key, so accepting a new one overwrites the old.
  const key = (member: string, { id_termo_uso_plat }: Terms) => `${member} ${id_termo_uso_plat}`;

  return {
    routes: [
      hub({
        urlBase: 'termosUsoUltimoValido',
        query: platformInQuery,
        body: platform,
        handle: ({ payload }) => ({ data: find(payload.id_termo_uso_plat) }),
      }),
      hub({
        urlBase: 'termosUsoVerificarAceite',
        member: true,
        query: platformInQuery,
        body: platform,
        handle: ({ payload, member }) => {
          const latest = find(payload.id_termo_uso_plat);
          // With '3.1' stored and '3.2' current this is false, as it is when nothing is stored.
          return { data: { aceito: accepted.get(key(member.cpf, latest)) === latest.versao } };
        },
      }),
      hub({
        urlBase: 'termosUsoConfirmarAceite',
        sends: true,
        member: true,
        body: { ...platform, id_termo_uso: 'id', aceito: 'flag', versao: 'text' },
        handle: ({ payload, member }) => {
          // Compared before anything is stored, so nobody accepts a text that has been replaced
          // meanwhile.
          const latest = find(payload.id_termo_uso_plat);
          if (String(payload.id_termo_uso) !== latest.id_termo_uso || payload.versao !== latest.versao)
            throw new Refusal(409, 'Estes termos mudaram. Leia a nova versão.');
          if (payload.aceito) accepted.set(key(member.cpf, latest), latest.versao);
          else accepted.delete(key(member.cpf, latest));
          return { data: { aceito: payload.aceito } };
        },
      }),
    ],
  };
}

function find(id: string | number): Terms {
  // The ids are texts, so a numeric 1201 is converted to match '1201'.
  const found = terms.find(({ id_termo_uso_plat }) => id_termo_uso_plat === String(id));
  if (!found) throw new Refusal(404, 'Estes termos de uso não existem.');
  return found;
}
