import { withPlainApostrophes } from '../../platform/text/search';
import type { Talvez } from '../types';

const folding = {
  a: 'àáâäæãåāăą',
  c: 'çćč',
  d: 'đď',
  e: 'èéêëēėęě',
  g: 'ğǵ',
  h: 'ḧ',
  i: 'îïíīįì',
  l: 'ł',
  m: 'ḿ',
  n: 'ñńǹň',
  o: 'ôöòóœøōõő',
  p: 'ṕ',
  r: 'ŕř',
  s: 'ßśšşș',
  t: 'ťț',
  u: 'ûüùúūǘůűų',
  w: 'ẃ',
  x: 'ẍ',
  y: 'ÿý',
  z: 'žźż',
  '-': '·/_,:;',
};

const folded = new Map(
  Object.entries(folding).flatMap(([plain, characters]) => [...characters].map((character) => [character, plain])),
);

/** A name of ASCII letters, digits and hyphens, for files and for numbers to dial. */
export const slugify = (value: unknown) =>
  [...String(value).replace(/\s+/g, '-')]
    .map((character) => folded.get(character) ?? character)
    .join('')
    .replace(/&/g, '-and-')
    .replace(/[^a-zA-Z0-9-]/g, '')
    .replace(/-+/g, '-')
    .replace(/^-|-$/g, '');

// The parts of a phone number as registers write it. Anything but letters and digits may stand between them, but within
// a line no sign that separates two numbers.
const BREAK = '[^\\da-z]*';
const GAP = '[^\\da-z/;,|]*';
const COUNTRY = `(?:55${BREAK})?`;
// As in "ramal 22" or "r. nº 22". But "r. (48)" is an area's code.
const NO_EXTENSION = '(?<!\\b(?:ramal|r\\.)(?:\\s*n[^\\s\\d]*)?[^\\w(]*)';
const AREA = `(?:${NO_EXTENSION}0?[1-9]{2}${BREAK})?`;
const LINE = `(?:9${GAP})?\\d{4}${GAP}\\d{4}`;
const SERVICE = `0[3589]00(?:${GAP}\\d){6,7}`;
// First in the text, or its only number, as in "SAMU 192".
const EMERGENCY = `^1\\d\\d|(?<=^\\D*)${NO_EXTENSION}1\\d\\d(?=\\D*$)`;
// The end of a foreign number would reach somebody else in Brazil.
const START = '(?<!\\d|\\+(?!\\s*55)[^a-z]*)';
const COMPLETE = new RegExp(`${START}(?:${COUNTRY}(?:${SERVICE}|${AREA}${LINE})|${EMERGENCY})(?!\\d)`, 'i');

/**
 * The first complete number in a text such as "+55 (48) 3000-0101 / 3000-0102 r. 22", without the country's code. 55 is
 * also an area's, so it goes only if as many digits follow as area and number have. A text without a complete number
 * keeps its letters and digits.
 */
export const toDialable = (phone: string) =>
  slugify(COMPLETE.exec(phone)?.[0] ?? phone)
    .replace(/-/g, '')
    .replace(/^55(?=0?\d{10,11}$)/, '');

/** Removes the accents, for a search that ignores them. Upper case stays upper case. */
export const removeAcentuacao = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');

const fold = (text: string) => removeAcentuacao(withPlainApostrophes(text)).toLowerCase();

const SHORTEST_FILTER = 3;

/**
 * What a list is filtered by when this was typed: nothing up to the second letter. Keyboards add a space behind a word
 * that they complete. One in front stays, because it finds the beginnings of words.
 */
export function toFilter(typed: string): string {
  const filter = fold(typed.trimEnd());
  return filter.length < SHORTEST_FILTER ? '' : filter;
}

/** Whether a text contains what a list is filtered by, in whatever case and with or without accents. */
export const passesFilter = (text: Talvez<string>, filter: string) =>
  !filter || fold(String(text ?? '')).includes(filter);

/** Mixes a colour with white; `percent` is the share of the colour. The result is opaque. */
export function ligthenColor(colour: string, percent: number): string {
  const share = Math.min(Math.max(percent / 100, 0), 1);
  const digits = /^#([0-9a-f]{6})$/i.exec(colour)?.[1] ?? '000000';
  const channels = [0, 2, 4].map((start) => {
    const channel = Number.parseInt(digits.slice(start, start + 2), 16);
    return Math.round(channel + (1 - share) * (255 - channel));
  });
  return `#${channels.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;
}
