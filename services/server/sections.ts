import { Refusal } from './route.ts';

interface Field {
  label: string;
  /** Turns the field into a choice. The keys are the values, the texts are shown. */
  choices?: Record<string, string>;
  /** By default a text is empty and a choice has its first value. */
  initial?: string;
}

interface Button<Name extends string> {
  label: string;
  /** May answer with a sentence for the page, or throw a `Refusal`. */
  press: (values: Record<Name, string>) => unknown;
}

export interface Shown {
  text: string;
  /** An address: `files/…` or `data:…`. */
  picture?: string;
}

/** A feature's own part of the control page. */
export interface Section<Name extends string = string> {
  /** The name by which tests refer to it. */
  name: string;
  title: string;
  fields?: Record<Name, Field>;
  buttons?: Record<string, Button<Name>>;
  /** Called at each refresh of the page. */
  show?: () => Shown[];
  /** Undoes what the buttons have changed. */
  reset?: () => void;
}

/** Lets the type checker know the fields' names in the buttons. */
export const section = <Name extends string = never>(given: Section<Name>) => given as Section;

/** The sections of all features, for the page and for tests alike. */
export class Sections {
  readonly #sections: Section[];

  constructor(sections: Section[]) {
    this.#sections = sections;
  }

  describe() {
    return this.#sections.map(({ name, title, fields = {}, buttons = {} }) => ({
      name,
      title,
      fields,
      buttons: Object.entries(buttons).map(([button, { label }]) => ({ name: button, label })),
      shown: this.shown(name),
    }));
  }

  shown(name: string): Shown[] {
    return this.#find(name).show?.() ?? [];
  }

  async press(name: string, button: string, given: Record<string, unknown> = {}): Promise<string | undefined> {
    const { fields = {}, buttons = {} } = this.#find(name);
    if (!Object.hasOwn(buttons, button)) throw new Refusal(400, `A seção "${name}" não tem o botão "${button}".`);
    const unknown = Object.keys(given).find((field) => !Object.hasOwn(fields, field));
    if (unknown !== undefined) throw new Refusal(400, `A seção "${name}" não tem o campo "${unknown}".`);
    const values = Object.entries(fields).map(([key, field]) => [key, read(field, given[key])]);
    const answer = await buttons[button].press(Object.fromEntries(values));
    return typeof answer === 'string' ? answer : undefined;
  }

  reset() {
    for (const { reset } of this.#sections) reset?.();
  }

  #find(name: string): Section {
    const found = this.#sections.find((candidate) => candidate.name === name);
    if (!found) throw new Refusal(400, `Não há seção "${name}".`);
    return found;
  }
}

function read({ label, choices, initial }: Field, given: unknown): string {
  const value = given ?? initial ?? Object.keys(choices ?? {})[0] ?? '';
  if (typeof value === 'string' && (!choices || Object.hasOwn(choices, value))) return value;
  throw new Refusal(400, `O campo "${label}" não aceita este valor.`);
}
