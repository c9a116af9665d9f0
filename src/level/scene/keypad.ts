/** A keypad on which the player enters a number or a code. */
import { onClick } from '#engine/button';
import type { Component } from '#engine/component';
import type { FingerEvent } from '#engine/fingers';
import { Label } from '#engine/label';
import { grid, row } from '#engine/layout';
import { INK, type Part, type Place } from '#engine/scene';
import { lineWidth } from '#engine/text';
import { AnswerInput } from './answerInputs';
import { CaptionButton } from './buttons';

/** The options of `keypad`. */
export interface KeypadOptions extends Place {
  /**
   * Lays the keys out as on a phone: with letters, "*" and "#", and a fifth row for clearing and OK. Default: false.
   */
  readonly phone?: boolean;
  /** The most characters of an entry; further keys are ignored. Default: 6. */
  readonly longest?: number;
  /** The text of the display while nothing is entered. It is no part of the answer. Default: none. */
  readonly prompt?: string;
  /** The caption of the key that has the entry judged. With false the entry is judged when full. Default: "OK". */
  readonly ok?: string | false;
  /** The caption of the key that clears the whole entry, or false for no such key. Default: "CE". */
  readonly clear?: string | false;
  /** With false, "0" is ignored as the first digit. Default: true. */
  readonly leadingZero?: boolean;
  /** With false there is no display, for a level that shows the entry itself in `onChange`. Default: true. */
  readonly display?: boolean;
  /** Leaves a wrong entry standing. Default: false. */
  readonly keepsText?: boolean;
  /** Whether a key answers as the finger comes down, or as it lifts. Default: `'release'`. */
  readonly on?: 'press' | 'release';
  /** Keys of the level's own pictures, to be stretched over the keys in place of the shared buttons. */
  readonly faces?: { readonly digit?: string; readonly ok?: string; readonly clear?: string };
}

const KEY_WIDTH = 127;
/** The distance from one key to the next, in units. */
const STEP = { stepX: 137, stepY: 103 };
const DISPLAY = { width: 400, margin: 25, fontSize: 64, promptSize: 40 };
const LETTERS = ['', 'ABC', 'DEF', 'GHI', 'JKL', 'MNO', 'PQRS', 'TUV', 'WXYZ'];

/** The node of a `keypad` part. Its keys are silent. */
export class Keypad extends AnswerInput {
  readonly kind = 'keypad';
  /** The label that shows the entry or the prompt. */
  readonly display = Object.assign(new Label(), { name: 'display', tint: INK });
  /** All keys are ignored while this is true. Default: false. */
  locked = false;
  /** Called with the caption of each pressed key, before the key acts: the place for a sound. */
  onKey: (caption: string, event: FingerEvent) => void = () => {};
  /** Called in place of `onChange` when a character is refused because the entry is full. */
  onOverflow: (event: FingerEvent) => void = () => {};
  #entry = '';

  constructor(
    level: Component,
    private readonly options: KeypadOptions,
  ) {
    const { phone, ok = 'OK', clear = 'CE', display = true, keepsText, faces = {} } = options;
    super(level, new CaptionButton(level, ok || '', { width: KEY_WIDTH, colour: 'green', face: faces.ok }));
    this.clearsWhenWrong = !keepsText;
    this.ok.active = ok !== false;
    this.#listen(this.ok, (event) => this.onOk(event));

    const clearKey = this.add(new CaptionButton(level, clear || '', { width: KEY_WIDTH, face: faces.clear }));
    clearKey.active = clear !== false;
    this.#listen(clearKey, () => {
      if (this.settled) return;
      this.onClear();
      this.clear();
    });

    const characters = [...(phone ? '123456789*0#' : '1234567890')].map((character) => this.#addKey(character));
    const keys = phone
      ? [...characters, clearKey, this.ok]
      : [...characters.slice(0, 9), clearKey, ...characters.slice(9), this.ok];
    grid(keys, { columns: 3, ...STEP });
    if (phone) row([clearKey, this.ok], STEP.stepX * 2 - KEY_WIDTH);
    // Keys and display together are centred on the part's place.
    for (const key of keys) key.startPos = key.position = { x: key.x, y: key.y - (display ? STEP.stepY / 2 : 0) };
    const sheet = this.addSheet(DISPLAY.width, { x: 0, y: (Math.ceil(keys.length / 3) * STEP.stepY) / 2 + 6 });
    sheet.active = display;
    sheet.add(this.display);
    this.clear();
  }

  get value(): string {
    return this.#entry;
  }
  set value(entry: string) {
    this.#entry = entry;
    const text = entry || (this.options.prompt ?? '');
    const largest = entry ? DISPLAY.fontSize : DISPLAY.promptSize;
    const fontSize = Math.min(largest, (DISPLAY.width - 2 * DISPLAY.margin) / lineWidth(text, 1));
    Object.assign(this.display, { text, fontSize, opacity: entry ? 255 : 110 });
    this.onChange(entry);
  }
  clear(): void {
    this.value = '';
  }

  #addKey(character: string): CaptionButton {
    const { phone, faces } = this.options;
    const note = phone ? LETTERS[Number(character) - 1] : undefined;
    const key = new CaptionButton(this.level, character, {
      width: KEY_WIDTH,
      colour: 'white',
      face: faces?.digit,
      note,
    });
    this.#listen(key, (event) => this.#enter(character, event));
    return this.add(key);
  }

  #listen(key: CaptionButton, act: (event: FingerEvent) => void): void {
    const answer = (event: FingerEvent) => {
      if (this.locked) return;
      this.onKey(key.text, event);
      act(event);
    };
    if (this.options.on === 'press') key.on('start', answer);
    else onClick(key, answer);
  }

  #enter(character: string, event: FingerEvent): void {
    const { longest = 6, leadingZero = true, ok } = this.options;
    if (this.settled) return;
    if (character === '0' && !leadingZero && !this.value) return;
    if (this.value.length >= longest) {
      this.onOverflow(event);
      return;
    }
    this.value += character;
    if (ok === false && this.value.length === longest) this.onOk(event);
  }
}

/**
 * A scene part: a display above the keys "1" to "9", "CE", "0" and "OK". Digits append, and `this.answer` names the
 * right entry. It covers 400 by 520 units about its place, and 400 by 620 as a `phone`.
 * @example
 * pad: keypad({ y: -150, prompt: '请输入密码' }), // in the rule: this.answer(pad, '0426');
 * lock: keypad({ phone: true, longest: 4, ok: false }), // judged at the fourth key
 */
export function keypad(options: KeypadOptions = {}): Part<Keypad> {
  const { phone, longest, prompt, ok, clear, leadingZero, display, keepsText, on, faces, ...place } = options;
  return { make: (level) => new Keypad(level, options), place };
}
