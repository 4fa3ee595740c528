import type { Accounts } from '../../server/accounts.ts';
import type { Feature, Shared } from '../../server/feature.ts';
import { hub, Refusal } from '../../server/route.ts';
import { documentShelf } from '../billing/documents.ts';
import { chatRoutes } from './chat.ts';
import { configuration } from './configuration.ts';
import { contactsRoute } from './contacts.ts';
import { planRoute } from './plan.ts';

const passwordRoute = (accounts: Accounts) =>
  hub({
    urlBase: 'acesso',
    path: '/senha/trocar',
    sends: true,
    member: true,
    body: { senhaAtual: 'text', novaSenha: 'text', confirmarSenha: 'text' },
    handle: ({ operator, member, payload: { senhaAtual, novaSenha, confirmarSenha } }) => {
      const account = accounts.find(operator, member.cpf);
      if (account?.senha !== senhaAtual) throw new Refusal(422, 'A senha atual não confere.');
      if (novaSenha !== confirmarSenha) throw new Refusal(422, 'As duas senhas precisam ser iguais.');
      if (novaSenha === senhaAtual) throw new Refusal(422, 'A nova senha deve ser diferente da atual.');
      account.senha = novaSenha;
      return {};
    },
  });

export function profileFeature({ accounts, sessions }: Shared): Feature {
  const documents = documentShelf('plano');
  return {
    configuration,
    routes: [passwordRoute(accounts), planRoute(documents), documents.route, contactsRoute, ...chatRoutes(sessions)],
  };
}
