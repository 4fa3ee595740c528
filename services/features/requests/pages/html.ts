/*
 * Builds the HTML pages that the application opens, and the plumbing they share. page() joins a
 * body, the styles, the common script and the page's own script into one reply, coloured through
 * the --brand variable. pageRoute() turns a drawing function into a GET route whose refusals are
 * pages too, while toPage() wraps the answers to the calls that a page's script makes.
 */
import { operators } from '../../../data/operators.ts';
import { Refusal, Reply, type Route, rawRoute } from '../../../server/route.ts';

export const findOperator = (bundle: unknown) => operators.find(({ aplicacao }) => aplicacao.bundle === bundle);

/**
 * Each sign becomes a numeric reference, so "<" turns into "&#60;". One pass handles all five
 * signs, which keeps the "&" of a fresh reference from being escaped again.
 */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A value inside a page's script. */
export const literal = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');

const styles = `
* { box-sizing: border-box }
body { margin: 0; height: 100vh; display: flex; flex-direction: column; font: 15px/1.45 system-ui, sans-serif; color: #333 }
header { display: flex; align-items: center; gap: 12px; min-height: 56px; padding: 6px 16px; background: var(--brand); color: #fff }
header button { border-color: #fff8; background: none; color: #fff }
h1 { flex: 1; margin: 0; font-size: 17px }
main { flex: 1; display: flex; flex-direction: column; gap: 10px; padding: 16px; overflow: auto }
p { margin: 0 }
small { color: #666 }
button, a { display: grid; place-content: center; min-height: 44px; padding: 0 10px; border: 1px solid var(--brand);
  border-radius: 22px; background: #fff; color: var(--brand); font: 600 13px system-ui, sans-serif; text-decoration: none }
form { grid-column: span 2; display: flex; gap: 8px }
input { flex: 1; min-width: 0; padding: 0 14px; border: 1px solid #888; border-radius: 22px; font: inherit }
footer { display: grid; grid-template-columns: 1fr 1fr; gap: 8px; padding: 12px 16px; border-top: 1px solid #eee }
.line { max-width: 82%; width: fit-content; padding: 10px 14px; border-radius: 14px; background: #f2f2f2; overflow-wrap: anywhere }
.own { align-self: end; background: var(--brand); color: #fff }`;

/** What every page's script may use. */
const common = `
const post = (message) => ReactNativeWebView.postMessage(JSON.stringify(message));
const address = (path) => new URL(path, document.baseURI).href;
const ask = (path, body) => fetch(address(path), { method: 'POST', body: JSON.stringify(body) }).then((answer) => {
  if (!answer.ok) throw new Error('refused');
  return answer.json();
});
const draw = (lines) => document.querySelector('main').replaceChildren(...lines.map(({ text, own }) =>
  Object.assign(document.createElement('p'), { className: own ? 'line own' : 'line', textContent: text })));
const download = () => post({
  command: 'vexo-downloadarquivo',
  data: { fileName: 'Comprovante de atendimento', ext: 'pdf', url: address('/paginas/comprovante') },
});`;

/**
 * The body goes in as it is, so callers must escape any text they put there. The given script
 * shares one script element with the common one: it can call ask, draw or post, but declaring one
 * of those names again with const would stop the whole script from running.
 */
export function page(
  body: string,
  { bundle, script = '', status = 200 }: { bundle?: unknown; script?: string; status?: number },
) {
  // Without a known bundle the page starts grey; the chatbot history page does so, and its script
  // sets the colour later.
  const brand = findOperator(bundle)?.schemes[''].aplicacao.corPrimariaAplicacao ?? '#444444';
  const html = `<!doctype html><html lang="pt-BR"><head><meta charset="utf-8"><title>Atendimento</title>
<meta name="viewport" content="width=device-width, initial-scale=1"><style>:root { --brand: ${brand} }${styles}</style>
</head><body>${body}<script>${common}${script}</script></body></html>`;
  return new Reply(Buffer.from(html), { status, headers: { 'Content-Type': 'text/html; charset=utf-8' } });
}

/** A page whose address is in the route table. It gets its query undecoded, and a refusal is shown as a page too. */
export const pageRoute = (name: string, path: string, draw: (query: string) => Reply | Promise<Reply>): Route => ({
  ...rawRoute({
    name,
    method: 'GET',
    path,
    handle: async ({ raw }) => {
      try {
        // The await keeps a rejection inside this try; returning the bare promise would let a
        // refusal from an async draw escape the catch. An address without "?" passes an empty
        // query.
        return await draw(raw.target.split('?')[1] ?? '');
      } catch (error) {
        // Only refusals carry a message and a status meant for the reader, so other errors go on
        // to the caller.
        if (!(error instanceof Refusal)) throw error;
        return page(`<main><p role="alert">${escapeHtml(error.message)}</p></main>`, { status: error.status });
      }
    },
  }),
  listed: true,
});

/** Any origin may read the answer, because a page in the browser's frame has none. */
export const toPage = (body: unknown) => new Reply(body, { headers: { 'Access-Control-Allow-Origin': '*' } });
