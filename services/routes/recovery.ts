/*
 * Leads a member through a password reset in separate calls that a token ties together.
 * Identification finds the account and stores a `Recovery` under a new token, which the later
 * calls send in the `Authorization` header. Either a code, requested and then confirmed, or a set
 * of answers marks the recovery as proven, and choosing the password requires that mark. The last
 * step changes the account and deletes the recovery, so a token is good for one reset.
 */
import { randomInt } from 'node:crypto';
import type { Account } from '../accounts.ts';
import { contactsOf } from '../data/contacts.ts';
import type { Operator } from '../data/operator.ts';
import { questionnaireFor } from '../data/questionnaire.ts';
import { readAccessForm } from '../forms/access.ts';
import { type Feature, hub, Refusal } from '../route.ts';
import { newId } from '../tokens.ts';
import type { Shared } from './index.ts';

/**
 * One reset under way. `code` is missing until one is requested, and again once the right one was
 * entered.
 */
interface Recovery {
  /**
   * Held from identification on; the last step compares the new password with this object's and
   * writes it there.
   */
  account: Account;
  code?: { value: string; expires: number; attemptsLeft: number };
  /** The person has shown who they are. */
  proven: boolean;
}

/** How many digits a code has and how many seconds it is good for, by operator. */
const codes: Record<string, { length: number; seconds: number }> = {
  zelumar: { length: 5, seconds: 180 },
  brisalva: { length: 4, seconds: 60 },
};

/**
 * Goes out with the refusal, so that the application can tell a mistyped code (1) from one that
 * has to be requested again (2).
 */
const wrongCode = { data: { codigoError: 1 } };
const expiredCode = { data: { codigoError: 2 } };

const answers = {
  idQuestao1: 'id',
  idAlternativa1: 'id',
  idQuestao2: 'id',
  idAlternativa2: 'id',
  idQuestao3: 'id',
  idAlternativa3: 'id',
} as const;

/** Who forgot the password shows who they are, by a code or by answers, and chooses a new one. */
export function recoveryFeature({ accounts, send }: Shared): Feature {
  // Kept in memory by token, for this feature alone, so a reset under way doesn't outlive the
  // server.
  const recoveries = new Map<string, Recovery>();
  // For the steps after identification, which is itself the call that hands out the token.
  const common = { urlBase: 'acesso', headers: { Authorization: [] } };

  function find(token: string | undefined, { key }: Operator): Recovery {
    const recovery = recoveries.get(token ?? '');
    // A token of another operator is refused just like an unknown one.
    if (recovery?.account.member.operator !== key)
      throw new Refusal(401, 'Esta recuperação de senha terminou. Comece de novo.');
    return recovery;
  }

  function questionsFor({ account }: Recovery) {
    const questions = questionnaireFor(account.member);
    // Having no questions must not count as success: the checks of the answers would find nothing
    // wrong and the recovery would be proven.
    if (questions.length > 0) return questions;
    throw new Refusal(422, 'Seu cadastro não tem dados para as perguntas. Fale com a central de atendimento.');
  }

  return {
    routes: [
      hub({
        urlBase: 'acesso',
        path: '/senha/identificacao',
        body: 'record',
        handle: ({ operator, payload }) => {
          const { login, cpf } = readAccessForm(operator, 'recuperarSenha', 'formIdentificacao', payload);
          const account = accounts.find(operator, login ?? cpf);
          if (!account) throw new Refusal(404, 'Não encontramos seu cadastro. Confira os números.');
          // An account without a password has nothing to recover; the member is sent to the first
          // access instead.
          if (!account.senha) throw new Refusal(403, 'Você ainda não criou sua senha. Toque em "Primeiro acesso".');
          const token = newId();
          recoveries.set(token, { account, proven: false });
          // `para`, where the message really goes, is left out here and used on the server when
          // the code is sent.
          const contatos = contactsOf(account.member).map(({ contact }) => contact);
          // `numeros` is the length of the code to come, 5 for zelumar and 4 for brisalva.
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
          // An unknown id leaves `chosen` undefined, which fails this comparison too, so below it
          // the contact is certain to exist.
          if (chosen?.contact.contato !== payload.contato || chosen.contact.tipo !== payload.tipo)
            throw new Refusal(400, 'O contato deve voltar inteiro, como foi recebido.');
          const { length, seconds } = codes[operator.key];
          // The upper bound is exclusive: with 5 digits the number is 0 to 99999, and 42 becomes
          // '00042'. It stays a text, or the leading zeros would be lost.
          const value = String(randomInt(10 ** length)).padStart(length, '0');
          const expires = Date.now() + seconds * 1000;
          // Replaces any earlier code, which stops working at once.
          recovery.code = { value, expires, attemptsLeft: 5 };
          const texto = `${operator.aplicacao.operadoraNome}: seu código é ${value}. Não passe este código a ninguém.`;
          send({ via: chosen.contact.tipo, para: chosen.para, texto, codigo: value });
          return { data: { expiracao: expires, contato: chosen.contact.contato } };
        },
      }),
      hub({
        ...common,
        path: '/senha/codigo',
        body: { code: 'text' },
        handle: ({ operator, headers, payload }) => {
          const recovery = find(headers.authorization, operator);
          const { code } = recovery;
          // Checked before the value, so even the right code is refused after five wrong ones, or
          // from the very millisecond in which it expires.
          if (!code || code.attemptsLeft === 0 || code.expires <= Date.now())
            throw new Refusal(422, 'Este código não vale mais. Peça outro.', expiredCode);
          if (code.value !== payload.code) {
            code.attemptsLeft -= 1;
            throw new Refusal(422, 'Este código não é o que enviamos.', wrongCode);
          }
          // A code works once; the proof stays with the recovery.
          recovery.code = undefined;
          recovery.proven = true;
          return { data: {} };
        },
      }),
      hub({
        ...common,
        path: '/senha/questionario',
        body: {},
        handle: ({ operator, headers }) => {
          const questions = questionsFor(find(headers.authorization, operator));
          // `certa`, the right alternative, is taken out before the questions leave the server.
          return { data: { questionario: questions.map(({ certa: _certa, ...question }) => question) } };
        },
      }),
      hub({
        ...common,
        path: '/senha/questionario/respostas',
        body: answers,
        handle: ({ operator, headers, payload }) => {
          const recovery = find(headers.authorization, operator);
          // Pairs each answer with its question's id, so the order in which they come back doesn't
          // matter.
          const given = new Map([
            [payload.idQuestao1, payload.idAlternativa1],
            [payload.idQuestao2, payload.idAlternativa2],
            [payload.idQuestao3, payload.idAlternativa3],
          ]);
          // Worked out again and not kept from the earlier call, so `questionnaireFor` has to give
          // a member the same questions both times.
          const questions = questionsFor(recovery);
          for (const { idQuestao, alternativas } of questions)
            if (!alternativas.some(({ idAlternativa }) => idAlternativa === given.get(idQuestao)))
              throw new Refusal(400, `A resposta à questão ${idQuestao} não é uma de suas alternativas.`);
          // Reached when each answer is one of its question's alternatives; a wrong choice is a
          // 422, while a missing or foreign one was a 400. The refusal doesn't say which answer
          // was wrong.
          if (questions.some(({ idQuestao, certa }) => given.get(idQuestao) !== certa))
            throw new Refusal(422, 'As respostas não conferem com o seu cadastro.');
          recovery.proven = true;
          return { data: {} };
        },
      }),
      hub({
        ...common,
        path: '/senha/nova',
        body: 'record',
        handle: ({ operator, headers, payload }) => {
          const { account, proven } = find(headers.authorization, operator);
          if (!proven) throw new Refusal(403, 'Confirme sua identidade antes de escolher a nova senha.');
          const { senha } = readAccessForm(operator, 'recuperarSenha', 'formRedefinirSenha', payload);
          if (senha === account.senha) throw new Refusal(422, 'A nova senha deve ser diferente da atual.');
          account.senha = senha;
          // A reset also lifts a block; any other `situacao` stays as it is.
          if (account.situacao === 'bloqueada') account.situacao = undefined;
          // Deleted last, so a refused password leaves the recovery open for another try.
          recoveries.delete(headers.authorization ?? '');
          return { data: {} };
        },
      }),
    ],
  };
}
