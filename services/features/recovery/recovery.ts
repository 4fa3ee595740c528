import { randomInt } from 'node:crypto';
import type { Account } from '../../server/accounts.ts';
import { Refusal } from '../../server/route.ts';
import { questionnaireFor } from './questionnaire.ts';

const wrongCode = { data: { codigoError: 1 } };
const expiredCode = { data: { codigoError: 2 } };

/** One member's way to a new password: by a code or by answers. */
export class Recovery {
  readonly account: Account;
  proven = false;
  #code?: { value: string; expires: number; attemptsLeft: number };

  constructor(account: Account) {
    this.account = account;
  }

  /** Issues a new code, which makes the last one invalid. */
  issueCode(length: number, seconds: number) {
    const code = {
      value: String(randomInt(10 ** length)).padStart(length, '0'),
      expires: Date.now() + seconds * 1000,
      attemptsLeft: 5,
    };
    this.#code = code;
    return code;
  }

  checkCode(typed: string) {
    const code = this.#code;
    if (!code || code.attemptsLeft === 0 || code.expires <= Date.now())
      throw new Refusal(422, 'Este código não vale mais. Peça outro.', expiredCode);
    if (code.value !== typed) {
      code.attemptsLeft -= 1;
      throw new Refusal(422, 'Este código não é o que enviamos.', wrongCode);
    }
    this.#code = undefined;
    this.proven = true;
  }

  questions() {
    const questions = questionnaireFor(this.account.member);
    if (questions.length > 0) return questions;
    throw new Refusal(422, 'Seu cadastro não tem dados para as perguntas. Fale com a central de atendimento.');
  }

  /** The alternative chosen for each question. */
  checkAnswers(chosen: Map<string | number, string | number>) {
    const questions = this.questions();
    for (const { idQuestao, alternativas } of questions)
      if (!alternativas.some(({ idAlternativa }) => idAlternativa === chosen.get(idQuestao)))
        throw new Refusal(400, `A resposta à questão ${idQuestao} não é uma de suas alternativas.`);
    if (questions.some(({ idQuestao, certa }) => chosen.get(idQuestao) !== certa))
      throw new Refusal(422, 'As respostas não conferem com o seu cadastro.');
    this.proven = true;
  }

  setPassword(senha: string) {
    const { account, proven } = this;
    if (!proven) throw new Refusal(403, 'Confirme sua identidade antes de escolher a nova senha.');
    if (senha === account.senha) throw new Refusal(422, 'A nova senha deve ser diferente da atual.');
    account.senha = senha;
    if (account.situacao === 'bloqueada') account.situacao = undefined;
  }
}
