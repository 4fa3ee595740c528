/** One search: the text, and the number of steps so far. */
interface Search {
  text: string;
  steps: number;
}

/** One part of a pattern: gives the positions in the text where a match that began at `reached` can end. */
type Part = (reached: Set<number>, search: Search) => Set<number>;

const MAX_STEPS = 500_000;

function count(reached: Set<number>, search: Search) {
  search.steps += reached.size + 1;
  if (search.steps > MAX_STEPS) throw new Error('This pattern takes too long');
}

function character(token: string): Part {
  const expression = token.length > 1 || token === '.' ? new RegExp(`^${token}$`) : undefined;
  const accepts = (typed: string) => (expression ? expression.test(typed) : typed === token);
  return (reached, search) => {
    count(reached, search);
    const { text } = search;
    const matched = [...reached].filter((position) => position < text.length && accepts(text[position]));
    return new Set(matched.map((position) => position + 1));
  };
}

const where =
  (test: (position: number, search: Search) => boolean): Part =>
  (reached, search) =>
    new Set([...reached].filter((position) => test(position, search)));

const isWord = (typed = '') => /\w/.test(typed);
const isBoundary = (position: number, { text }: Search) => isWord(text[position - 1]) !== isWord(text[position]);

const places = new Map<string, Part>([
  ['^', where((position) => position === 0)],
  ['$', where((position, { text }) => position === text.length)],
  ['\\b', where(isBoundary)],
  ['\\B', where((position, search) => !isBoundary(position, search))],
]);

function everywhere(search: Search) {
  const all = new Set(Array.from({ length: search.text.length + 1 }, (_, position) => position));
  count(all, search);
  return all;
}

/** A lookahead or lookbehind only checks the text, and doesn't move the position. */
function group(opening: string, inner: Part): Part {
  const isAhead = (position: number, search: Search) => inner(new Set([position]), search).size > 0;
  const behind =
    (isWanted: boolean): Part =>
    (reached, search) => {
      const ends = inner(everywhere(search), search);
      return new Set([...reached].filter((position) => ends.has(position) === isWanted));
    };
  if (opening === '(?=') return where(isAhead);
  if (opening === '(?!') return where((position, search) => !isAhead(position, search));
  if (opening === '(?<=') return behind(true);
  if (opening === '(?<!') return behind(false);
  return inner;
}

const repeated =
  (part: Part, min: number, max: number): Part =>
  (reached, search) => {
    let last = reached;
    // More rounds than the text has characters can't reach a new position.
    for (let round = 0; round < Math.min(min, search.text.length + 1); round++) {
      count(last, search);
      last = part(last, search);
    }
    const all = new Set(last);
    for (let round = min; round < max && last.size > 0; round++) {
      count(last, search);
      last = new Set([...part(last, search)].filter((position) => !all.has(position)));
      for (const position of last) all.add(position);
    }
    return all;
  };

const tokens = new RegExp(
  [
    /\[(?:\\[\s\S]|[^\]\\])*\]/, // a choice of characters
    /\\(?:u[\dA-Fa-f]{4}|x[\dA-Fa-f]{2}|c[A-Za-z]|[\s\S])/,
    /\((?:\?(?:[:=!]|<[=!]|<\w+>))?/, // the opening of a group
    /(?:[*+?]|\{\d+(?:,\d*)?\})\??/, // how often the part before it
    /[\s\S]/,
  ]
    .map(({ source }) => source)
    .join('|'),
  'g',
);

function readTimes(part: Part, rest: string[]): Part {
  const [found, sign, min, comma, max] = /^(?:([*+?])|\{(\d+)(,?)(\d*)\})\??$/.exec(rest[0] ?? '') ?? [];
  if (!found) return part;
  rest.shift();
  if (sign) return repeated(part, sign === '+' ? 1 : 0, sign === '?' ? 1 : Number.POSITIVE_INFINITY);
  return repeated(part, Number(min), comma ? Number(max || Number.POSITIVE_INFINITY) : Number(min));
}

function readPart(rest: string[]): Part {
  const token = rest.shift() ?? '';
  if (/^\\[1-9k]/.test(token)) throw new Error('This pattern refers back to a group');
  if (!token.startsWith('(')) return places.get(token) ?? character(token);
  const inner = readChoice(rest);
  rest.shift();
  return group(token, inner);
}

function readSequence(rest: string[]): Part {
  const parts: Part[] = [];
  while (rest.length > 0 && rest[0] !== '|' && rest[0] !== ')') parts.push(readTimes(readPart(rest), rest));
  return (reached, search) => parts.reduce((positions, part) => part(positions, search), reached);
}

function readChoice(rest: string[]): Part {
  const options = [readSequence(rest)];
  while (rest[0] === '|') {
    rest.shift();
    options.push(readSequence(rest));
  }
  return (reached, search) => new Set(options.flatMap((option) => [...option(reached, search)]));
}

/**
 * Whether a regular expression from a form matches a text. The engine's own search tries one path after the other and
 * can hang for hours on a short text. This one follows all paths at once, and gives up after `MAX_STEPS`. Throws on
 * patterns that it doesn't support, such as backreferences.
 */
export function isFound(pattern: string, text: string): boolean {
  new RegExp(pattern);
  const search = { text, steps: 0 };
  return readChoice(pattern.match(tokens) ?? [])(everywhere(search), search).size > 0;
}
