/*
 * Builds what is needed to log in to the local applications: a signed magic link and, for each
 * operator, an aligned table of its members, with the staff's table last. The texts are returned
 * for the caller to print.
 */
import { findMember, type Member, members } from './data/members.ts';
import { operators } from './data/operators.ts';
import { staff } from './data/staff.ts';
import { signToken } from './server/tokens.ts';

/** The address that logs a member in. `host` is where the operator's application runs. */
export function magicLink(login: string, host: string): string {
  const { chaveUnica } = findMember(login).payload.usuarioLogado;
  // The signed token carries the login, and `chaveUnica` travels beside it, outside the signature.
  const code = JSON.stringify({ tokenHash: signToken('magicLink', { login }), chaveUnica });
  return `http://${host}/app/magicLink/${Buffer.from(code).toString('base64')}`;
}

const columns = (rows: string[][]): string[] => {
  // Reads this column in every row, so the rows need equally many cells.
  const width = (column: number) => Math.max(...rows.map((row) => row[column].length));
  // With 'ab' and 'abcd' in a column, both take four characters; the padding after the last cell
  // is cut again.
  return rows.map((row) =>
    row
      .map((text, column) => text.padEnd(width(column)))
      .join('  ')
      .trimEnd(),
  );
};

const nameOf = ({ nome }: Member['payload']['usuarioLogado']) => nome?.split(' ')[0] ?? '-';

/** Who can log in where, line by line for the terminal. `host` is the bundler's, such as "localhost:8081". */
export function loginHints(host: string): { title: string; lines: string[] }[] {
  const ofOperators = operators.map(({ key, aplicacao }) => {
    const own = members.filter(({ operator }) => operator === key);
    // Uses the operator's first member, so an operator without members would throw here.
    const link = magicLink(own[0].payload.usuarioLogado.login, `${key}.${host}`);
    return {
      title: `${aplicacao.operadoraNome}: member, CPF and password`,
      lines: [
        ...columns(
          own.map(({ payload, cpf, senha = '-', about }) => [nameOf(payload.usuarioLogado), cpf, senha, about]),
        ),
        `Magic link: ${link}`,
      ],
    };
  });
  const ofStaff = columns(staff.map(({ operadora, login, senha, about }) => [operadora, login, senha, about]));
  return [...ofOperators, { title: 'Sandbox: operator, login and password', lines: ofStaff }];
}
