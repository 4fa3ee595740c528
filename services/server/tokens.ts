import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { members } from '../data/members.ts';

const purposes = ['session', 'biometrics', 'magicLink', 'sandbox'] as const;
type Purpose = (typeof purposes)[number];
type Facts = Record<string, string>;

// Made of the sample members' passwords, so that it stays the same: the services restart with each change to their
// files, and a new key would log everybody out.
const key = JSON.stringify(members.map(({ cpf, senha }) => [cpf, senha]));

const signatureOf = (purpose: Purpose, content: string) =>
  createHmac('sha256', key).update(`${purpose} ${content}`).digest();

/** A token that nobody else can make and that is good for one purpose only. */
export function signToken(purpose: Purpose, facts: Facts): string {
  const content = Buffer.from(JSON.stringify(facts)).toString('base64url');
  return `${content}.${signatureOf(purpose, content).toString('base64url')}`;
}

export const newId = () => randomBytes(9).toString('base64url');

/** What a token says, if its signature is right. */
export function readToken(purpose: Purpose, token: string): Facts | undefined {
  const [content = '', signature = ''] = token.split('.');
  const given = Buffer.from(signature, 'base64url');
  const right = signatureOf(purpose, content);
  if (given.length !== right.length || !timingSafeEqual(given, right)) return undefined;
  return JSON.parse(Buffer.from(content, 'base64url').toString('utf8'));
}

/** Whether a text that should hold nothing secret has a sample member's password or one of these tokens in it. */
export const holdsSecret = (text: string) =>
  members.some(({ senha }) => senha !== undefined && text.includes(senha)) ||
  (text.match(/[\w-]+\.[\w-]{43}/g) ?? []).some((found) => purposes.some((purpose) => readToken(purpose, found)));
