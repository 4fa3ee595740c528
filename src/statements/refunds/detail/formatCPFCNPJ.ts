import type { Talvez } from '../../../core/types';

const CPF_DIGITS = 11;

/** A CNPJ may contain letters, except in its two check digits. */
const wholeCnpj = /^(\w{2})(\w{3})(\w{3})(\w{4})(\d{2})$/;

/** A provider's tax number with its dots and dashes, also if it is incomplete. */
export function formatCPFCNPJ(valor: Talvez<string>): string {
  const plain = String(valor ?? '').replace(/[^a-z\d]/gi, '');
  if (wholeCnpj.test(plain)) return plain.replace(wholeCnpj, '$1.$2.$3/$4-$5');

  const digits = plain.replace(/\D/g, '');
  if (digits.length <= CPF_DIGITS) {
    return digits
      .replace(/(\d{3})(\d)/, '$1.$2')
      .replace(/(\d{3})(\d)/, '$1.$2')
      .replace(/(\d{3})(\d{1,2})$/, '$1-$2');
  }
  return digits.replace(/^(\d{2})(\d{3})(\d{3})/, '$1.$2.$3/').replace(/(\d{4})(\d)/, '$1-$2');
}
