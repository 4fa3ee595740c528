/*
 * Lets the application open an operator's own page with a key. A member first creates a request,
 * then trades its id and protocol for a key, and finally opens the page with that key in the
 * address; a visitor starts at the second step, without a request. The passes map links the steps:
 * issue() stores the title and greeting under the key, and the page route reads them back to draw
 * the page.
 */
import { randomBytes } from 'node:crypto';
import type { Operator } from '../../../data/operator.ts';
import { makePdf } from '../../../helpers/pdf.ts';
import type { Shared } from '../../../server/feature.ts';
import { forMembers, hub, Refusal, Reply, type Route, route } from '../../../server/route.ts';
import { escapeHtml, literal, page, pageRoute } from './html.ts';

interface Pass {
  bundle: string;
  title: string;
  greeting: string;
}

/** The name of a page that the operator offers under this id and type of request. */
function titleOf(operator: Operator, id: unknown, idTipoOcorrencia: unknown): string {
  // Entries can hold further entries one level down, so both levels are flattened into one list
  // before the label is looked up.
  const entries = operator.dashBoard.flatMap((item) => [item, ...(item.funcionalidades ?? [])]);
  const parametros = operator.funcionalidades[String(id)]?.parametros;
  // The comparison is strict, so the number 7 and the text "7" would count as different types of
  // request.
  if (!parametros?.AberturaWebviewMobile || parametros.idTipoOcorrencia !== idTipoOcorrencia)
    throw new Refusal(400, 'Esta funcionalidade não é uma página com este tipo de ocorrência.');
  return entries.find((entry) => entry.id === String(id))?.label ?? 'Página da operadora';
}

const receipt = () => makePdf('Comprovante de atendimento', ['Documento de exemplo, sem valor legal.']);

async function drawPage({ bundle, title, greeting }: Pass) {
  const body = `<header><h1>${escapeHtml(title)}</h1><button onclick="send({ command: 'sairWebView' })">Sair</button></header>
<main>
  <p class="line">${escapeHtml(greeting)}</p>
  <p>Seus documentos estão prontos. Guarde-os no aparelho ou envie a quem cuida de você.</p>
  <button onclick="save({ url: address('/paginas/comprovante'), fileName: 'Regulamento.pdf' })">Baixar regulamento</button>
  <button onclick="save({ base64, fileName: 'Certificado.pdf' })">Compartilhar certificado</button>
  <a href="/paginas/comprovante">Abrir comprovante</a>
  <button onclick="save({ base64, command: 'sairWebView' })">Salvar e sair</button>
</main>`;
  // The PDF is embedded as Base64, so the buttons that save it from the script need no further
  // download. The await is why drawPage returns a promise.
  const script = `const base64 = ${literal(Buffer.from(await receipt()).toString('base64'))};
const send = (message) => window.zornaSDK?.postMessage(JSON.stringify(message));
const save = (file) => send({ type: 'download-file', mimeType: 'application/pdf', ...file });`;
  return page(body, { bundle, script });
}

/**
 * Both key routes spread these fields into their body, and issue() takes its argument's keys from
 * here, so a field added here reaches all three.
 */
const keyRequest = { idFuncionalidade: 'id', idTipoOcorrencia: 'id', origem: 'text' } as const;

/** The operators' own pages, and the keys that the application needs to open them. */
export function operatorPageRoutes({ requests }: Shared): Route[] {
  // Passes live in memory as long as these routes do. Opening a page leaves its pass in place, so
  // a reload with the same key works.
  const passes = new Map<string, Pass>();

  function issue(operator: Operator, asked: Record<keyof typeof keyRequest, unknown>, greeting: string) {
    if (asked.origem !== 'mobile') throw new Refusal(400, 'A origem deve ser "mobile".');
    const title = titleOf(operator, asked.idFuncionalidade, asked.idTipoOcorrencia);
    // Base64 ends in "=", which shows whether the application has encoded the key in the address.
    const key = randomBytes(16).toString('base64');
    passes.set(key, { bundle: operator.aplicacao.bundle, title, greeting });
    return { data: key };
  }

  return [
    hub({
      ...forMembers,
      path: '/ocorrencias/nova',
      headers: { id_funcionalidade: [] },
      body: {
        modo: 'number',
        estado: 'number',
        id_tipo_ocorrencia: 'id',
        id_cliente: 'id',
        identificador_solicitante: 'text',
        'solicitante?': 'text',
      },
      handle: ({ operator, member, headers: { id_funcionalidade }, payload }) => {
        const isOwn = payload.identificador_solicitante === member.payload.usuarioLogado.chaveUnica;
        if (!isOwn || payload.id_cliente !== operator.aplicacao.idOperadora)
          throw new Refusal(400, 'O solicitante ou a operadora não são os da sessão.');
        // titleOf() runs while the argument is being built, so a refused type of request throws
        // before add() and nothing is stored.
        const { id_ocorrencia, protocolo } = requests.add(member, {
          id_funcionalidade,
          tipo_ocorrencia_label: titleOf(operator, id_funcionalidade, payload.id_tipo_ocorrencia),
          assunto: 'Acesso à página',
          tipo_ocorrencia_modo_visualizacao: 1,
        }).record;
        return { data: { id_ocorrencia, protocolo } };
      },
    }),
    hub({
      urlBase: 'chavePasse',
      path: '/criar',
      member: true,
      body: { ...keyRequest, dadosOcorrencia: { id_ocorrencia: 'id', protocolo: 'text' } },
      handle: ({ operator, member, payload }) => {
        const { id_ocorrencia, protocolo } = payload.dadosOcorrencia;
        const request = requests.find(id_ocorrencia);
        // The id finds the request, and then both the member and the protocol must match. An
        // unknown id fails the first comparison, because undefined is not the member.
        if (request?.member !== member || request.record.protocolo !== protocolo)
          throw new Refusal(400, 'A ocorrência não é deste beneficiário.');
        return issue(operator, payload, `Olá, ${member.payload.usuarioLogado.nome}! Seu protocolo é ${protocolo}.`);
      },
    }),
    hub({
      urlBase: 'chavePasseVisitante',
      path: '/criar',
      body: { ...keyRequest, visitante: 'flag' },
      handle: ({ operator, payload }) => issue(operator, payload, 'Olá, visitante!'),
    }),
    pageRoute('funcionalidadeCustomizadaRedirect', '/paginas/operadora', (query) => {
      // The query arrives undecoded, and the key is everything after "chavePasse=", including its
      // own closing "==". A key sent with "%3D" is therefore another text and finds no pass. When
      // the pattern doesn't match, key is undefined, the lookup finds nothing and the refusal
      // below follows.
      const [, bundle, key] = /^instanciaApp=([^&]+)&chavePasse=(.+)$/.exec(query) ?? [];
      const pass = passes.get(key);
      // The bundle must be the one the key was issued for, so a key from one operator's
      // application doesn't open under another's.
      if (!pass || pass.bundle !== bundle) throw new Refusal(401, 'Esta chave de acesso não vale.');
      return drawPage(pass);
    }),
    route({
      name: 'comprovantePagina',
      path: '/paginas/comprovante',
      handle: async () =>
        new Reply(Buffer.from(await receipt()), {
          headers: {
            'Content-Type': 'application/pdf',
            'Content-Disposition': 'attachment; filename="Comprovante.pdf"',
          },
        }),
    }),
  ];
}
