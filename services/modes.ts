/** How a route can be made to behave, by tests and on the control page. */
export const modes = {
  normal: 'normal',
  slow: 'lento (4 s)',
  errorPage: 'página de erro (500)',
  brokenJson: 'JSON quebrado',
  unauthorized: 'não autorizado (401)',
  down: 'fora do ar',
} as const;

export type ModeName = keyof typeof modes;

/** An answer of a test's own. What it leaves out stays as the route gives it. */
export interface OwnAnswer {
  status?: number;
  body?: unknown;
  headers?: Record<string, string>;
  /** Milliseconds before the answer. */
  delay?: number;
}

export type Mode = ModeName | OwnAnswer;

interface Plan extends OwnAnswer {
  cut?: boolean;
  /** The body goes out as it stands, not as JSON. */
  text?: string;
}

const plans: Record<ModeName, Plan> = {
  normal: {},
  slow: { delay: 4000 },
  errorPage: {
    status: 500,
    text: '<!doctype html><html lang="pt-BR"><title>500</title><h1>Erro interno do servidor</h1></html>',
    headers: { 'Content-Type': 'text/html; charset=utf-8' },
  },
  brokenJson: { text: '{"data": [{"id": 1, "nome": "Reg', headers: { 'Content-Type': 'application/json' } },
  unauthorized: { status: 401, body: { message: 'Sua sessão terminou. Entre novamente.' } },
  down: { cut: true },
};

export const isModeName = (value: unknown): value is ModeName =>
  typeof value === 'string' && Object.hasOwn(modes, value);

export const planOf = (mode: Mode): Plan => (typeof mode === 'string' ? plans[mode] : mode);
