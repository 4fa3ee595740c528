import { Reply } from './route.ts';

/** How a route can be made to behave, by tests and on the control page. */
export const modes = {
  normal: 'normal',
  slow: 'lento (4 s)',
  errorPage: 'página de erro (500)',
  firewall: 'página de um firewall (403)',
  brokenJson: 'JSON quebrado',
  unauthorized: 'não autorizado (401)',
  down: 'fora do ar',
  lost: 'resposta perdida',
} as const;

type ModeName = keyof typeof modes;

/** An answer of a test's own. Without a body or an error status the route gives its usual one. */
interface OwnAnswer {
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  /** Changes the body of the usual answer. */
  rewrite?: (body: unknown) => unknown;
  /** Milliseconds before the answer, or what the answer waits for. */
  delay?: number | Promise<void>;
}

export type Mode = ModeName | OwnAnswer;

interface Plan {
  /** Sent instead of the route's answer. The route itself does nothing then. */
  reply?: Reply;
  headers?: Record<string, string>;
  rewrite?: (body: unknown) => unknown;
  delay?: number | Promise<void>;
  /** The connection is cut before the route does anything, or afterwards, so that only the answer is lost. */
  cut?: 'before' | 'after';
}

const page = (status: number, text: string) =>
  new Reply(Buffer.from(`<!doctype html><html lang="pt-BR"><title>${status}</title><h1>${text}</h1></html>`), {
    status,
    headers: { 'Content-Type': 'text/html; charset=utf-8' },
  });

const plans: Record<ModeName, Plan> = {
  normal: {},
  slow: { delay: 4000 },
  errorPage: { reply: page(500, 'Erro interno do servidor') },
  firewall: { reply: page(403, 'Acesso bloqueado') },
  brokenJson: {
    reply: new Reply(Buffer.from('{"data": [{"id": 1, "nome": "Reg'), {
      headers: { 'Content-Type': 'application/json' },
    }),
  },
  unauthorized: { reply: new Reply({ message: 'Sua sessão terminou. Entre novamente.' }, { status: 401 }) },
  down: { cut: 'before' },
  lost: { cut: 'after' },
};

export const isModeName = (value: unknown): value is ModeName =>
  typeof value === 'string' && Object.hasOwn(modes, value);

export function planOf(mode: Mode): Plan {
  if (typeof mode === 'string') return plans[mode];
  const { status = 200, body, headers, rewrite, delay } = mode;
  if (body === undefined && status < 400) return { headers, rewrite, delay };
  const message = status < 500 ? 'O pedido foi recusado.' : 'O serviço falhou.';
  return { headers, delay, reply: new Reply(body ?? { message }, { status }) };
}
