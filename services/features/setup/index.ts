/*
 * Tells an installation which operator it belongs to and hands out that operator's settings,
 * colour schemes, features and templates. The bundleConfig route turns the installed application's
 * bundle into the operator's, and the other routes expect that second bundle in the query, where
 * known checks it against the operator of the call. The setup answer also carries the addresses of
 * the business calls, worked out on each request from the routes given to setupRoutes.
 */
import type { RotasAplicacao } from '../../../src/core/types.ts';
import type { Operator, Scheme } from '../../data/operator.ts';
import { operators } from '../../data/operators.ts';
import { type Call, Refusal, type Route, route } from '../../server/route.ts';

const base = '/privado/vexo/serverless/v1';
const instance = { instancia_aplicacao: ['1', '2'] };

/** The services that tell an installation which operator it belongs to and how that operator's application looks. */
export const setupRoutes = (routes: Route[]): Route[] => [
  route({
    name: 'bundleConfig',
    path: `${base}/bundleConfig`,
    headers: { bundle: [], ...instance },
    query: { bundleAplicacao: 'text', appVersao: 'text', plataforma: 'text', 'configVersao?': 'text' },
    handle: ({ query, headers }) => {
      if (headers.bundle !== query.bundleAplicacao)
        throw new Refusal(400, 'O cabeçalho "bundle" difere de "bundleAplicacao".');
      // The search goes by ownBundle but the answer is aplicacao.bundle, the value that known
      // compares in the later calls.
      const operator = operators.find(({ ownBundle }) => ownBundle === query.bundleAplicacao);
      if (!operator) throw new Refusal(404, 'Este aplicativo não pertence a nenhuma operadora.');
      return { bundleConfiguracao: operator.aplicacao.bundle };
    },
  }),
  route({
    name: 'setup',
    path: `${base}/setup`,
    headers: { bundle: [], ...instance, canal_atendimento: ['appMobile'] },
    query: { bundle: 'text', appVersao: 'text', plataforma: 'text', 'configVersao?': 'text' },
    handle: (call) => {
      const { aplicacao, tabBar, dashBoard, home, configuracaoAcesso, mensageria } = known(call);
      // The route table is set after the spread, so it replaces any rotas that the operator's data
      // may have.
      return {
        aplicacao: { ...aplicacao, rotas: routeTable(routes, call.url) },
        tabBar,
        dashBoard,
        home,
        configuracaoAcesso,
        mensageria,
      };
    },
  }),
  route({
    name: 'esquemaCor',
    path: `${base}/setup/esquemaCor`,
    headers: { bundle: [], ...instance },
    query: { bundle: 'text', 'versao?': 'text', 'esquemaCor?': 'text' },
    handle: (call) => {
      // The annotation adds undefined, because a name without a scheme yields nothing and needs
      // the 404 below.
      const scheme: Scheme | undefined = known(call).schemes[call.query.esquemaCor ?? ''];
      if (!scheme) throw new Refusal(404, 'Este esquema de cor não existe.');
      return scheme;
    },
  }),
  route({
    name: 'funcionalidade',
    path: `${base}/setup/funcionalidade`,
    headers: instance,
    query: { bundle: 'text', 'versao?': 'text', funcionalidade: 'text' },
    handle: (call) => {
      const id = call.query.funcionalidade;
      const operator = known(call);
      // A feature has to appear in one of the menus, at the top or one level down. Settings under
      // funcionalidades alone don't make it exist.
      const entry = [...operator.dashBoard, ...operator.tabBar]
        .flatMap((item) => [item, ...(item.funcionalidades ?? [])])
        .find((item) => item.id === id);
      if (!entry) throw new Refusal(404, 'Esta funcionalidade não existe nesta operadora.');
      // A feature without settings, or with just one of the two, still answers with both objects:
      // Zelumar's '50' has parametros and gets empty rotas.
      const { rotas = {}, parametros = {} } = operator.funcionalidades[id] ?? {};
      return { idFuncionalidade: id, nome: entry.nome, rotas, parametros };
    },
  }),
  route({
    name: 'template',
    path: `${base}/setup/template`,
    headers: instance,
    query: { idTemplate: 'text', bundle: 'text' },
    handle: (call) => {
      const found = known(call).templates.find(({ idTemplateSolicitacao: id }) => id === call.query.idTemplate);
      if (!found) throw new Refusal(404, 'Este modelo de solicitação não existe.');
      return found;
    },
  }),
];

/**
 * A call without an operator and one with another operator's bundle end in the same 404. Past this
 * point, handlers can rely on having an operator.
 */
function known({ operator, query }: Pick<Call, 'operator'> & { query: { bundle?: string } }): Operator {
  if (!operator || operator.aplicacao.bundle !== query.bundle)
    throw new Refusal(404, 'Não há operadora com este bundle.');
  return operator;
}

/**
 * The route table has one method for each endpoint: POST if any of its routes uses that. Calls with another method
 * state it themselves.
 */
function methodOf(routes: Route[], endpoint: string) {
  const methods = routes.filter(({ urlBase }) => urlBase === endpoint).map(({ method }) => method);
  // Without a POST the first in alphabetical order wins, so GET and PUT give GET whatever the
  // order of the routes.
  return methods.includes('POST') ? 'POST' : methods.sort()[0];
}

/** Each business call's address on this server. */
function routeTable(routes: Route[], url: string): RotasAplicacao {
  // Routes that share a urlBase produce the same key several times, and the last one stays. They
  // agree, because methodOf looks at all routes of the endpoint.
  return Object.fromEntries(
    routes.flatMap(({ urlBase, method, listed, name, path }) => {
      // A listed route appears under its name with its own path. Others appear under their urlBase
      // below /hub/, as in /hub/pesquisaEnvio, and a route with neither is left out.
      if (listed) return [[name, { rota: url + path, metodo: method }]];
      return urlBase ? [[urlBase, { rota: `${url}/hub/${urlBase}`, metodo: methodOf(routes, urlBase) }]] : [];
    }),
  );
}
