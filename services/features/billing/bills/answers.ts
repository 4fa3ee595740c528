import { beneficiariosOf, type Member } from '../../../data/members.ts';
import { writeDay, writeReais } from '../documents.ts';
import { type Bill, chargeTypes, situations } from './data.ts';

/** The current due date and amount. */
export const current = (bill: Bill) => bill.updated ?? bill;

export const isPayable = (bill: Bill) => bill.charge === 'B' && bill.situation !== 'B';

const toRow = (bill: Bill) => ({
  idTitulo: bill.id,
  codigoTitulo: bill.code,
  descricao: bill.subject,
  situacao: situations[bill.situation],
  dataVencimento: bill.due,
  valor: bill.reais,
  ...(bill.updated && { dataVencimentoAtualizado: bill.updated.due, valorAtualizado: bill.updated.reais }),
});

export const toList = (bills: Bill[]) => ({
  contratos: [...new Set(bills.map(({ contract }) => contract))].map((numeroContrato) => ({
    numeroContrato,
    debitos: bills.filter(({ contract }) => contract === numeroContrato).map(toRow),
  })),
});

export function toDetail(bill: Bill, cedenteNome: string | undefined, line: string) {
  const { due, reais } = current(bill);
  const offered = { ativo: !bill.withoutDocuments };
  const boleto = {
    linhaDigitavel: line,
    solicitaConfirmacao: bill.generation === 'asks',
    textoConfirmacao: `Vamos gerar um novo código de ${writeReais(reais)}, com vencimento em ${writeDay(due)}. O anterior deixa de valer.`,
  };
  return {
    descricao: bill.subject,
    valor: reais,
    situacao: situations[bill.situation],
    tipoCobranca: chargeTypes[bill.charge],
    ...((line || bill.generation !== 'unannounced') && { boleto }),
    alerta: bill.alert,
    dataVencimento: due,
    dataPagamento: bill.situation === 'B' ? due : '',
    cedenteNome,
    numeroContrato: bill.contract,
    atualizacaoValor: bill.updated && { vencimentoOriginal: bill.due, valorOriginal: bill.reais },
    observacao: bill.note,
    boletoPdf: offered,
    resumoCobranca: offered,
    comprovantePagamento: offered,
  };
}

const cents = (reais: number) => Math.round(reais * 100);

/** The amount in parts that add up to it: one for each person of a monthly fee, less a discount. */
function charges(bill: Bill, member: Member): [string, number][] {
  const names = beneficiariosOf(member.payload)
    .filter(({ dadosDoContrato }) => dadosDoContrato?.numeroContrato === bill.contract)
    .map(({ dadosPessoais }) => dadosPessoais?.nome ?? '');
  if (!bill.subject.startsWith('Mensalidade') || names.length < 2) return [[bill.subject, cents(bill.reais)]];
  const share = Math.ceil((bill.reais * 1.05) / names.length) * 100;
  const parts = names.map((name): [string, number] => [name, share]);
  return [...parts, ['Desconto para a família', cents(bill.reais) - share * names.length]];
}

function lateCharges({ reais, updated }: Bill): [string, number][] {
  if (!updated) return [];
  const fine = cents(reais * 0.02);
  return [
    ['Multa de 2%', fine],
    ['Juros de mora', cents(updated.reais) - cents(reais) - fine],
  ];
}

const group = (titulo: string, firstId: number, lines: [string, number][], icone?: string) => ({
  titulo,
  icone,
  valores: lines.length
    ? lines.map(([descricao, part], place) => ({ id: firstId + place, descricao, valor: part / 100 }))
    : undefined,
  valorTotal: lines.reduce((total, [, part]) => total + part, 0) / 100,
});

export const toSummary = (bill: Bill, member: Member) => ({
  titulo: 'Resumo da cobrança',
  tituloTotalizador: 'Total da fatura',
  valorTotal: current(bill).reais,
  dataVencimento: current(bill).due,
  registros: [
    group('Plano e serviços', 101, charges(bill, member), 'Dash_beneficiario'),
    group('Encargos', 901, lateCharges(bill)),
  ],
});

/** The first lines of every document about a bill. */
export const describe = (bill: Bill, payee: string | undefined) => [
  `Cedente: ${payee}`,
  `Título: ${bill.code} - ${bill.subject}`,
  `Contrato: ${bill.contract ?? 'sem contrato'}`,
  `Vencimento: ${writeDay(current(bill).due)}`,
  `Valor: ${writeReais(current(bill).reais)}`,
  '',
];
