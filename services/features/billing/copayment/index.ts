import { randomUUID } from 'node:crypto';
import type { Feature } from '../../../server/feature.ts';
import { hub, Refusal, Reply, route } from '../../../server/route.ts';
import { configuration } from './configuration.ts';
import { statementPdf } from './document.ts';
import { copaymentStatement } from './statement.ts';

const forPeriod = { urlBase: 'kxHub', member: true, body: { dataInicial: 'text', dataFinal: 'text' } } as const;

export function copaymentFeature(): Feature {
  const documents = new Map<string, Buffer>();

  return {
    configuration,
    routes: [
      hub({
        ...forPeriod,
        path: '/coparticipacao/extrato',
        handle: ({ member, payload }) => ({ data: copaymentStatement(member, payload) }),
      }),
      hub({
        ...forPeriod,
        path: '/coparticipacao/extrato/pdf',
        handle: async ({ member, payload, url }) => {
          const statement = copaymentStatement(member, payload);
          const pdf = await statementPdf(statement);
          // One integration sends the content, the other an address.
          if (statement.versaoConfiguracaoIntegracao === 2) return { data: { base64: pdf.toString('base64') } };
          const name = `${randomUUID()}.pdf`;
          documents.set(name, pdf);
          const fileName = `Coparticipacao-${payload.dataInicial.slice(0, 7)}`;
          return { data: { url: `${url}/coparticipacao/${name}`, fileName } };
        },
      }),
      route({
        name: 'coparticipacaoArquivo',
        path: '/coparticipacao/:name',
        handle: ({ params }) => {
          const pdf = documents.get(params.name);
          if (!pdf) throw new Refusal(404, 'Este extrato não existe.');
          return new Reply(pdf, { headers: { 'Content-Type': 'application/pdf' } });
        },
      }),
    ],
  };
}
