import { isFound } from './pattern';

type Validator = (value: unknown) => boolean;

const matches =
  (expression: RegExp): Validator =>
  (value) =>
    expression.test(String(value ?? ''));

// With or without +55, area code and punctuation, since the form's mask decides how members write it.
const cel = matches(/^(\+?55[ -]?)?(\(?0?[1-9]{2}\)?[ -]?)?9[ .]?\d{4}[ .-]?\d{4}$/);
const tel = matches(/^(\+?55[ -]?)?(\(?0?[1-9]{2}\)?[ -]?)?[2-5]\d{3}[ .-]?\d{4}$/);

/** Each digit is multiplied by a weight: from the right 2, 3 and so on up to `highest`, then from 2 again. */
function checkDigit(characters: string, highest: number): string {
  const values = [...characters].reverse().map((character) => character.charCodeAt(0) - 48);
  const sum = values.reduce((total, value, place) => total + value * ((place % (highest - 1)) + 2), 0);
  return String(sum % 11 < 2 ? 0 : 11 - (sum % 11));
}

function hasCheckDigits(number: string, highest: number): boolean {
  const base = number.slice(0, -2);
  const first = checkDigit(base, highest);
  return number === base + first + checkDigit(base + first, highest);
}

/** Numbers like 111.111.111-11 pass the calculation, but nobody has them. */
const isRepeated = matches(/^(.)\1*$/);

const cpf: Validator = (value) => {
  const digits = String(value ?? '').replace(/[.\s-]/g, '');
  return /^\d{11}$/.test(digits) && !isRepeated(digits) && hasCheckDigits(digits, 11);
};

/** New companies can have letters in the first twelve places. */
const cnpj: Validator = (value) => {
  const characters = String(value ?? '')
    .replace(/[./\s-]/g, '')
    .toUpperCase();
  return /^[\dA-Z]{12}\d\d$/.test(characters) && !isRepeated(characters) && hasCheckDigits(characters, 9);
};

/** The checks that a field can name. */
export const predefinedValidators: Record<string, Validator> = {
  cel,
  tel,
  telCel: (value) => cel(value) || tel(value),
  cpf,
  cnpj,
  cpfCnpj: (value) => cpf(value) || cnpj(value),
  email: matches(/^[\w.!#$%&'*+/=?^`{|}~-]+@([a-z\d]([a-z\d-]*[a-z\d])?\.)+[a-z]{2,}$/i),
};

/**
 * If the expression can't be read or takes too long, every value is valid: otherwise nobody could ever send the form.
 */
export function pattern(expression: string, value: unknown): boolean {
  try {
    return isFound(expression, String(value ?? ''));
  } catch {
    return true;
  }
}
