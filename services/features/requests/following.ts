import type { Member } from '../../data/members.ts';
import { hub, Refusal, type Route } from '../../server/route.ts';
import { type Requests, statuses } from './store.ts';

function readTime(headers: Record<string, string | undefined>, name: string): number | undefined {
  const text = headers[name];
  if (text === undefined) return undefined;
  if (!/^\d+$/.test(text))
    throw new Refusal(400, `O cabeçalho "${name}" deve trazer milissegundos, só com algarismos.`);
  return Number(text);
}

const DAY = 24 * 60 * 60 * 1000;

/** A period names the midnights at which its first and its last day begin. */
function readPeriod(headers: Record<string, string | undefined>) {
  const from = readTime(headers, 'data_inicial');
  const lastDay = readTime(headers, 'data_final');
  if (from === undefined && lastDay === undefined) return {};
  if (from === undefined || lastDay === undefined || from > lastDay)
    throw new Refusal(400, 'Um período leva "data_inicial" e "data_final", nesta ordem.');
  return { from, to: lastDay + DAY - 1 };
}

/** What a member does with requests that exist: list, read and cancel them. */
export function followingRoutes(requests: Requests): Route[] {
  function findOwn(member: Member, id: unknown) {
    const request = requests.find(id);
    if (request?.member !== member) throw new Refusal(404, 'Não encontramos esta solicitação.');
    return request;
  }

  const list = hub({
    urlBase: 'solicitacao',
    method: 'GET',
    headers: { id_funcionalidade: [] },
    handle: ({ member, headers }) => {
      // A visitor gets an empty list, because the screen with the list is also the way to the wizard.
      if (!headers.authorization) return { data: { contratos: [] } };
      if (!member) throw new Refusal(401, 'Sua sessão terminou. Entre novamente.');
      return { data: requests.list(member, { idFuncionalidade: headers.id_funcionalidade, ...readPeriod(headers) }) };
    },
  });

  return [
    // Named apart, because sending a request has the plain name, and also the method in the route table.
    { ...list, name: 'solicitacaoLista' },
    hub({
      urlBase: 'solicitacao',
      path: '/lista',
      member: true,
      body: {},
      handle: ({ member }) => ({ data: requests.list(member) }),
    }),
    hub({
      urlBase: 'detalheSolicitacao',
      method: 'GET',
      member: true,
      headers: { id_ocorrencia: [], id_funcionalidade: [] },
      handle: ({ member, headers }) => ({ data: findOwn(member, headers.id_ocorrencia).record }),
    }),
    hub({
      urlBase: 'ocorrencia',
      path: '/:id/status/:status',
      sends: true,
      method: 'PUT',
      member: true,
      body: {},
      handle: ({ member, params }) => {
        const request = findOwn(member, params.id);
        const { record } = request;
        if (!record.permite_cancelamento) throw new Refusal(409, 'Esta solicitação não pode mais ser cancelada.');
        if (params.status !== String(record.id_status_cancelamento))
          throw new Refusal(400, 'Este não é o status de cancelamento da solicitação.');
        Object.assign(record, statuses.cancelada, { permite_cancelamento: false });
        const atendente = member.payload.usuarioLogado.nome;
        requests.annotate(request, { tipo: 1, atendente, mensagem: 'Cancelada pelo aplicativo.' });
        return { status: true };
      },
    }),
  ];
}
