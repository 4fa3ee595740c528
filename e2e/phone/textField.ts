import type { System } from './device.ts';

/** What the field tells the script: the property that listens for it, and its values. */
type Report = [event: string, values: object];

/**
 * A phone's own text field. It keeps its text and caret, and changes them at each key without waiting for the script. The
 * script can change them only once it has heard of every key.
 */
export class TextField {
  text: string;
  /** The most characters that it takes from the member. */
  limit = Number.POSITIVE_INFINITY;
  #caret: [start: number, end: number];
  #isAndroid: boolean;
  #eventCount = 0;
  #reports: Report[] = [];

  constructor(os: System, text: string) {
    this.#isAndroid = os === 'android';
    this.text = text;
    this.#caret = [text.length, text.length];
  }

  /** The text with its caret, as in "12|/34", or with its selection, as in "[12]/34". */
  get view(): string {
    const [start, end] = this.#caret;
    const [before, within, after] = [this.text.slice(0, start), this.text.slice(start, end), this.text.slice(end)];
    return start === end ? `${before}|${after}` : `${before}[${within}]${after}`;
  }

  select(start: number, end = start) {
    this.#caret = [start, end];
    this.#reports.push(['onSelectionChange', { selection: { start, end } }]);
  }

  /** Types or pastes at the caret, in place of what is selected. */
  enter(text: string) {
    this.#replace(...this.#caret, text);
  }

  /** Presses the key that deletes. */
  remove() {
    const [start, end] = this.#caret;
    this.#replace(start === end ? Math.max(0, start - 1) : start, end, '');
  }

  /** A password manager replaces the whole text. Android puts the caret at its end only after the report. */
  fillIn(text: string) {
    this.#replace(0, this.text.length, text, this.#isAndroid ? 0 : undefined);
  }

  #replace(start: number, end: number, text: string, reportedCaret?: number) {
    const room = this.limit - this.text.length + end - start;
    // A text that is longer than its limit takes no key on iOS, not even the one that deletes.
    if (room <= 0 && !this.#isAndroid) return;
    const taken = text.slice(0, Math.max(0, room));
    if (start === end && !taken) return;
    const before = this.text;
    this.text = before.slice(0, start) + taken + before.slice(end);
    const caret = start + taken.length;
    // Android reports no change if the same text is typed over what is selected.
    if (this.#isAndroid && this.text === before) return this.select(caret);
    // Android also counts the change of the view's state.
    this.#eventCount += this.#isAndroid ? 2 : 1;
    const selection = { start: reportedCaret ?? caret, end: reportedCaret ?? caret };
    this.#reports.push(['onChange', { text: this.text, eventCount: this.#eventCount, selection }]);
    this.select(caret);
  }

  /** The command `setTextAndSelection`. */
  obey(eventCount: number, text: string | null, start: number, end: number) {
    if (this.#isAndroid ? eventCount < this.#eventCount : eventCount !== this.#eventCount) return;
    if (text !== null) this.#show(text);
    if (start >= 0) this.#caret = [Math.min(start, this.text.length), Math.min(end, this.text.length)];
  }

  /** The caret keeps its share of the text on Android, and its distance from the end on iOS. */
  #show(text: string) {
    if (text === this.text) return;
    const { length } = this.text;
    const [caret] = this.#caret;
    const place = this.#isAndroid
      ? Math.floor((caret * text.length) / (length || 1))
      : Math.max(0, text.length - (length - caret));
    this.text = text;
    this.#caret = [place, place];
  }

  takeReports(): Report[] {
    return this.#reports.splice(0);
  }
}
