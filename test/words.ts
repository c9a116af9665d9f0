import type { Point } from '#engine/geometry';
import type { Motion } from '#engine/motion';

/** A place in a sentence: the name of a part, or a point in design units from the middle of the scene. */
export type Target = string | Point;

/** The words of one sentence, read from left to right. Each method throws if the next word is missing or unfit. */
export class Words {
  readonly #left: string[];

  constructor(sentence: string) {
    this.#left = sentence.split(/\s+/).filter(Boolean);
  }

  /** Whether any word is left. */
  get more(): boolean {
    return this.#left.length > 0;
  }
  /** The next word, which stays unread. Empty at the end. */
  get peek(): string {
    return this.#left[0] ?? '';
  }
  next(): string {
    const word = this.#left.shift();
    if (word === undefined) throw new Error('A word is missing');
    return word;
  }
  /** Reads the next word only if it is this one, and returns whether it was. */
  skip(word: string): boolean {
    return this.peek === word && this.next() === word;
  }
  /** All remaining words as one text, which may be empty. */
  rest(): string {
    return this.#left.splice(0).join(' ');
  }
  /** Throws if any word is left. */
  end(): void {
    if (this.more) throw new Error(`"${this.rest()}" is too much`);
  }

  number(): number {
    return toNumber(this.next());
  }
  /** A whole number from 1 up. */
  count(): number {
    const count = this.number();
    if (!Number.isInteger(count) || count < 1) throw new Error(`"${count}" is no count`);
    return count;
  }
  /** A number from 0 up. */
  seconds(): number {
    const seconds = this.number();
    if (seconds < 0) throw new Error(`"${seconds}" is no time`);
    return seconds;
  }
  /** The entry of a table that the next word names. */
  oneOf<T>(table: Readonly<Record<string, T>>): T {
    const word = this.next();
    if (!Object.hasOwn(table, word)) throw new Error(`"${word}" is none of ${Object.keys(table).join(', ')}`);
    return table[word] as T;
  }
  place(): Target {
    return toPlace(this.next());
  }
  /** One place, or several that are joined by `+`. A lone `+` is a caption. */
  places(): Target[] {
    return this.next()
      .split(/(?<=.)\+(?=.)/)
      .map(toPlace);
  }
  /** A reading of the motion sensor, written `x/y/z`. */
  reading(): Motion {
    const [x = 0, y = 0, z = 0] = toNumbers(this.next(), 'x/y/z');
    return { x, y, z };
  }
  /** A local date, written `2026-03-15` for its noon, or `2026-03-15T20:30`. */
  date(): Date {
    const word = this.next();
    const date = new Date(word.includes('T') ? word : `${word}T12:00`);
    if (Number.isNaN(date.getTime())) throw new Error(`"${word}" is no date such as 2026-03-15`);
    return date;
  }
}

function toPlace(word: string): Target {
  if (!/.\/./.test(word)) return word;
  const [x = 0, y = 0] = toNumbers(word, 'x/y');
  return { x, y };
}
function toNumbers(word: string, form: string): number[] {
  const numbers = word.split('/');
  if (numbers.length !== form.split('/').length) throw new Error(`"${word}" is not of the form ${form}`);
  return numbers.map(toNumber);
}
function toNumber(word: string): number {
  const value = Number(word || Number.NaN);
  if (!Number.isFinite(value)) throw new Error(`"${word}" is no number`);
  return value;
}
