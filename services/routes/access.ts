/*
 * Opens and closes members' sessions and hands out their data again on request. Login compares the
 * answers to the operator's form with an account and opens a session. A renewal takes two calls in
 * a fixed order: `/solicitaRelogin` marks the session, and `/dadosRelogin` removes the mark as it
 * returns the member's data.
 */
import { Accounts } from '../accounts.ts';
import { readAnswers } from '../forms/access.ts';
import { type Feature, hub, Refusal } from '../route.ts';
import type { Shared } from './index.ts';

const route = { urlBase: 'text', 'path?': 'text', 'metodo?': 'text', 'contentType?': 'text' } as const;

/** Login, logout and the renewal of the member's data while the session lasts. */
export function accessFeature({ sessions }: Shared): Feature {
  const accounts = new Accounts();

  return {
    routes: [
      hub({
        urlBase: 'acesso',
        path: '/login',
        body: 'record',
        handle: ({ operator, payload }) => {
          const { senha, login, cpf } = readAnswers(operator, 'login', 'formLogin', payload);
          // The form decides which of the two fields exists; `login` wins if both were answered.
          const account = accounts.find(operator, login ?? cpf);
          // Without an account the left side is undefined, so an unknown login gets the same 401
          // as a wrong password.
          if (account?.senha !== senha)
            throw new Refusal(401, 'Os dados de acesso não conferem. Confira e tente de novo.');
          return { data: sessions.open(account.member) };
        },
      }),
      hub({
        urlBase: 'acesso',
        path: '/logout',
        member: true,
        body: {},
        handle: ({ headers }) => {
          sessions.close(headers.authorization);
          return { data: {} };
        },
      }),
      hub({
        urlBase: 'acesso',
        path: '/solicitaRelogin',
        member: true,
        body: { rota: route, payload: { chaveUnica: 'text' } },
        handle: ({ operator, member, headers, payload: { rota, payload } }) => {
          const own = operator.configuracaoAcesso.login?.rotas?.relogin;
          // An operator that has no such route configured is refused too, since `own` is then
          // undefined and matches no `urlBase`.
          if (rota.urlBase !== own?.urlBase || rota.path !== own?.path)
            throw new Refusal(400, 'A rota do relogin não é a da configuração.');
          if (payload.chaveUnica !== member.payload.usuarioLogado.chaveUnica)
            throw new Refusal(400, 'A chave única não é a do usuário da sessão.');
          const session = sessions.find(headers.authorization, operator);
          // The mark stays on the session until the data is fetched; asking twice before that
          // still allows one fetch.
          if (session) session.renewed = true;
          return { data: {} };
        },
      }),
      hub({
        urlBase: 'acesso',
        path: '/dadosRelogin',
        member: true,
        body: {},
        handle: ({ operator, member, headers }) => {
          const session = sessions.find(headers.authorization, operator);
          if (!session?.renewed) throw new Refusal(404, 'Não há dados novos de relogin.');
          // Cleared before answering, so a second call without a new `/solicitaRelogin` gets the
          // 404.
          session.renewed = false;
          // The application keeps the token that it has: this one opens nothing.
          return { data: { token: 'fica-o-token-da-sessao', ...member.payload } };
        },
      }),
    ],
  };
}
