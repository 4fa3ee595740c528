/*
 * Rewords the answers of business calls in one of several manners, while the routes go on
 * answering in a single way. `mannersOfAnswering` holds the current manner; the buttons of its
 * section replace it as a whole, and `answer` reads it for each reply. Settings, failures and
 * routes that record something are dealt with first, and only then lists and optional fields. The
 * helpers build new values, so the data behind a reply stays as it was.
 */
import { Reply, type Route } from './route.ts';
import { section } from './sections.ts';

/** How a server may say the same. The first of each is that of the sample data. */
const choices = {
  records: { some: 'os da amostra', none: 'nenhum, como para quem acabou de chegar' },
  none: { list: 'uma lista vazia', status: 'status 404', reason: 'status: false, com um motivo' },
  gaps: { filled: 'preenchidos', null: 'null', text: '""', absent: 'ausentes' },
  successes: { full: 'com dados', bare: 'sem dados' },
  titles: { texts: 'textos', numbers: 'números, como 2025' },
} as const;

type Choices = typeof choices;
export type Manner = { [Name in keyof Choices]: keyof Choices[Name] };

const usual: Manner = { records: 'some', none: 'list', gaps: 'filled', successes: 'full', titles: 'texts' };

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

const listsIn = (value: unknown): unknown[][] => {
  if (Array.isArray(value)) return [value];
  return isRecord(value) ? Object.values(value).filter(Array.isArray) : [];
};

/** A list, or lists that belong together, such as those of each contract. A single record has texts of its own. */
function isList(data: unknown) {
  // One text or number beside the lists makes it a single record: `{ contratos: [] }` is a list,
  // `{ nome: 'Ana', telefones: [] }` is not.
  const hasTexts = isRecord(data) && Object.values(data).some((value) => ['string', 'number'].includes(typeof value));
  return listsIn(data).length > 0 && !hasTexts;
}

/**
 * A group without an `id` counts only if its own lists hold something. `[{ titulo: '2025', itens:
 * [] }]` therefore holds no records, but with an `id` the same item is one.
 */
const holdsRecords = (data: unknown): boolean =>
  listsIn(data).some((list) =>
    list.some((item) => (listsIn(item).length > 0 && !('id' in Object(item)) ? holdsRecords(item) : true)),
  );

/** What identifies a record, places it or lets the application use it. A server can't leave that out. */
const essential =
  /^(nome$|protocolo|id|versao|chave|cod|num|token|tipo|status|situacao|data|hora|url|rota|metodo|path|lat|lon|perfi|cor|icone)/i;

const filler = { null: null, text: '', absent: undefined };

/** The same without its optional texts and amounts. */
function withGaps<Part>(part: Part, gaps: Manner['gaps']): Part {
  if (gaps === 'filled') return part;
  const leaveOut = (value: unknown, name = 'data'): unknown => {
    if (Array.isArray(value)) return value.map((item) => leaveOut(item, name));
    if (isRecord(value))
      return Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, leaveOut(inner, key)]));
    // Items of a list are judged by the list's name. `nome` must match in full and the others only
    // at the start, so `nome` and `idade` stay, while `nomeSocial` is replaced.
    return typeof value === 'boolean' || essential.test(name) ? value : filler[gaps];
  };
  return leaveOut(part) as Part;
}

const toNumber = (name: string, value: unknown) => (/^(titulo|descricao)$/.test(name) && value ? 2025 : value);

/**
 * The reviver sees each key with its value and works on a copy. `titulo: 'Boleto'` becomes 2025,
 * but an empty title stays empty.
 */
const withNumbers = (body: Record<string, unknown>): typeof body => JSON.parse(JSON.stringify(body), toNumber);

const operatorsTexts = /^(botao|texto|titulo|subtitulo|label|mensagem|descricao)/i;

/** An operator's settings without the texts that members would read. */
export function withoutTexts<Settings>(settings: Settings, gaps: Manner['gaps']): Settings {
  if (gaps === 'filled') return settings;
  const leaveOut = (value: unknown, isText: boolean): unknown => {
    if (Array.isArray(value)) return value.map((item) => leaveOut(item, isText));
    // `isText` is handed down, so a text under `textos` goes whatever its own key is. Numbers and
    // booleans stay even there.
    if (!isRecord(value)) return isText && typeof value === 'string' ? filler[gaps] : value;
    const entries = Object.entries(value);
    return Object.fromEntries(
      entries.map(([key, inner]) => [key, leaveOut(inner, isText || key === 'textos' || operatorsTexts.test(key))]),
    );
  };
  return leaveOut(settings, false) as Settings;
}

const settings = ['setup', 'funcionalidade', 'template'];

/** The manner in which all business calls are answered, for tests and on the control page. */
export function mannersOfAnswering() {
  let manner = usual;

  function answer(route: Route | undefined, reply: Reply): Reply {
    const { body, status, headers } = reply;
    const say = (body: unknown, status = 200) => new Reply(body, { status, headers });
    if (route && settings.includes(route.name)) return say(withoutTexts(body, manner.gaps), status);
    if (!route?.urlBase || status !== 200 || !isRecord(body)) return reply;
    if (route.sends) return manner.successes === 'bare' ? say({}) : reply;
    // Only `data` comes from the copy with numbers. Gaps are applied afterwards, so a title that
    // became 2025 can still be left out.
    const { data } = manner.titles === 'numbers' ? withNumbers(body) : body;
    if (isList(data) && (manner.records === 'none' || !holdsRecords(data))) {
      const message = 'Nenhum registro encontrado';
      if (manner.none === 'status') return say({ message }, 404);
      if (manner.none === 'reason') return say({ status: false, message });
      return manner.records === 'none' ? say({ ...body, data: [] }) : reply;
    }
    return say({ ...body, data: withGaps(data, manner.gaps) });
  }

  const control = section({
    name: 'manners',
    title: 'Maneiras de responder',
    fields: {
      records: { label: 'Registros', choices: choices.records },
      none: { label: 'Sem registros', choices: choices.none },
      gaps: { label: 'Campos opcionais', choices: choices.gaps },
      successes: { label: 'Sucessos', choices: choices.successes },
      titles: { label: 'Títulos', choices: choices.titles },
    },
    buttons: {
      choose: {
        label: 'Responder assim',
        // `Sections.press` has already checked each value against the choices, which is what makes
        // the cast hold. A field that wasn't given gets its first choice, not the one chosen
        // before.
        press: (chosen) => {
          manner = chosen as Manner;
        },
      },
    },
    show: () =>
      Object.entries(manner).map(([name, choice]) => ({
        text: Object(choices[name as keyof Choices])[choice],
      })),
    reset: () => {
      manner = usual;
    },
  });
  return { answer, control };
}
