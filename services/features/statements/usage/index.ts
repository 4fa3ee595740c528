/*
 * Offers the usage statement of a period as data and as a document. Both routes take the same
 * period body and end in usageStatement, so they list the same records and refuse the same
 * periods.
 */
import type { Feature } from '../../../server/feature.ts';
import { hub } from '../../../server/route.ts';
import { forPeriod } from '../../billing/copayment/statement.ts';
import { documentShelf } from '../../billing/documents.ts';
import { configuration } from './configuration.ts';
import { usageDocument, usageStatement } from './statement.ts';

export function usageFeature(): Feature {
  const documents = documentShelf('utilizacao');

  return {
    configuration,
    routes: [
      hub({
        ...forPeriod,
        path: '/utilizacao/extrato',
        handle: ({ member, payload }) => ({ data: usageStatement(member, payload) }),
      }),
      hub({
        ...forPeriod,
        path: '/utilizacao/extrato/pdf',
        handle: ({ member, payload, url }) => {
          // The name uses the days before they are checked, but usageDocument throws on a bad
          // period, so no answer carries such a name.
          const fileName = `Utilizacao_${payload.dataInicial}_${payload.dataFinal}`;
          return { data: { ...documents.byAddress(url, usageDocument(member, payload)), fileName } };
        },
      }),
      documents.route,
    ],
  };
}
