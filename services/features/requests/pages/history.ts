/*
 * Serves what happened to a request: its annotations, its chat with an attendant or its talk with
 * the chatbot. Requests come from the shared store and pass through own(), which admits only the
 * member they belong to; annotation sources of other features are asked first and get the member
 * themselves. The chatbot talk takes two calls: a static page is served, then its script reads the
 * parameters after "#" and posts them back to get the lines and the brand colour.
 */
import type { Member } from '../../../data/members.ts';
import type { Shared } from '../../../server/feature.ts';
import { hub, Refusal, type Route, route } from '../../../server/route.ts';
import { buckets } from '../../documents/buckets.ts';
import { sampleDocuments } from '../../documents/samples.ts';
import type { StoredRequest } from '../store.ts';
import { findOperator, page, pageRoute, toPage } from './html.ts';
import type { Line, Talks } from './talks.ts';

function own(request: StoredRequest | undefined, member: Member | undefined) {
  // The test on member comes first because a visitor's request has no member and a missing request
  // gives undefined as well. Without it, undefined would equal undefined and the request would
  // pass. A missing request and another member's request get the same 404.
  if (!member || request?.member !== member) throw new Refusal(404, 'Não encontramos esta solicitação.');
  return request;
}

function sampleChat({ record }: StoredRequest, member: Member) {
  const caller = { origin: 'caller', from: member.payload.usuarioLogado.nome };
  const agent = { origin: 'agent', from: 'iolanda prates' };
  const system = { origin: 'system', from: 'sistema' };
  const { name, mimeType, awsFileKey } = sampleDocuments(buckets[member.operator])[0];
  const says = (message: string) => ({ type: 'text', data: { message } });
  // Order matters here, because the index gives each message its id and its time. Messages lie 70
  // seconds apart, so the seventh (index 6) comes 420,000 ms after the first, which is dated
  // data_registro, or now when that is null.
  return [
    { ...system, ...says(`Atendimento iniciado. Seu protocolo é ${record.protocolo}.`) },
    { ...agent, ...says('Olá! Sou a Iolanda. Como posso ajudar?') },
    { ...caller, ...says('Minha médica pediu uma ressonância do joelho. Preciso de autorização?') },
    { ...agent, ...says('Precisa, sim, e eu já abro o pedido. Pode me enviar o laudo?') },
    { ...caller, type: 'file', data: { name, mimeType, fileKey: awsFileKey, size: '28 KB' } },
    { ...agent, ...says('Recebido. A resposta chega pelo aplicativo em até dois dias úteis.') },
    { ...system, ...says('Atendimento encerrado.') },
  ].map((message, index) => ({
    msg_id: `${record.protocolo}-${index}`,
    timestamp: Number(record.data_registro ?? Date.now()) + index * 70_000,
    ...message,
  }));
}

const sampleTalk: Line[] = [
  { text: 'Olá! Sou a assistente virtual. Sobre o que vamos falar?' },
  { text: 'Quero saber se já cumpri as carências.', own: true },
  { text: 'Já cumpriu todas. Deixei abaixo o comprovante deste atendimento.' },
  { text: 'Era só isso, obrigada!', own: true },
];

/** A browser doesn't send what follows "#", so the page's script does. */
const script = `
const query = document.baseURI.split('#/history?')[1] ?? '';
ask('/paginas/chatbot/historico', Object.fromEntries(query.split('&').map((pair) => pair.split('=')))).then(
  ({ lines, brand }) => { document.body.style.setProperty('--brand', brand); draw(lines); receipt.style.display = ''; },
  () => draw([{ text: 'Não foi possível abrir esta conversa.' }]),
);`;

/**
 * The footer stays hidden until the script has drawn the lines, so a conversation that fails to
 * load offers no receipt.
 */
const body = `<main></main>
<footer id="receipt" style="display: none"><button style="grid-column: span 2" onclick="download()">Baixar comprovante</button></footer>`;

/** What happened to a request: its annotations, and its conversation with an attendant or with the chatbot. */
export const historyRoutes = ({ requests, sessions, signatures }: Shared, talks: Talks): Route[] => [
  {
    ...hub({
      urlBase: 'public',
      path: '/ocorrencia/:operadora/:id/anotacoes/?',
      method: 'GET',
      member: true,
      handle: ({ params, operator, member, url }) => {
        if (params.operadora !== String(operator.aplicacao.idOperadora))
          throw new Refusal(400, 'O endereço é de outra operadora.');
        // The sources are all called, and the first truthy answer in their order wins. An empty
        // array is truthy, so a source that knows the request but has no notes for it still keeps
        // the store from being asked.
        const elsewhere = requests.annotationSources.map((find) => find(member, params.id, url)).find(Boolean);
        const anotacoes = elsewhere ?? own(requests.find(params.id), member).anotacoes;
        return { status: true, data: signatures.signAddresses(anotacoes) };
      },
    }),
    name: 'anotacoes',
  },
  hub({
    urlBase: 'historicoConversaChat',
    method: 'GET',
    member: true,
    headers: { protocolo: [] },
    handle: ({ headers, member }) => {
      const request = own(requests.findByProtocol(headers.protocolo), member);
      // Other kinds of request get an empty list, not a refusal.
      const isChat = request.record.tipo_ocorrencia_modo_visualizacao === 3;
      return { data: { messages: isChat ? sampleChat(request, member) : [] } };
    },
  }),
  { ...pageRoute('chatbotHistoricoPagina', '/paginas/chatbot/', () => page(body, { script })), listed: false },
  route({
    name: 'chatbotHistorico',
    method: 'POST',
    path: '/paginas/chatbot/historico',
    body: { token: 'text', bundle: 'text', instanciaAplicacao: 'text', protocolo: 'text' },
    handle: ({ payload: { token, bundle, protocolo } }) => {
      const operator = findOperator(bundle);
      own(requests.findByProtocol(protocolo), sessions.find(token, operator)?.member);
      const brand = operator?.schemes[''].aplicacao.corPrimariaAplicacao;
      // A request stored without passing through Talks, as the samples are, has no talk with its
      // protocol and shows sampleTalk.
      return toPage({ brand, lines: talks.findByProtocol(protocolo)?.lines ?? sampleTalk });
    },
  }),
];
