import { literal, page } from '../requests/pages/html.ts';
import type { Line } from '../requests/pages/talks.ts';

// Commands are links: the browser's frame hears no other navigation.
const body = `<header><h1>Atendimento</h1><a href="fecharapp://">Encerrar</a></header>
<main aria-live="polite"></main>
<footer>
  <a id="attach">Enviar arquivo</a>
  <a href="https://armazenamento.example/chat/comprovante.pdf" onclick="receipt()">Baixar comprovante</a>
  <form onsubmit="say(event)">
    <a id="keyboard" href="abrirteclado://" style="display: none"></a>
    <input name="texto" aria-label="Mensagem" placeholder="Escreva uma mensagem" autocomplete="off" required
      pattern=".*\\S.*" onfocus="keyboard.click()">
    <button>Enviar</button>
  </form>
</footer>`;

const script = `
attach.href = 'capturararquivo://' + btoa(JSON.stringify({ ...capture, upload_url: address('/paginas/chat/avisos') }));
const receipt = () => post({
  command: 'downloadArquivo',
  data: { name: 'Comprovante de atendimento', ext: 'pdf', url: address('/paginas/comprovante') },
});
const say = (event) => {
  event.preventDefault();
  const { texto } = event.target;
  const { value } = texto;
  texto.value = '';
  ask('/paginas/chat/falas', { callId: capture.call_id, texto: value }).then((now) => {
    draw(lines = now);
    document.querySelector('main').lastChild.scrollIntoView();
  }, () => { texto.value = value; });
};
const follow = () => ask('/paginas/chat/falas', { callId: capture.call_id }).then((now) => {
  if (now.length > lines.length) draw(lines = now);
  setTimeout(follow, 1500);
}, () => {});
draw(lines);
follow();`;

export const chatPage = (bundle: string, capture: object, lines: Line[]) =>
  page(body, { bundle, script: `const capture = ${literal(capture)}; let lines = ${literal(lines)};${script}` });
