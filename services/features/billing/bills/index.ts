import type { Member } from '../../../data/members.ts';
import type { Feature } from '../../../server/feature.ts';
import { forMembers, hub, Refusal } from '../../../server/route.ts';
import { section } from '../../../server/sections.ts';
import { type DocumentShelf, writeDay, writeReais } from '../documents.ts';
import { current, describe, isPayable, toDetail, toList, toSummary } from './answers.ts';
import { type Bill, billsOf } from './data.ts';
import { typeableLine } from './line.ts';

/** A notification has only a bill's id, which the application then also sends as the code. */
function findBill(member: Member, idTitulo: string | number, codigoTitulo: string | number): Bill {
  const bill = billsOf(member).find(({ id }) => String(id) === String(idTitulo));
  if (!bill) throw new Refusal(404, 'Não encontramos este boleto.');
  if (![bill.code, bill.id].map(String).includes(String(codigoTitulo))) {
    throw new Refusal(400, 'O código e o identificador não são do mesmo boleto.');
  }
  return bill;
}

interface BillCall {
  bill: Bill;
  member: Member;
  payee?: string;
  url: string;
}

const aboutBill = (path: string, answer: (call: BillCall) => unknown) =>
  hub({
    ...forMembers,
    path: `/boletos/${path}`,
    body: { idTitulo: 'id', codigoTitulo: 'id' },
    handle: async ({ member, operator, url, payload }) => {
      const bill = findBill(member, payload.idTitulo, payload.codigoTitulo);
      return { data: await answer({ bill, member, payee: operator.aplicacao.operadoraNome, url }) };
    },
  });

export function bills(documents: DocumentShelf): Required<Pick<Feature, 'routes' | 'control'>> {
  const generated = new Set<number>();

  const lineOf = (bill: Bill) =>
    isPayable(bill) && (!bill.generation || generated.has(bill.id))
      ? typeableLine(bill.id, current(bill).due, current(bill).reais)
      : '';

  const routes = [
    hub({
      ...forMembers,
      path: '/boletos/lista',
      body: {},
      handle: ({ member }) => ({ data: toList(billsOf(member)) }),
    }),
    aboutBill('detalhe', ({ bill, payee }) => toDetail(bill, payee, lineOf(bill))),
    aboutBill('gerar', ({ bill }) => {
      if (!isPayable(bill)) throw new Refusal(422, 'Esta cobrança não é paga por boleto.');
      generated.add(bill.id);
      return { linhaDigitavel: lineOf(bill) };
    }),
    aboutBill('pdf', ({ bill, payee, url }) => {
      if (!isPayable(bill)) throw new Refusal(404, 'Esta cobrança não tem boleto.');
      const lines = [...describe(bill, payee), 'Linha digitável:', lineOf(bill) || 'ainda não gerada'];
      // The address stays the same when the bill changes.
      return documents.byAddress(url, { title: `Boleto ${bill.code}`, lines }, `boleto-${bill.id}`);
    }),
    aboutBill('comprovante', ({ bill, payee }) => {
      if (bill.situation !== 'B') throw new Refusal(404, 'Este boleto ainda não foi pago.');
      const lines = [...describe(bill, payee), `Pago em ${writeDay(bill.due)}.`];
      return documents.inBase64({ title: `Comprovante de pagamento ${bill.code}`, lines });
    }),
    aboutBill('resumo', ({ bill, member }) => toSummary(bill, member)),
    aboutBill('resumo/pdf', ({ bill, member, payee, url }) => {
      const parts = toSummary(bill, member).registros.flatMap(({ valores = [] }) => valores);
      const lines = [...describe(bill, payee), ...parts.map((part) => `${part.descricao}: ${writeReais(part.valor)}`)];
      return documents.byAddress(url, { title: `Resumo da cobrança ${bill.code}`, lines });
    }),
  ];

  const lines = section({
    name: 'bills',
    title: 'Boletos',
    fields: {},
    buttons: { forget: { label: 'Esquecer os códigos gerados', press: () => generated.clear() } },
    show: () => [...generated].map((id) => ({ text: `Código gerado para o boleto ${id}` })),
    reset: () => generated.clear(),
  });

  return { routes, control: [lines] };
}
