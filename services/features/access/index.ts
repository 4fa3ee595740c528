import type { Operator } from '../../data/operator.ts';
import type { Account } from '../../server/accounts.ts';
import type { Feature, Shared } from '../../server/feature.ts';
import { hub, Refusal } from '../../server/route.ts';
import { section } from '../../server/sections.ts';
import { readAccessForm } from '../forms/access.ts';
import { configuration } from './configuration.ts';

const rota = { urlBase: 'text', 'path?': 'text', 'metodo?': 'text', 'contentType?': 'text' } as const;

/** Login, first access and logout, and the renewal of the member's data while the session lasts. */
export function accessFeature({ sessions, accounts }: Shared): Feature {
  function enter({ configuracaoAcesso }: Operator, { member, situacao }: Account) {
    const recovery = configuracaoAcesso.recuperarSenha?.parametros?.textos?.esqueciSenhaTituloNavegacao;
    if (situacao === 'bloqueada')
      throw new Refusal(
        403,
        `Seu acesso está bloqueado por excesso de tentativas. Toque em "${recovery}" para liberar.`,
      );
    if (situacao === 'inativa')
      throw new Refusal(403, 'Seu plano está inativo. Fale com a nossa central de atendimento para reativar.');
    return sessions.open(member);
  }

  const control = section({
    name: 'sessions',
    title: 'Sessões',
    buttons: { end: { label: 'Encerrar todas', press: () => sessions.closeAll() } },
  });

  return {
    configuration,
    control: [control],
    routes: [
      hub({
        urlBase: 'acesso',
        path: '/login',
        body: 'record',
        handle: ({ operator, payload }) => {
          const { senha, login, cpf } = readAccessForm(operator, 'login', 'formLogin', payload);
          const account = accounts.find(operator, login ?? cpf);
          if (account && !account.senha)
            throw new Refusal(403, 'Você ainda não criou sua senha. Toque em "Primeiro acesso".');
          if (account?.senha !== senha) throw new Refusal(401, 'Seus dados de acesso não conferem. Tente de novo.');
          return { data: enter(operator, account) };
        },
      }),
      hub({
        urlBase: 'acesso',
        path: '/primeiroAcesso',
        sends: true,
        body: 'record',
        handle: ({ operator, payload }) => {
          const { cpf, nascimento, senha } = readAccessForm(operator, 'primeiroAcesso', 'formPrimeiroAcesso', payload);
          const account = accounts.find(operator, cpf);
          if (account?.member.payload.usuarioLogado.dadosPessoais?.dataNascimento !== nascimento)
            throw new Refusal(404, 'Não encontramos um plano com estes dados. Confira o CPF e a data de nascimento.');
          if (account.senha) throw new Refusal(409, 'Você já tem senha. Volte e entre com ela.');
          account.senha = senha;
          return { data: enter(operator, account) };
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
        body: { rota, payload: { chaveUnica: 'text' } },
        handle: ({ operator, member, headers, payload }) => {
          const own = operator.configuracaoAcesso.login?.rotas?.relogin;
          if (payload.rota.urlBase !== own?.urlBase || payload.rota.path !== own?.path)
            throw new Refusal(400, 'A rota do relogin não é a da configuração.');
          if (payload.payload.chaveUnica !== member.payload.usuarioLogado.chaveUnica)
            throw new Refusal(400, 'A chave única não é a de quem está logado.');
          const session = sessions.find(headers.authorization, operator);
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
          session.renewed = false;
          // The application must keep its old token, so this one is invalid.
          return { data: { token: 'nao-e-para-usar', ...member.payload } };
        },
      }),
    ],
  };
}
