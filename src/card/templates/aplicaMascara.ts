const symbols: Record<string, RegExp | undefined> = { '#': /\d/, A: /[a-z]/i, N: /[a-z\d]/i, X: /./ };

/** A day of the server is turned round whatever the mask. A mask ends at the first character that doesn't fit. */
export function aplicaMascara<Valor>(valor: Valor, mascara?: string): Valor | string {
  const text = String(valor ?? '');
  if (/^\d{4}-\d{2}-\d{2}$/.test(text)) return text.split('-').reverse().join('/');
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
