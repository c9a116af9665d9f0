/** The scene parts with which a player enters an answer: a counter, two digits, or a text box. */
import { onClick } from '#engine/button';
import type { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { FingerEvent } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import { Label } from '#engine/label';
import { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { INK, type Part, type Place } from '#engine/scene';
import { playEffect } from '#engine/sound';
import { TextBox } from '#engine/textBox';
import { runningLevel } from '../runningLevel';
import { CaptionButton, sharedPicture } from './buttons';
import { repeatWhileHeld } from './repeatWhileHeld';

const PLACE: Place = { y: -330 };

/** A counter, digits, an answer box or a keypad. `this.answer(input, …)` names the right answer. */
export abstract class AnswerInput extends Node {
  /** The kind of input; digits count as a `'counter'`. */
  abstract readonly kind: 'counter' | 'box' | 'keypad';
  /** The answer as it stands now, as text and without a counter's unit. A level may set it. */
  abstract value: string;
  /** Whether `answer` clears a wrong entry. Default: false for a counter and digits, else true unless `keepsText`. */
  clearsWhenWrong = false;
  /** Called when the entry is to be judged. `answer` sets it; a level that judges the answer itself may replace it. */
  onOk: (event: FingerEvent) => void = () => {};
  /** Called when the button that clears is pressed, before the entry is reset. `answer` sets it for a counter. */
  onClear: () => void = () => {};
  /** Called with the new `value` each time that the player or the level changes it. */
  onChange: (value: string) => void = () => {};

  /** The button that the keyboard's return key taps. Default: `ok`. */
  returnTaps: Node;

  constructor(
    protected readonly level: Component,
    /** The button that has the entry judged: "确定", or a keypad's "OK". A level may let it be dragged. */
    readonly ok = new CaptionButton(level, '确定', { colour: 'green', width: 156 }),
  ) {
    super();
    this.add(ok);
    this.returnTaps = ok;
  }

  /** Resets the input to its first value. */
  abstract clear(): void;

  /** Whether the level is won. From then on the player can't change the entry, which the result's photo shows. */
  protected get settled(): boolean {
    return runningLevel()?.playedResultType === 'Win';
  }

  /** Ends the typing, with the text kept, and lets nobody type again. Only a text box has a keyboard. */
  disableKeyboard(): void {}

  /** Puts the button `ok` at `place`, and lets it call `onOk` at the press or at the release. */
  protected offerOk(place: Point, on: 'press' | 'release' = 'release'): void {
    const ok = this.addAt(this.ok, place);
    if (on === 'press') ok.on('start', (event) => this.onOk(event));
    else onClick(ok, (event) => this.onOk(event));
  }

  /** Adds `node` as a child at `place`, which also becomes its `startPos`. */
  protected addAt<N extends Node>(node: N, place: Point): N {
    return this.add(Object.assign(node, place, { startPos: place }));
  }

  /** Adds a white sheet of paper, `width` units wide, for text to stand on. */
  protected addSheet(width: number, place: Point): Picture {
    const sheet = this.addAt(new Picture(), place);
    sheet.show(sharedPicture(this.level, 'sheet'));
    sheet.slices = { left: 30, right: 30, top: 0, bottom: 0 };
    sheet.width = width;
    return sheet;
  }
}

/** A counter or digits: an input that is changed by plus and minus buttons. */
export abstract class Stepper extends AnswerInput {
  readonly kind = 'counter';
  /**
   * Called after the click of plus (1) or minus (-1), also for each repeat while it is held. The press counts only if
   * this returns true; if not, a held one stops repeating. Default: always for digits; for a counter, once the level is
   * ready.
   */
  allowsStep: (by: number) => boolean = () => true;

  /** Adds a sheet with `text` on it, and returns the label. */
  protected addDisplay(text: string, width: number, place: Point): Label {
    return this.addSheet(width, place).add(Object.assign(new Label(text, 64), { tint: INK }));
  }

  /**
   * Adds a plus (1) or minus (-1) button for the number that `read` gives. It is dead where `fits` refuses the next
   * one.
   */
  protected addKey(
    by: 1 | -1,
    place: Point,
    {
      read,
      write,
      fits,
      silent,
    }: { read(): number; write(count: number): void; fits(count: number): boolean; silent?: boolean },
  ): void {
    const name = by > 0 ? 'plus' : 'minus';
    const key = this.addAt(Object.assign(new Picture(), { name }), place);
    key.show(sharedPicture(this.level, name));
    const endRepeats = repeatWhileHeld(key);
    onClick(key, () => {
      const count = read() + by;
      if (this.settled || !fits(count)) return;
      if (!silent) playEffect('click');
      const counts = this.allowsStep(by);
      if (counts) write(count);
      // Only single taps lead below 0.
      if (!counts || (by < 0 && count <= 0)) endRepeats();
    });
  }
}

class Counter extends Stepper {
  override allowsStep = () => runningLevel()?.isAllUsefulResHasData() !== false;
  #value = '';
  readonly #label: Label;

  constructor(
    level: Component,
    private readonly options: CounterOptions,
  ) {
    super(level);
    const { ok = true, clear = true } = options;
    const x = ok && clear ? 88 : 0;
    if (ok) this.offerOk({ x, y: -106 });
    else this.ok.active = false;
    this.#label = this.addDisplay('', 230, { x: 0, y: 0 });
    const number = {
      read: () => Number(this.value),
      write: (count: number) => {
        this.value = String(count);
      },
      fits: (count: number) => !Number.isNaN(count), // a level may have set a word
    };
    for (const by of [-1, 1] as const) this.addKey(by, { x: by * 172, y: 0 }, number);
    if (clear) {
      const button = new CaptionButton(level, '清除', { colour: 'white', width: 156 });
      onClick(this.addAt(button, { x: -x, y: -106 }), () => {
        if (this.settled) return;
        this.onClear();
        this.clear();
      });
    }
    this.clear();
  }
  get value(): string {
    return this.#value;
  }
  set value(value: string) {
    this.#value = value;
    this.#label.text = value + (this.options.unit ?? '');
    this.onChange(value);
  }
  clear(): void {
    this.value = String(this.options.start ?? 0);
  }
}

class Digits extends Stepper {
  readonly #digits: readonly Label[];

  constructor(level: Component, { silent = false }: DigitsOptions) {
    super(level);
    this.offerOk({ x: 130, y: 0 });
    this.#digits = [-140, -30].map((x) => {
      const digit = this.addDisplay('0', 98, { x, y: 0 });
      const number = {
        read: () => Number(digit.text),
        write: (count: number) => {
          digit.text = String(count);
          this.onChange(this.value);
        },
        fits: (count: number) => count >= 0 && count <= 9,
        silent,
      };
      for (const by of [1, -1] as const) this.addKey(by, { x, y: by * 100 }, number);
      return digit;
    });
  }
  get value(): string {
    return this.#digits.map(({ text }) => text).join('');
  }
  set value(value: string) {
    for (const [i, digit] of this.#digits.entries()) digit.text = value.padStart(2, '0').charAt(i);
    this.onChange(this.value);
  }
  clear(): void {
    this.value = '00';
  }
}

class AnswerBox extends AnswerInput {
  readonly kind = 'box';
  readonly #box: TextBox;

  constructor(level: Component, { hint = '', start = '', ok = true, keepsText, on }: AnswerBoxOptions) {
    super(level);
    this.clearsWhenWrong = !keepsText;
    if (ok) this.offerOk({ x: 155, y: 0 }, on);
    else this.ok.active = false;
    const sheet = this.addSheet(300, { x: ok ? -84 : 0, y: 0 });
    const field = sheet.add(Object.assign(new Node(), { width: 270, height: sheet.height }));
    this.#box = field.attach(TextBox, { kind: 'TextBox', placeholder: hint, text: start });
    field.on('changed', () => this.onChange(this.value));
    field.on('return', () => engine.fingers.tapOn(this.returnTaps));
  }
  get value(): string {
    return this.#box.text;
  }
  set value(text: string) {
    this.#box.text = text;
    this.onChange(text);
  }
  clear(): void {
    this.value = '';
  }
  override disableKeyboard(): void {
    this.#box.enabled = false;
  }
}

/** The options of `counter`. */
export interface CounterOptions extends Place {
  /** The number shown at first and after "清除". Default: 0. */
  readonly start?: number;
  /** A text shown after the number, such as "个". It is no part of the answer. Default: none. */
  readonly unit?: string;
  /** With false there is no "确定", as for the first of two counters. Default: true. */
  readonly ok?: boolean;
  /** With false there is no "清除". Default: true. */
  readonly clear?: boolean;
}

/** The options of `digits`. */
export interface DigitsOptions extends Place {
  /** With true, plus and minus make no sound. Default: each change clicks. */
  readonly silent?: boolean;
}

/** The options of `answerBox`. */
export interface AnswerBoxOptions extends Place {
  /** The placeholder shown while the box is empty. Default: none. */
  readonly hint?: string;
  /** The text in the box at first. Default: none. */
  readonly start?: string;
  /** With false there is no "确定", and the level judges the text in `onChange`. Default: true. */
  readonly ok?: boolean;
  /** Leaves a wrong text in the box. Default: false. */
  readonly keepsText?: boolean;
  /** Whether "确定" answers as the finger comes down, or as it lifts. Default: `'release'`. */
  readonly on?: 'press' | 'release';
}

/**
 * A scene part: a number with minus and plus, and "清除" and "确定" below. It has no bounds, so it can go below 0. While
 * the level has set its `value` to a word, plus and minus do nothing. Default place: y -330. Name the right number with
 * `this.answer`.
 */
export function counter(options: CounterOptions = {}): Part<Stepper> {
  const { start, unit, ok, clear, ...place } = options;
  return { make: (level) => new Counter(level, options), place: { ...PLACE, ...place } };
}

/**
 * A scene part: two digits from 0 to 9, each with plus and minus, and "确定". Its value reads like "08". Default place: y
 * -330. Name the right number with `this.answer`.
 */
export function digits(options: DigitsOptions = {}): Part<Stepper> {
  const { silent, ...place } = options;
  return { make: (level) => new Digits(level, options), place: { ...PLACE, ...place } };
}

/** A scene part: a text box with "确定". Default place: y -330. Name the right text with `this.answer`. */
export function answerBox(options: AnswerBoxOptions = {}): Part<AnswerInput> {
  const { hint, start, ok, keepsText, on, ...place } = options;
  return { make: (level) => new AnswerBox(level, options), place: { ...PLACE, ...place } };
}
