import { type Document, writeDay, writeReais } from '../documents.ts';
import type { copaymentStatement } from './statement.ts';

type Statement = ReturnType<typeof copaymentStatement>;

const shareOf = (record: Statement['extrato'][number]) =>
  'valorCoparticipacao' in record
    ? record.valorCoparticipacao * record.quantidade
    : record.valorTotalCoparticipacao / 100;

export const statementDocument = ({
  extrato,
  dataInicioPeriodoApuracao,
  dataFimPeriodoApuracao,
}: Statement): Document => ({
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
