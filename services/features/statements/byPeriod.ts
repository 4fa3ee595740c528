import { beneficiariosOf, type Member } from '../../data/members.ts';
import { isDay } from '../../helpers/dates.ts';
import { hub, Refusal } from '../../server/route.ts';
import { forPeriod } from '../billing/copayment/statement.ts';

/** The person at this place of a member's family group; the first, where the group is smaller. */
export function personOf(member: Member, place = 0) {
  const family = beneficiariosOf(member.payload);
  const { chaveUnica, dadosPessoais, dadosDoPlano, dadosDoContrato } = family[place] ?? family[0];
  return {
    chaveUnica,
    nome: dadosPessoais?.nome,
    matricula: dadosDoPlano?.matricula,
    tipo: dadosDoPlano?.tipoUsuario?.descricao?.[0],
    numeroContrato: dadosDoContrato?.numeroContrato,
  };
}

interface Entry {
  numeroContrato?: string | null;
  /** "yyyy-MM-dd". A record without one is in every period. */
  day?: string;
  record: object;
}

/** A member's statement of a period, by contract. A period without records is not found. */
export const statementRoute = (path: string, entriesOf: (member: Member) => Entry[]) =>
  hub({
    ...forPeriod,
    path,
    handle: ({ member, payload: { dataInicial, dataFinal } }) => {
      if (!isDay(dataInicial) || !isDay(dataFinal)) throw new Refusal(400, 'As datas são escritas "yyyy-MM-dd".');
      if (dataInicial > dataFinal) throw new Refusal(400, 'O período termina antes de começar.');
      const entries = entriesOf(member).filter(({ day }) => !day || (dataInicial <= day && day <= dataFinal));
      if (entries.length === 0) throw new Refusal(404, 'Não há registros neste período.');
      const contratos = [...new Set(entries.map((entry) => entry.numeroContrato))].map((numeroContrato) => ({
        numeroContrato,
        extrato: entries.filter((entry) => entry.numeroContrato === numeroContrato).map(({ record }) => record),
      }));
      return { data: { contratos } };
    },
  });
