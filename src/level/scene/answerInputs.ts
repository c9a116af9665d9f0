/** The scene parts with which a player enters an answer: a counter, two digits, or a text box. */
import { onClick } from '#engine/button';
import type { Component } from '#engine/component';
import type { FingerEvent } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import { Label } from '#engine/label';
import { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { INK, type Part, type Place } from '#engine/scene';
import { playEffect } from '#engine/sound';
import { TextBox } from '#engine/textBox';
import { CaptionButton, sharedPicture } from './buttons';

const PLACE: Place = { y: -330 };

/** A counter, digits or an answer box, with its "确定" button. `this.answer(input, …)` names the right answer. */
export abstract class AnswerInput extends Node {
  /** `'box'` for an answer box, `'counter'` for a counter and for digits. */
  abstract readonly kind: 'counter' | 'box';
  /** The answer as it stands now, as text and without a counter's unit. */
  abstract readonly value: string;
  /** The "确定" button. */
  readonly ok: CaptionButton;
  /** Called when "确定" is pressed. `answer` sets it; a level that judges the answer itself may replace it. */
  onOk: (event: FingerEvent) => void = () => {};
  /** Called when a counter's "清除" is pressed, before the count is reset. */
  onClear: () => void = () => {};

  constructor(
    protected readonly level: Component,
    ok: Point,
  ) {
    super();
    this.ok = this.addAt(new CaptionButton(level, '确定', { colour: 'green', width: 156 }), ok);
    onClick(this.ok, ({ event }) => this.onOk(event));
  }

  /** Resets the input to its first value. */
  abstract clear(): void;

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

/** The base of the inputs that are changed by plus and minus buttons. */
abstract class Stepper extends AnswerInput {
  readonly kind = 'counter';

  /** Adds a sheet with `text` on it, and returns the label. */
  protected addDisplay(text: string, width: number, place: Point): Label {
    return this.addSheet(width, place).add(Object.assign(new Label(text, 64), { tint: INK }));
  }

  /** Adds a plus or minus button that clicks and calls back. */
  protected addKey(sign: 'plus' | 'minus', place: Point, callback: () => void): void {
    const key = this.addAt(Object.assign(new Picture(), { name: sign }), place);
    key.show(sharedPicture(this.level, sign));
    onClick(key, () => {
      playEffect('click');
      callback();
    });
  }
}

class Counter extends Stepper {
  #count: number;
  readonly #label: Label;

  constructor(
    level: Component,
    private readonly first: number,
    private readonly unit: string,
  ) {
    super(level, { x: 88, y: -106 });
    this.#count = first;
    this.#label = this.addDisplay('', 230, { x: 0, y: 0 });
    this.addKey('minus', { x: -172, y: 0 }, () => this.#show(this.#count - 1));
    this.addKey('plus', { x: 172, y: 0 }, () => this.#show(this.#count + 1));
    const clear = this.addAt(new CaptionButton(level, '清除', { colour: 'white', width: 156 }), { x: -88, y: -106 });
    onClick(clear, () => {
      this.onClear();
      this.clear();
    });
    this.clear();
  }
  get value(): string {
    return String(this.#count);
  }
  clear(): void {
    this.#show(this.first);
  }
  #show(count: number): void {
    this.#count = count;
    this.#label.text = `${count}${this.unit}`;
  }
}

class Digits extends Stepper {
  readonly #digits: readonly Label[];

  constructor(level: Component) {
    super(level, { x: 130, y: 0 });
    this.#digits = [-140, -30].map((x) => {
      const digit = this.addDisplay('0', 98, { x, y: 0 });
      const step = (by: number) => {
        digit.text = String(Math.min(9, Math.max(0, Number(digit.text) + by)));
      };
      this.addKey('plus', { x, y: 100 }, () => step(1));
      this.addKey('minus', { x, y: -100 }, () => step(-1));
      return digit;
    });
  }
  get value(): string {
    return this.#digits.map(({ text }) => text).join('');
  }
  clear(): void {
    for (const digit of this.#digits) digit.text = '0';
  }
}

class AnswerBox extends AnswerInput {
  readonly kind = 'box';
  readonly #box: TextBox;

  constructor(level: Component, hint: string) {
    super(level, { x: 155, y: 0 });
    const sheet = this.addSheet(300, { x: -84, y: 0 });
    const field = sheet.add(Object.assign(new Node(), { width: 270, height: sheet.height }));
    this.#box = field.attach(TextBox, { kind: 'TextBox', placeholder: hint });
  }
  get value(): string {
    return this.#box.text;
  }
  clear(): void {
    this.#box.text = '';
  }
}

/** The options of `counter`. */
export interface CounterOptions extends Place {
  /** The number shown at first and after "清除". Default: 0. */
  readonly start?: number;
  /** A text shown after the number, such as "个". It is no part of the answer. Default: none. */
  readonly unit?: string;
}

/** The options of `answerBox`. */
export interface AnswerBoxOptions extends Place {
  /** The placeholder shown while the box is empty. Default: none. */
  readonly hint?: string;
}

/**
 * A scene part: a number with minus and plus, and "清除" and "确定" below. It has no bounds, so it can go below 0.
 * Default place: y -330. Name the right number with `this.answer`.
 */
export function counter({ start = 0, unit = '', ...place }: CounterOptions = {}): Part<AnswerInput> {
  return { make: (level) => new Counter(level, start, unit), place: { ...PLACE, ...place } };
}

/**
 * A scene part: two digits from 0 to 9, each with plus and minus, and "确定". Its value reads like "08".
 * Default place: y -330. Name the right number with `this.answer`.
 */
export const digits = (place: Place = {}): Part<AnswerInput> => ({
  make: (level) => new Digits(level),
  place: { ...PLACE, ...place },
});
/** A scene part: a text box with "确定". Default place: y -330. Name the right text with `this.answer`. */
export function answerBox({ hint = '', ...place }: AnswerBoxOptions = {}): Part<AnswerInput> {
  return { make: (level) => new AnswerBox(level, hint), place: { ...PLACE, ...place } };
}
