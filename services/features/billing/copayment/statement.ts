import { beneficiariosOf, type Member } from '../../../data/members.ts';
import { inDays, inMonths } from '../../../helpers/dates.ts';
import { forMembers, Refusal } from '../../../server/route.ts';
import { catalogue, type Service, serviceTypes, type Use, usesOf } from './catalogue.ts';

export interface Period {
  dataInicial: string;
  dataFinal: string;
}

export const forPeriod = { ...forMembers, body: { dataInicial: 'text', dataFinal: 'text' } } as const;

export const monthOf = (day: string) => Number(day.slice(0, 4)) * 12 + Number(day.slice(5, 7));

/** Only whole calendar months have a statement. */
function readMonthsAgo({ dataInicial, dataFinal }: Period): number {
  const monthsAgo = /^\d{4}-\d{2}-01$/.test(dataInicial) ? monthOf(inDays(0)) - monthOf(dataInicial) : undefined;
  if (monthsAgo !== undefined && dataFinal === inMonths(-monthsAgo, 31)) return monthsAgo;
  throw new Refusal(400, 'O período deve ir do primeiro ao último dia de um mês, no formato yyyy-MM-dd.');
}

/** The dentist belongs to the last contract, every other service to the first. */
function findPerson({ payload }: Member, { tipo }: Service, place: number) {
  const contrato = payload.contratos?.at(tipo === 6 ? -1 : 0);
  const people = beneficiariosOf(payload).filter(
    ({ dadosDoContrato }) => dadosDoContrato?.numeroContrato === contrato?.numeroContrato,
  );
  const person = people[place % people.length];
  if (!person) return undefined;
  return {
    idContrato: contrato?.numeroContrato,
    descricaoContrato: contrato?.descricaoContrato,
    chaveUnica: person.chaveUnica,
    nomeBeneficiario: person.dadosPessoais?.nome,
    idTipoUsuario: person.dadosDoPlano?.tipoUsuario?.descricao?.charAt(0),
  };
}

const inReais = ({ valor, parte }: Service) => ({ valorServico: valor, valorCoparticipacao: parte });

const inCents = ({ valor, parte }: Service, quantity: number) => ({
  valorTotalServico: Math.round(valor * quantity * 100),
  valorTotalCoparticipacao: Math.round(parte * quantity * 100),
});

/** Version 2 counts in cents. It applies to Brisalva, and to members whose login data say so. */
const versionOf = ({ operator, payload }: Member) =>
  operator === 'brisalva' || payload.versaoConfiguracaoIntegracao === 2 ? 2 : 1;

/** A used service without its amounts. Undefined if it lies in the future, or if the family has no such person. */
export function describeUse(member: Member, monthsAgo: number, [name, day, place, quantidade = 1]: Use) {
  const service: Service = catalogue[name];
  const person = findPerson(member, service, place);
  const dataAtendimento = inMonths(-monthsAgo, day);
  if (!person || dataAtendimento > inDays(0)) return undefined;
  return {
    ...person,
    idTipoServico: service.tipo,
    descricaoTipoServico: serviceTypes[service.tipo],
    numeroGuia: `${dataAtendimento.slice(2).replaceAll('-', '')}${place}7`,
    codigoProcedimento: service.codigo,
    descricaoProcedimento: service.descricao,
    nomeExecutante: service.executante,
    localAtendimento: service.local,
    dataAtendimento,
    quantidade,
  };
}

function toRecord(member: Member, monthsAgo: number, use: Use) {
  const record = describeUse(member, monthsAgo, use);
  if (!record) return [];
  const service = catalogue[use[0]];
  return { ...record, ...(versionOf(member) === 2 ? inCents(service, record.quantidade) : inReais(service)) };
}

/** What a member's family was charged in a month. */
export function copaymentStatement(member: Member, period: Period) {
  const monthsAgo = readMonthsAgo(period);
  const extrato = usesOf(monthsAgo).flatMap((use) => toRecord(member, monthsAgo, use));
  const hasNote = member.operator === 'zelumar' && extrato.length > 0;
  return {
    extrato,
    versaoConfiguracaoIntegracao: versionOf(member),
    dataInicioPeriodoApuracao: period.dataInicial,
    dataFimPeriodoApuracao: period.dataFinal,
    ...(hasNote && {
      observacao: 'Os valores entram no boleto do mês seguinte. Um atendimento pode levar até 90 dias para aparecer.',
    }),
  };
}
