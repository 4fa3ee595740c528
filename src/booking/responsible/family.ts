import type { ContratoPermissoes, MembroFamiliar, PessoaAgendamento } from '../../appointments';
import { ageOf } from '../../core/helpers/dates';
import type { Beneficiario } from '../../core/member/types';
import type { Talvez } from '../../core/types';

const ADULT_AGE = 18;

export type Candidato = MembroFamiliar & { menorIdade: boolean };

/** The session's record of this person in this contract. The same person may have records in other contracts. */
export const findEntry = (beneficiarios: Talvez<Beneficiario[]>, { chaveUnica, numeroContrato }: PessoaAgendamento) =>
  beneficiarios?.find(
    (entry) => entry.chaveUnica === chaveUnica && entry.dadosDoContrato?.numeroContrato === numeroContrato,
  );

export const findContrato = (contratos: ContratoPermissoes[], paciente: Talvez<PessoaAgendamento>) =>
  paciente?.numeroContrato
    ? contratos.find(({ numeroContrato }) => numeroContrato === paciente.numeroContrato)
    : undefined;

/**
 * A person without a readable birth date counts as a minor. A person whom the session doesn't have counts as an adult.
 */
export function checkIsMenorIdade(membro: Talvez<PessoaAgendamento>, beneficiarios: Talvez<Beneficiario[]> = []) {
  const entry = membro && findEntry(beneficiarios, membro);
  if (!entry) return false;
  return !(ageOf(entry.dadosPessoais?.dataNascimento) >= ADULT_AGE);
}
