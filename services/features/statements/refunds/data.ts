/*
 * Turns a short table of refund requests into the full refund records of one member. The table is
 * looked up by login, each request is expanded into expense items, and the totals are then summed
 * from those items, so an amount is entered only once. Dates are kept as offsets from today and
 * worked out again on every call, so the records move along with the calendar. Nothing here is
 * stored or changed between calls.
 */
import type { DadosReembolso, Despesa } from '../../../../src/statements/refunds/types.ts';
import type { Member } from '../../../data/members.ts';
import { inDays } from '../../../helpers/dates.ts';
import { personOf } from '../byPeriod.ts';

/**
 * The keys are also the allowed values of Refund.situation, and they decide which amounts, notes
 * and dates a record carries. A new key needs a look at each comparison in toDespesa and toDetail.
 */
const situations = {
  pago: { descricao: 'Pago', cor: '#1E7B4D' },
  aprovado: { descricao: 'Aprovado', cor: '#1F6FB2' },
  analise: { descricao: 'Em análise', cor: '#9A6700' },
  negado: { descricao: 'Negado', cor: '#A61B3C' },
};

const providers = {
  doctor: { nomeExecutante: 'Dra. Iolanda Marambaia Seixal', cpfCnpjExecutante: '41010009901' },
  laboratory: { nomeExecutante: 'Laboratório Pedra Clara', cpfCnpjExecutante: '41.010.099/0001-50' },
  clinic: {
    nomeExecutante: 'Centro de Fisioterapia e Reabilitação Passo Firme da Enseada Serena Ltda.',
    cpfCnpjExecutante: '4Z.L10.0AB/0001-35',
  },
};

interface Refund {
  id: number;
  subject: string;
  situation: keyof typeof situations;
  /** From today. */
  days?: number;
  /** The place in the family group. */
  person?: number;
  /** Where it is not the person's. */
  contract?: string | null;
  provider?: keyof typeof providers;
  /**
   * One expense item per amount, in this order. An empty list is allowed: it gives no items and
   * totals of 0.
   */
  amounts: number[];
}

/**
 * Twelve items of 125 add up to 1500 asked and, at 100 each, 1200 paid. The array is only read, so
 * it can be shared.
 */
const sessions = Array.from({ length: 12 }, () => 125);

const refunds: Record<string, Refund[] | undefined> = {
  marina: [
    { id: 3102, subject: 'Consulta de pediatria', situation: 'aprovado', days: -9, person: 3, amounts: [380] },
    {
      id: 3101,
      subject: 'Fisioterapia',
      situation: 'pago',
      days: -4,
      person: 1,
      provider: 'clinic',
      amounts: sessions,
    },
    { id: 3103, subject: 'Exames', situation: 'pago', days: -45, provider: 'laboratory', amounts: [212.4, 96.35, 48] },
    { id: 3104, subject: 'Anestesia', situation: 'analise', days: -75, person: 1, amounts: [] },
    { id: 3105, subject: 'Exames', situation: 'negado', days: -130, provider: 'laboratory', amounts: [1890] },
    { id: 3106, subject: 'Consulta de dermatologia', situation: 'pago', days: -260, amounts: [420] },
    { id: 3107, subject: 'vacina em viagem', situation: 'analise', amounts: [160] },
    { id: 3108, subject: 'Urgência odontológica', situation: 'pago', days: -52, person: 4, amounts: [250, 90] },
    { id: 3109, subject: 'Remoção por ambulância', situation: 'analise', days: -100, contract: null, amounts: [740] },
    { id: 3110, subject: 'Do plano anterior', situation: 'pago', days: -20, contract: '0410-100001', amounts: [99] },
  ],
  heloisa: [{ id: 3201, subject: 'Consulta de cardiologia', situation: 'pago', days: -15, amounts: [650] }],
};

/** The plan pays this share of what is asked. */
const SHARE = 0.8;
/**
 * The result is still in reais, rounded to two decimals; it isn't a count of cents. It clears the
 * residue of binary fractions, so 0.1 + 0.2 comes out as 0.3.
 */
const inCents = (reais: number) => Math.round(reais * 100) / 100;

/**
 * Items go back three days at a time from the request: with days -45 they fall on -48, -51 and
 * -54. The place also ends the document number, so refund 3103 has 31030, 31031 and 31032.
 */
function toDespesa({ id, days, situation, provider = 'doctor' }: Refund, amount: number, place: number): Despesa {
  // For 212.4 the plan pays 169.92 and the remaining 42.48 is disallowed. A denied refund pays 0,
  // so its whole amount is disallowed. While a refund is under analysis, both fields are left out
  // instead of being sent as 0.
  const paid = situation === 'negado' ? 0 : inCents(amount * SHARE);
  return {
    data: days === undefined ? '' : inDays(days - 3 * (place + 1)),
    ...providers[provider],
    tipoDocumento: provider === 'doctor' ? 'Recibo' : 'Nota fiscal',
    numeroDocumento: id * 10 + place,
    valorApresentado: amount,
    ...(situation !== 'analise' && { valorReembolso: paid, valorGlosado: inCents(amount - paid) }),
    ...(place === 0 && situation === 'pago' && { observacao: 'Pago até o limite da tabela do plano.' }),
    ...(situation === 'negado' && { observacao: 'Faltou o pedido médico.' }),
    situacao: situations[situation],
  };
}

function toDetail(member: Member, refund: Refund) {
  const { id, days, situation } = refund;
  const person = personOf(member, refund.person);
  const despesas = refund.amounts.map((amount, place) => toDespesa(refund, amount, place));
  // Items under analysis lack the paid and disallowed fields, so they count as 0. The total is
  // rounded again because adding rounded amounts can bring back tiny fractions.
  const sum = (field: keyof Despesa) => inCents(despesas.reduce((total, one) => total + Number(one[field] ?? 0), 0));
  const campos = [
    { titulo: 'Banco', valor: 'Banco Farol do Sul' },
    { titulo: 'Agência e conta', valor: '0042 / 7781-3' },
  ];
  // The contract has three cases: null leaves the number out, a text replaces the person's number,
  // and an omitted field falls back to the person's.
  const detail: DadosReembolso = {
    descricaoTipoServico: refund.subject,
    situacao: situations[situation],
    numeroProtocolo: `4101000${id}`,
    numeroGuiaReembolso: situation === 'analise' ? undefined : `GR-${id}`,
    dataSolicitacao: days === undefined ? null : `${inDays(days)} 09:30:15`,
    dataPrevisaoPagamento: situation === 'aprovado' ? inDays(6) : null,
    chaveUnica: person.chaveUnica,
    numeroContrato: refund.contract === null ? undefined : (refund.contract ?? person.numeroContrato),
    valorTotalSolicitado: sum('valorApresentado'),
    valorTotalReembolsado: sum('valorReembolso'),
    valorTotalGlosado: sum('valorGlosado'),
    complementos: situation === 'negado' ? undefined : [{ titulo: 'Conta para o depósito', campos }],
    despesas,
  };
  return { id, nome: person.nome, detail };
}

/**
 * A login without an entry in the table gets an empty list, not an error.
 */
export const refundsOf = (member: Member) =>
  (refunds[member.payload.usuarioLogado.login] ?? []).map((refund) => toDetail(member, refund));
