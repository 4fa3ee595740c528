import { literal, page } from '../requests/pages/html.ts';
import type { Line } from '../requests/pages/talks.ts';

// Commands are links: the browser's frame hears no other navigation.
const body = `<header><h1>Atendimento</h1><a href="fecharapp://">Encerrar</a></header>
<main aria-live="polite"></main>
<footer>
  <a id="attach">Enviar arquivo</a>
  <button onclick="receipt()">Baixar comprovante</button>
  <a href="abrirteclado://">Abrir teclado</a>
  <a href="https://armazenamento.example/chat/anexo.pdf">Anexo guardado</a>
</footer>`;

const script = `
attach.href = 'capturararquivo://' + btoa(JSON.stringify({ ...capture, upload_url: address('/paginas/chat/avisos') }));
const receipt = () => post({
  command: 'downloadArquivo',
  data: { name: 'Comprovante de atendimento', ext: 'pdf', url: address('/paginas/comprovante') },
});
const follow = () => ask('/paginas/chat/falas', { callId: capture.call_id }).then((now) => {
  if (now.length > lines.length) draw(lines = now);
  setTimeout(follow, 1500);
}, () => {});
draw(lines);
follow();`;

export const chatPage = (bundle: string, capture: object, lines: Line[]) =>
  page(body, { bundle, script: `const capture = ${literal(capture)}; let lines = ${literal(lines)};${script}` });
