import type { Operator } from '../../data/operator.ts';
import type { Feature, Shared } from '../../server/feature.ts';
import { hub, Refusal } from '../../server/route.ts';
import { newId } from '../../server/tokens.ts';
import { readAccessForm } from '../forms/access.ts';
import { configuration } from './configuration.ts';
import { contactsOf } from './contacts.ts';
import { Recovery } from './recovery.ts';

/** How many digits a code has and how many seconds it is good for, by operator. */
const codes: Record<string, { length: number; seconds: number }> = {
  zelumar: { length: 5, seconds: 180 },
  brisalva: { length: 4, seconds: 60 },
};

const answers = {
  idQuestao1: 'id',
  idAlternativa1: 'id',
  idQuestao2: 'id',
  idAlternativa2: 'id',
  idQuestao3: 'id',
  idAlternativa3: 'id',
} as const;

/** A member who forgot the password proves their identity, by a code or by answers, and chooses a new one. */
export function recoveryFeature({ accounts, send }: Shared): Feature {
  const recoveries = new Map<string, Recovery>();
  const common = { urlBase: 'acesso', headers: { Authorization: [] } };

  function find(token: string | undefined, { key }: Operator): Recovery {
    const recovery = recoveries.get(token ?? '');
    if (recovery?.account.member.operator !== key)
      throw new Refusal(401, 'Esta recuperação de senha terminou. Comece de novo.');
    return recovery;
  }

  return {
    configuration,
    routes: [
      hub({
        urlBase: 'acesso',
        path: '/senha/identificacao',
        body: 'record',
        handle: ({ operator, payload }) => {
          const { login, cpf } = readAccessForm(operator, 'recuperarSenha', 'formIdentificacao', payload);
          const account = accounts.find(operator, login ?? cpf);
          if (!account) throw new Refusal(404, 'Não encontramos seu cadastro. Confira os números.');
          if (!account.senha) throw new Refusal(403, 'Você ainda não criou sua senha. Toque em "Primeiro acesso".');
          const token = newId();
          recoveries.set(token, new Recovery(account));
          const contatos = contactsOf(account.member).map(({ contact }) => contact);
          return { data: { token, contatos, numeros: codes[operator.key].length } };
        },
      }),
      hub({
        ...common,
        path: '/senha/identidade',
        body: { id: 'text', contato: 'text', tipo: 'text' },
        handle: ({ operator, headers, payload }) => {
          const recovery = find(headers.authorization, operator);
          const chosen = contactsOf(recovery.account.member).find(({ contact }) => contact.id === payload.id);
          if (chosen?.contact.contato !== payload.contato || chosen.contact.tipo !== payload.tipo)
            throw new Refusal(400, 'O contato deve voltar inteiro, como foi recebido.');
          const { length, seconds } = codes[operator.key];
          const { value, expires } = recovery.issueCode(length, seconds);
          const texto = `${operator.aplicacao.operadoraNome}: seu código é ${value}. Não passe este código a ninguém.`;
          send({ via: chosen.contact.tipo, para: chosen.para, texto, codigo: value });
          // One record for all answers: what this one doesn't say is null.
          return { data: { token: null, contatos: null, expiracao: expires, contato: chosen.contact.contato } };
        },
      }),
      hub({
        ...common,
        path: '/senha/codigo',
        sends: true,
        body: { code: 'text' },
        handle: ({ operator, headers, payload }) => {
          find(headers.authorization, operator).checkCode(payload.code);
          return { data: {} };
        },
      }),
      hub({
        ...common,
        path: '/senha/questionario',
        body: {},
        handle: ({ operator, headers }) => {
          const questions = find(headers.authorization, operator).questions();
          return { data: { questionario: questions.map(({ certa: _certa, ...question }) => question) } };
        },
      }),
      hub({
        ...common,
        path: '/senha/questionario/respostas',
        sends: true,
        body: answers,
        handle: ({ operator, headers, payload }) => {
          const chosen = new Map([
            [payload.idQuestao1, payload.idAlternativa1],
            [payload.idQuestao2, payload.idAlternativa2],
            [payload.idQuestao3, payload.idAlternativa3],
          ]);
          find(headers.authorization, operator).checkAnswers(chosen);
          return { data: {} };
        },
      }),
      hub({
        ...common,
        path: '/senha/nova',
        sends: true,
        body: 'record',
        handle: ({ operator, headers, payload }) => {
          const recovery = find(headers.authorization, operator);
          const { senha } = readAccessForm(operator, 'recuperarSenha', 'formRedefinirSenha', payload);
          recovery.setPassword(senha);
          recoveries.delete(headers.authorization ?? '');
          return { data: {} };
        },
      }),
    ],
  };
}
