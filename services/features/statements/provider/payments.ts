/*
 * Computes a provider's payments for the six months before the current one, and the views on them.
 * Nothing is stored: each call rebuilds the months from productionOf and fixed entries, so a
 * payment is found again only because the same month gives the same key. The statement hands out
 * those keys, the other views look them up through findPayment, and the detail hands out codes for
 * paymentTransactions. Amounts are signed, deductions being negative, so a payment's net value is
 * the plain sum of its entries.
 */
import { inMonths } from '../../../helpers/dates.ts';
import { Refusal } from '../../../server/route.ts';
import { type Document, writeDay, writeReais } from '../../billing/documents.ts';
import { productionOf } from './production.ts';

const green = '#1B6E3C';
const red = '#B3261E';

const round = (reais: number) => Number(reais.toFixed(2));
/**
 * Rounding the total to cents removes binary residue: 0.1 + 0.2 gives 0.3. An empty list gives 0.
 */
const sum = (values: { valor: number }[]) => round(values.reduce((total, { valor }) => total + valor, 0));

interface Transaction {
  titulo: string;
  descricao?: string;
  valor: number;
}

/** A credit or a deduction. */
interface Entry extends Transaction {
  /**
   * Present only on entries that can be opened into their parts; the detail and transaction views
   * test for it.
   */
  transactions?: Transaction[];
}

const itemised = (titulo: string, transactions: Transaction[]): Entry => ({
  titulo,
  descricao: `${transactions.length} lançamentos`,
  valor: sum(transactions),
  transactions,
});

/**
 * The key joins year, month and kind, as in yyyy-MM-P, so two payments of one month need different
 * kinds. The payment date is the first day of the following month, and only kind P carries
 * production.
 */
const payment = (monthsAgo: number, kind: string, descricao: string, entries: Entry[]) => ({
  chavePagamento: `${inMonths(-monthsAgo).slice(0, 7)}-${kind}`,
  competencia: inMonths(-monthsAgo).slice(0, 7),
  dataPagamento: inMonths(1 - monthsAgo, 1),
  descricao,
  valor: sum(entries),
  entries,
  producao: kind === 'P' ? productionOf(monthsAgo) : [],
});

function productionPayment(monthsAgo: number) {
  // Attendances without a service count as 0, and a reversal cancels the one it repeats, yet both
  // are included in the number of entries.
  const gross = itemised(
    'Produção do mês',
    productionOf(monthsAgo).map(({ procedimento, numeroGuia, servico }) => ({
      titulo: procedimento?.descricao ?? '',
      descricao: `Guia ${numeroGuia}`,
      valor: servico?.valor ?? 0,
    })),
  );
  // With a gross of 1000, the taxes are -150 and -80, together -230, and the net is 1000 + 320 + 0
  // - 230 - 250 = 840.
  return payment(monthsAgo, 'P', 'Produção mensal', [
    gross,
    { titulo: 'Incentivo de qualidade assistencial e de pontualidade na entrega das guias', valor: 320 },
    { titulo: 'Plantões', valor: 0 },
    itemised('Tributos retidos', [
      { titulo: 'Imposto de renda', descricao: 'Retido na fonte', valor: round(gross.valor * -0.15) },
      { titulo: 'Previdência', valor: round(gross.valor * -0.08) },
    ]),
    { titulo: 'Integralização de cota capital', descricao: 'Parcela mensal', valor: -250 },
  ]);
}

/**
 * Months missing from the table get an empty list. The third month's entries cancel to 0, and its
 * date is cleared after the spread.
 */
const othersOf = (monthsAgo: number) =>
  ({
    1: [
      payment(1, 'S', 'Distribuição das sobras do exercício anterior, aprovada em assembleia geral', [
        { titulo: 'Sobras', valor: 12_480.75 },
      ]),
    ],
    2: [payment(2, 'E', 'Estorno de adiantamento', [{ titulo: 'Adiantamento pago a mais', valor: -640 }])],
    3: [
      {
        ...payment(3, 'A', 'Acerto de contas', [
          { titulo: 'Recurso de glosa aceito', valor: 180 },
          { titulo: 'Compensação de saldo devedor', valor: -180 },
        ]),
        dataPagamento: undefined,
      },
    ],
  })[monthsAgo] ?? [];

const months = [1, 2, 3, 4, 5, 6];
const paymentsOf = (monthsAgo: number) => [productionPayment(monthsAgo), ...othersOf(monthsAgo)];

function findPayment(key: string | number) {
  // Keys are text and compared strictly, so a number never matches.
  const found = months.flatMap(paymentsOf).find(({ chavePagamento }) => chavePagamento === key);
  if (!found) throw new Refusal(404, 'Não encontramos este pagamento.');
  return found;
}

export const paymentStatement = () => ({
  competencias: months.map((monthsAgo) => {
    const [ano, mes] = inMonths(-monthsAgo).split('-');
    const periodos = paymentsOf(monthsAgo).map(({ chavePagamento, descricao, dataPagamento, valor }) => ({
      chavePagamento,
      descricao,
      dataPagamento,
      valor,
    }));
    return { ano: Number(ano), mes, valorTotal: sum(periodos), periodos };
  }),
});

/**
 * Zero and positive values get no colour, and only a payment with production gets the alert and
 * the note.
 */
export function paymentSummary(key: string | number) {
  const { descricao, competencia, dataPagamento, valor, entries, producao } = findPayment(key);
  return {
    descricao,
    competencia,
    dataPagamento,
    valorLiquido: { descricao: 'Valor líquido', valor },
    resumo: entries.map(({ titulo, valor }) => ({ descricao: titulo, valor, ...(valor < 0 && { cor: red }) })),
    ...(producao.length > 0 && {
      alerta: {
        icone: 'Dash_report_error',
        mensagem: 'Uma guia foi glosada. Cabe recurso em 30 dias.',
        cor: '#8A5300',
      },
      observacao: 'Crédito na conta cadastrada. Guias entregues depois do dia 25 entram na competência seguinte.',
    }),
  };
}

export function paymentDetail(key: string | number) {
  const { descricao, competencia, dataPagamento, valor, entries } = findPayment(key);
  // The id is the position among all entries, taken before they are split into groups, because
  // paymentTransactions uses it as an index. The taxes of a production payment stand at 3, so
  // their code ends in ":3".
  const values = entries.map(({ transactions, ...entry }, id) => ({
    ...entry,
    id,
    ...(transactions && { possuiDetalhe: true, codigo: `${key}:${id}` }),
  }));
  // Zero counts as a credit, so the 'Plantões' entry stays visible; a group left empty is dropped
  // below.
  const credits = values.filter((value) => value.valor >= 0);
  const deductions = values.filter((value) => value.valor < 0);
  return {
    titulo: descricao,
    subtitulo: `Competência ${writeDay(competencia)}`,
    tituloTotalizador: 'Valor líquido',
    valorTotal: valor,
    dataPagamento,
    registros: [
      { titulo: 'Créditos', icone: 'Dash_pagamentos', cor: green, valores: credits },
      { titulo: 'Descontos', subtitulo: 'Tributos e contribuições', cor: red, valores: deductions },
    ]
      .filter(({ valores }) => valores.length > 0)
      .map((group) => ({ ...group, valorTotal: sum(group.valores) })),
  };
}

export function paymentTransactions(code: string | number) {
  // A bare payment key, without a colon, gives the index NaN, which finds no entry and leads to
  // the 404 below.
  const [key, id] = String(code).split(':');
  const entry: Entry | undefined = findPayment(key).entries[Number(id)];
  if (!entry?.transactions) throw new Refusal(404, 'Este valor não tem transações.');
  const { titulo, valor, transactions } = entry;
  const look = valor < 0 ? { cor: red } : { icone: 'Dash_consulta' };
  return { registros: [{ titulo, valorTotal: valor, valores: transactions, ...look }] };
}

export function paymentProduction(key: string | number) {
  const { dataPagamento, producao } = findPayment(key);
  // Refused attendances have no service and add nothing, while reversals subtract, so the total
  // equals the gross entry of the same payment.
  return { dataPagamento, producao, valorTotal: sum(producao.flatMap(({ servico }) => servico ?? [])) };
}

export function paymentDocument(key: string | number): Document {
  const { descricao, valor, entries } = findPayment(key);
  return {
    title: `Extrato analítico ${key}`,
    lines: [
      descricao,
      '',
      ...entries.map((entry) => `${entry.titulo}: ${writeReais(entry.valor)}`),
      '',
      `Valor líquido: ${writeReais(valor)}`,
    ],
  };
}
