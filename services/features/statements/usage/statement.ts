/*
 * Builds the usage statement of a member's family for a period, and its printable form. Records
 * are generated month by month, counting back from today, and then cut to the period. The document
 * is written from the finished statement, so both always agree.
 */
import type { Member } from '../../../data/members.ts';
import { inDays, isDay } from '../../../helpers/dates.ts';
import { Refusal } from '../../../server/route.ts';
import { catalogue, type Use, usesOf } from '../../billing/copayment/catalogue.ts';
import { describeUse, monthOf, type Period } from '../../billing/copayment/statement.ts';
import { type Document, writeDay, writeReais } from '../../billing/documents.ts';

/**
 * Counts the current month, so the months run from 0 to 59 ago. Older days give no records.
 */
const MONTHS_KEPT = 60;

/** What the plan covered without a co-payment, by how many months ago: half a session, and fractions of a cent. */
const covered: Record<number, Use[] | undefined> = {
  0: [
    ['fisioterapia', 1, 1, 0.5],
    ['compressa', 1, 0, 2],
  ],
};

/** The operator's system sends this unit value with three decimals. */
const unitValueOf = (name: Use[0]) => (name === 'compressa' ? 3.755 : catalogue[name].valor);

/**
 * describeUse may give nothing for a use, and the empty array then drops it from the list. The
 * unit value comes after the spread because it must replace the record's own.
 */
function usesIn(member: Member, monthsAgo: number) {
  return [...usesOf(monthsAgo), ...(covered[monthsAgo] ?? [])].flatMap((use) => {
    const record = describeUse(member, monthsAgo, use);
    return record ? { ...record, valorServico: unitValueOf(use[0]) } : [];
  });
}

/** What a member's family used between two days. */
export function usageStatement(member: Member, { dataInicial, dataFinal }: Period) {
  // The format must be checked first: days written as yyyy-MM-dd sort correctly as plain text, and
  // the comparisons below rely on it. Both ends of the period are included.
  if (![dataInicial, dataFinal].every(isDay)) throw new Refusal(400, 'As datas devem ser "yyyy-MM-dd".');
  if (dataInicial > dataFinal) throw new Refusal(400, 'O período deve começar antes de terminar.');

  const extrato = Array.from({ length: MONTHS_KEPT }, (_, monthsAgo) => usesIn(member, monthsAgo))
    .flat()
    .filter(({ dataAtendimento }) => dataInicial <= dataAtendimento && dataAtendimento <= dataFinal);
  const isRecent = monthOf(inDays(0)) - monthOf(dataFinal) <= 1;
  return {
    extrato,
    dataInicioPeriodoApuracao: dataInicial,
    dataFimPeriodoApuracao: dataFinal,
    ...(member.operator === 'zelumar' &&
      isRecent && { alerta: 'Um atendimento pode levar até 90 dias para aparecer neste extrato.' }),
  };
}

/**
 * Each line multiplies the unit value by the quantity, so two at 3.755 come to 7.51. Without
 * records, only the period and a blank line remain.
 */
export function usageDocument(member: Member, period: Period): Document {
  const { extrato } = usageStatement(member, period);
  return {
    title: 'Extrato de utilização',
    lines: [
      `Período: ${writeDay(period.dataInicial)} a ${writeDay(period.dataFinal)}`,
      '',
      ...extrato.flatMap((record) => [
        `${writeDay(record.dataAtendimento)} - ${record.nomeBeneficiario} - guia ${record.numeroGuia}`,
        `${record.descricaoProcedimento}: ${writeReais(record.valorServico * record.quantidade)}`,
        '',
      ]),
    ],
  };
}
