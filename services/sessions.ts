import { randomBytes } from 'node:crypto';
import type { DadosLogin } from '../src/session/types.ts';
import { type Member, members } from './data/members.ts';
import type { Operator } from './data/operator.ts';

/** Who is logged in. */
export class Sessions {
  readonly #members = new Map<string, Member>();

  open(member: Member): DadosLogin & { token: string } {
    const token = randomBytes(18).toString('base64url');
    this.#members.set(token, member);
    return { token, ...member.payload };
  }

  openFor(login: string): DadosLogin & { token: string } {
    const member = members.find(({ payload }) => payload.usuarioLogado.login === login);
    if (member) return this.open(member);
    const logins = members.map(({ payload }) => payload.usuarioLogado.login);
    throw new Error(`There is no sample member "${login}". There are: ${logins.join(', ')}.`);
  }

  /** A token is worth nothing at another operator. */
  memberOf(token: string | undefined, operator: Operator | undefined): Member | undefined {
    const member = token === undefined ? undefined : this.#members.get(token);
    return member?.operator === operator?.key ? member : undefined;
  }

  close(token: string | undefined) {
    if (token !== undefined) this.#members.delete(token);
  }
}
