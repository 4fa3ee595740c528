import { beneficiariosOf, type Member, members } from '../data/members.ts';
import type { Operator } from '../data/operator.ts';

export interface Account {
  member: Member;
  senha?: string;
  situacao?: Member['situacao'];
}

/** The members' current passwords, and whether their accounts are blocked. */
export class Accounts {
  readonly #accounts: Account[] = members.map((member) => ({
    member,
    senha: member.senha,
    situacao: member.situacao,
  }));

  /** Finds a member by CPF or by the number of one of their cards. */
  find({ key }: Operator, typed: string): Account | undefined {
    return this.#accounts.find(
      ({ member }) => member.operator === key && (member.cpf === typed || cardsOf(member).includes(typed)),
    );
  }
}

const cardsOf = ({ payload }: Member) =>
  beneficiariosOf(payload)
    .filter(({ chaveUnica }) => chaveUnica === payload.usuarioLogado.chaveUnica)
    .map(({ dadosDoPlano }) => dadosDoPlano?.matricula);
