import type { DadosLogin } from '../../src/core/member/types.ts';
import { findMember, type Member } from '../data/members.ts';
import type { Operator } from '../data/operator.ts';
import { newId, readToken, signToken } from './tokens.ts';

export interface Session {
  member: Member;
  /** The number of calls that the session still accepts. */
  callsLeft: number;
  /** The operator has renewed the member's data, and the application has not fetched them yet. */
  renewed: boolean;
}

const begin = (member: Member): Session => ({
  member,
  callsLeft: member.callsServed ?? Number.POSITIVE_INFINITY,
  renewed: false,
});

/** Who is logged in. */
export class Sessions {
  readonly #sessions = new Map<string, Session>();
  readonly #closed = new Set<string>();

  /** What a login answers. */
  open(member: Member): DadosLogin & { token: string } {
    const token = signToken('session', { login: member.payload.usuarioLogado.login, id: newId() });
    return { token, ...member.payload };
  }

  /** A token is worth nothing at another operator. */
  find(token: string | undefined, operator: Operator | undefined): Session | undefined {
    if (token === undefined || this.#closed.has(token)) return undefined;
    const session = this.#sessions.get(token) ?? this.#resume(token);
    return session?.member.operator === operator?.key ? session : undefined;
  }

  close(token: string | undefined) {
    if (token !== undefined) this.#closed.add(token);
  }

  /** Ends all sessions that were in use. */
  closeAll() {
    for (const token of this.#sessions.keys()) this.close(token);
  }

  #resume(token: string): Session | undefined {
    const login = readToken('session', token)?.login;
    if (login === undefined) return undefined;
    const session = begin(findMember(login));
    this.#sessions.set(token, session);
    return session;
  }
}
