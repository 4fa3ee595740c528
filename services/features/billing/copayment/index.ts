import type { Feature } from '../../../server/feature.ts';
import { hub } from '../../../server/route.ts';
import { type Document, documentShelf, writeDay, writeReais } from '../documents.ts';
import { configuration } from './configuration.ts';
import { copaymentStatement, forPeriod } from './statement.ts';

type Statement = ReturnType<typeof copaymentStatement>;

const shareOf = (record: Statement['extrato'][number]) =>
  'valorCoparticipacao' in record
    ? record.valorCoparticipacao * record.quantidade
    : record.valorTotalCoparticipacao / 100;

const statementDocument = ({ extrato, dataInicioPeriodoApuracao, dataFimPeriodoApuracao }: Statement): Document => ({
  title: 'Extrato de coparticipação',
  lines: [
    `Período: ${writeDay(dataInicioPeriodoApuracao)} a ${writeDay(dataFimPeriodoApuracao)}`,
    '',
    ...extrato.flatMap((record) => [
      `${writeDay(record.dataAtendimento)} - ${record.nomeBeneficiario} - contrato ${record.idContrato}`,
      `${record.descricaoProcedimento}: ${writeReais(shareOf(record))}`,
      '',
    ]),
    `Total: ${writeReais(extrato.reduce((sum, record) => sum + shareOf(record), 0))}`,
  ],
});

export function copaymentFeature(): Feature {
  const documents = documentShelf('coparticipacao');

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
          const document = statementDocument(statement);
          // Version 2 sends the document itself, version 1 its address.
          if (statement.versaoConfiguracaoIntegracao === 2) return { data: await documents.inBase64(document) };
          const fileName = `Coparticipacao-${payload.dataInicial.slice(0, 7)}`;
          return { data: { ...documents.byAddress(url, document), fileName } };
        },
      }),
      documents.route,
    ],
  };
}
