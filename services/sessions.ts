import { randomBytes } from 'node:crypto';
import type { DadosLogin } from '../src/session/types.ts';
import { type Member, members } from './data/members.ts';
import type { Operator } from './data/operator.ts';

export interface Session {
  member: Member;
  /** How many members' calls it still serves. */
  callsLeft: number;
  /** The operator has renewed the member's data, and the application has not fetched them yet. */
  renewed: boolean;
}

/** Who is logged in. */
export class Sessions {
  readonly #sessions = new Map<string, Session>();

  open(member: Member): DadosLogin & { token: string } {
    const token = randomBytes(18).toString('base64url');
    const { callsServed: callsLeft = Number.POSITIVE_INFINITY } = member;
    this.#sessions.set(token, { member, callsLeft, renewed: false });
    return { token, ...member.payload };
  }

  openFor(login: string): DadosLogin & { token: string } {
    const member = members.find(({ payload }) => payload.usuarioLogado.login === login);
    if (member) return this.open(member);
    const logins = members.map(({ payload }) => payload.usuarioLogado.login);
    throw new Error(`There is no sample member "${login}". There are: ${logins.join(', ')}.`);
  }

  /** A token is worth nothing at another operator. */
  find(token: string | undefined, operator: Operator | undefined): Session | undefined {
    const session = token === undefined ? undefined : this.#sessions.get(token);
    return session?.member.operator === operator?.key ? session : undefined;
  }

  close(token: string | undefined) {
    if (token !== undefined) this.#sessions.delete(token);
  }
}
