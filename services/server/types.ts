import type { DadosLogin } from '../../src/core/member/types.ts';
import type { Operator } from '../data/operator.ts';
import type { Mode } from './modes.ts';
import type { Shown } from './sections.ts';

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
  /** The whole body, envelope included; a raw route's is not kept. */
  body: unknown;
  /** 0 if the connection was cut. */
  status: number;
  /** Why the call was refused. The text names fields, never their contents. */
  refusal?: string;
}

export interface Services {
  url: string;
  port: number;
  /** The sample operators, with what the features add to them. */
  operators: Operator[];
  /** Makes a route behave differently, permanently or for the next `times` calls. */
  set: (route: string, mode: Mode, times?: number) => void;
  /** Lets all routes answer normally again, and undoes the features' switches. */
  reset: () => void;
  /** Fills in a feature's section of the control page and presses one of its buttons. Returns the button's answer. */
  press: (section: string, button: string, values?: Record<string, string>) => Promise<string | undefined>;
  /** What a feature's section of the control page shows. */
  shown: (section: string) => Shown[];
  /** The calls that arrived so far, the oldest first; of one route or of all. */
  received: (route?: string) => Received[];
  /** Opens a session for a sample member and gives what a login answers. */
  signIn: (login: string) => DadosLogin & { token: string };
  /** The text messages and e-mails that went out so far, the oldest first. */
  messages: () => Message[];
  close: () => Promise<void>;
}
