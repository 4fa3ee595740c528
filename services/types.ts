import type { DadosLogin } from '../src/core/member/types.ts';
import type { Mode } from './modes.ts';

/** What the operator sends to somebody outside the application. */
export interface Message {
  via: 'SMS' | 'e-mail';
  para: string;
  texto: string;
  codigo: string;
}

/** One call as it arrived, for tests to look into. */
export interface Received {
  time: Date;
  route: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string | undefined>;
  /** The whole body, envelope included. */
  body: unknown;
  /** 0 when the connection was cut. */
  status: number;
  /** Why it was refused. Names fields, never their contents. */
  refusal?: string;
}

export interface Services {
  url: string;
  port: number;
  /** Makes a route behave differently, for good or for the next `times` calls. */
  set: (route: string, mode: Mode, times?: number) => void;
  /** All routes answer normally again. */
  reset: () => void;
  /** The calls that arrived so far, the oldest first; of one route or of all. */
  received: (route?: string) => Received[];
  /** Opens a session for a sample member and gives what a login answers. */
  signIn: (login: string) => DadosLogin & { token: string };
  /** The text messages and e-mails that went out so far, the oldest first. */
  messages: () => Message[];
  close: () => Promise<void>;
}
