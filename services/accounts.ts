import { type Member, members } from './data/members.ts';
import type { Operator } from './data/operator.ts';

interface Account {
  member: Member;
  senha: string;
}

/** The passwords as they are at the moment. */
export class Accounts {
  readonly #accounts: Account[] = members.map((member) => ({ member, senha: member.senha }));

  /** Finds a member by CPF or by the number of one of their cards. */
  find({ key }: Operator, typed: string): Account | undefined {
    return this.#accounts.find(
      ({ member }) => member.operator === key && (member.cpf === typed || cardsOf(member).includes(typed)),
    );
  }
}

const cardsOf = ({ payload }: Member) =>
  (payload.beneficiarios ?? [])
    .filter(({ chaveUnica }) => chaveUnica === payload.usuarioLogado.chaveUnica)
    .map(({ dadosDoPlano }) => dadosDoPlano?.matricula);
