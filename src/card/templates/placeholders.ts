import { withoutMidnight } from '../../core/helpers/dates';

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/** A value of a member's record as text in a page; a missing one is the empty text. */
export const escapeHtml = (value: unknown) => String(value ?? '').replace(/[&<>"']/g, (sign) => entities[sign]);

/** Fills the first placeholder of this name. Later ones stay, as the operators' templates expect. */
export const replaceFirst = (html: string, name: string, markup: string) => html.replace(`\${${name}}`, () => markup);

const symbols: Record<string, RegExp | undefined> = { '#': /\d/, A: /[a-z]/i, N: /[a-z\d]/i, X: /./ };

/**
 * Applies a mask to a value, up to the first character that doesn't fit. A date "yyyy-MM-dd" becomes "dd/MM/yyyy" with
 * any mask or none, also one that comes as midnight.
 */
export function aplicaMascara<Valor>(valor: Valor, mascara?: string): Valor | string {
  const text = String(valor ?? '');
  const [dia, ...partes] = /^(\d{4})-(\d{2})-(\d{2})$/.exec(withoutMidnight(text)) ?? [];
  if (dia) return partes.reverse().join('/');
  if (!mascara) return valor;

  const characters = [...text];
  let masked = '';
  for (const sign of mascara) {
    const symbol = symbols[sign];
    const next = symbol ? characters.shift() : sign;
    if (next === undefined || symbol?.test(next) === false) break;
    masked += next;
  }
  return masked;
}
