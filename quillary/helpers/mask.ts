interface Place {
  accepts: RegExp;
  change?(character: string): string;
}

const places: Record<string, Place> = {
  '#': { accepts: /\d/ },
  S: { accepts: /[a-z]/i },
  X: { accepts: /[\da-z]/i },
  A: { accepts: /[a-z]/i, change: (letter) => letter.toUpperCase() },
  a: { accepts: /[a-z]/i, change: (letter) => letter.toLowerCase() },
};

/** The character after it stands for itself, not for a typed one. */
const ESCAPE = '!';

/** The parts of a mask: a text is punctuation, a place takes one typed character. */
const readMask = (mask: string): (Place | string)[] =>
  (mask.match(/![\s\S]|[\s\S]/g) ?? [])
    .filter((part) => part !== ESCAPE)
    .map((part) => (part.length > 1 ? part.slice(1) : (places[part] ?? part)));

/** A Brazilian number from its area code on, without a place for the country's. */
export const isPhoneMask = (mask?: string | null) => /^\(##\)[^#]*(#[^#]*){8,9}$/.test(mask ?? '');

/** The country's code before a whole number, with "+" or without. 55 is an area code too. */
const countryCode = /^\D*(\+\s*55(?=(\D*\d){10})|55(?=(\D*\d){11}\D*$))/;

export const withoutCountryCode = (value: string) => value.replace(countryCode, '');

/** Formats a value by a mask; with `masked` false, gives only the characters that were typed. */
export const mask = (value?: string | null, mask?: string | null, masked = true) => pass(value, mask, { masked });

/**
 * Formats a value from outside, which may lack the mask's own characters. So after "+55" in a mask, the area code 51
 * keeps its first digit.
 */
export function maskAgain(value: string, mask: string): string {
  const places = readMask(mask).filter((part) => typeof part !== 'string').length;
  return pass(value, mask, { masked: true, bare: /^[a-z\d]*$/i.test(value) && value.length <= places });
}

interface Settings {
  masked: boolean;
  /** The value lacks the mask's own characters. */
  bare?: boolean;
}

function pass(value: string | null | undefined, mask: string | null | undefined, { masked, bare }: Settings): string {
  const typed = isPhoneMask(mask) ? withoutCountryCode(value ?? '') : (value ?? '');
  const parts = readMask(mask ?? '');
  let result = '';
  let next = 0;
  while (next < typed.length && parts.length > 0) {
    const [part] = parts;
    if (typeof part === 'string') {
      if (masked) result += part;
      if (typed[next] === part && !bare) next++;
      parts.shift();
      continue;
    }
    const character = typed[next++];
    if (!part.accepts.test(character)) continue;
    result += part.change?.(character) ?? character;
    parts.shift();
  }
  const isComplete = parts.every((part) => typeof part === 'string');
  return masked && isComplete ? result + parts.join('') : result;
}
