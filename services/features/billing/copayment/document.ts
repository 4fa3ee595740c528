import { makePdf } from '../../../helpers/pdf.ts';
import type { copaymentStatement } from './statement.ts';

type Statement = ReturnType<typeof copaymentStatement>;

const day = (date: string) => date.split('-').reverse().join('/');

const reais = (amount: number) => amount.toLocaleString('pt-BR', { style: 'currency', currency: 'BRL' });

const shareOf = (record: Statement['extrato'][number]) =>
  'valorCoparticipacao' in record
    ? record.valorCoparticipacao * record.quantidade
    : record.valorTotalCoparticipacao / 100;

export const statementPdf = ({ extrato, dataInicioPeriodoApuracao, dataFimPeriodoApuracao }: Statement) =>
  makePdf('Extrato de coparticipação', [
    `Período: ${day(dataInicioPeriodoApuracao)} a ${day(dataFimPeriodoApuracao)}`,
    '',
    ...extrato.flatMap((record) => [
      `${day(record.dataAtendimento)} - ${record.nomeBeneficiario} - contrato ${record.idContrato}`,
      `${record.descricaoProcedimento}: ${reais(shareOf(record))}`,
      '',
    ]),
    `Total: ${reais(extrato.reduce((sum, record) => sum + shareOf(record), 0))}`,
  ]);
