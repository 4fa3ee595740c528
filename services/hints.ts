import { findMember, members } from './data/members.ts';
import { operators } from './data/operators.ts';
import { staff } from './data/staff.ts';
import { signToken } from './tokens.ts';

export interface LoginHints {
  title: string;
  rows: [what: string, how: string][];
}

/** The address that logs a member in. `host` is where the operator's application runs. */
export function magicLink(login: string, host: string): string {
  const { chaveUnica } = findMember(login).payload.usuarioLogado;
  const code = JSON.stringify({ tokenHash: signToken('magicLink', { login }), chaveUnica });
  return `http://${host}/app/magicLink/${Buffer.from(code).toString('base64')}`;
}

/** Who can log in where, for a person at the terminal. `host` is the bundler's, such as "localhost:8081". */
export function loginHints(host: string): LoginHints[] {
  const ofOperators = operators.map(({ key, aplicacao }) => {
    const own = members.filter(({ operator }) => operator === key);
    const [{ payload }] = own;
    return {
      title: `${aplicacao.operadoraNome}: CPF e senha`,
      rows: [
        ...own.map(({ about, cpf, senha = '(sem senha)' }): [string, string] => [`${cpf}  ${senha}`, about]),
        ['Magic link', magicLink(payload.usuarioLogado.login, `${key}.${host}`)] satisfies [string, string],
      ],
    };
  });
  const ofStaff = staff.map(({ operadora, login, senha, about }): [string, string] => [
    `${operadora}  ${login}  ${senha}`,
    about,
  ]);
  return [...ofOperators, { title: 'Sandbox: operadora, login e senha', rows: ofStaff }];
}
