import type { Accounts } from '../../server/accounts.ts';
import { hub, Refusal } from '../../server/route.ts';

export const passwordRoute = (accounts: Accounts) =>
  hub({
    urlBase: 'acesso',
    path: '/senha/trocar',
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
