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
import { CaptionButton, shared } from './buttons';

const PLACE: Place = { y: -330 };

/** What an answer is entered with, and its "确定". */
export abstract class AnswerInput extends Node {
  abstract readonly kind: 'counter' | 'box';
  abstract readonly value: string;
  readonly ok: CaptionButton;
  /** Set by the level: what "确定" does. */
  onOk: (event: FingerEvent) => void = () => {};
  /** And what is heard of "清除". */
  onClear: () => void = () => {};

  constructor(
    protected readonly level: Component,
    ok: Point,
  ) {
    super();
    this.ok = this.put(new CaptionButton(level, '确定', { look: 'green', width: 156 }), ok);
    onClick(this.ok, ({ event }) => this.onOk(event));
  }
  /** Back to how it was at first. */
  abstract clear(): void;

  protected put<N extends Node>(node: N, place: Point): N {
    return this.add(Object.assign(node, place, { startPos: place }));
  }
  /** A sheet of paper to write on. */
  protected sheet(width: number, place: Point): Picture {
    const sheet = this.put(new Picture(), place);
    sheet.show(shared(this.level, 'sheet'));
    sheet.slices = { left: 30, right: 30, top: 0, bottom: 0 };
    sheet.width = width;
    return sheet;
  }
}

/** Digits or a number, changed by plus and minus. */
abstract class Steps extends AnswerInput {
  readonly kind = 'counter';

  protected write(text: string, width: number, place: Point): Label {
    return this.sheet(width, place).add(Object.assign(new Label(text, 64), { tint: INK }));
  }
  protected key(look: 'plus' | 'minus', place: Point, act: () => void): void {
    const key = this.put(Object.assign(new Picture(), { name: look }), place);
    key.show(shared(this.level, look));
    onClick(key, () => {
      playEffect('click');
      act();
    });
  }
}

class Counter extends Steps {
  #count: number;
  readonly #label: Label;

  constructor(
    level: Component,
    private readonly first: number,
    private readonly unit: string,
  ) {
    super(level, { x: 88, y: -106 });
    this.#count = first;
    this.#label = this.write('', 230, { x: 0, y: 0 });
    this.key('minus', { x: -172, y: 0 }, () => this.#show(this.#count - 1));
    this.key('plus', { x: 172, y: 0 }, () => this.#show(this.#count + 1));
    const clear = this.put(new CaptionButton(level, '清除', { look: 'white', width: 156 }), { x: -88, y: -106 });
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

class Digits extends Steps {
  readonly #digits: readonly Label[];

  constructor(level: Component) {
    super(level, { x: 130, y: 0 });
    this.#digits = [-140, -30].map((x) => {
      const digit = this.write('0', 98, { x, y: 0 });
      const step = (by: number) => {
        digit.text = String(Math.min(9, Math.max(0, Number(digit.text) + by)));
      };
      this.key('plus', { x, y: 100 }, () => step(1));
      this.key('minus', { x, y: -100 }, () => step(-1));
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
    const sheet = this.sheet(300, { x: -84, y: 0 });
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

/** A number with plus, minus, "清除" and "确定". It knows no bounds. */
export function counter({
  start = 0,
  unit = '',
  ...place
}: Place & { readonly start?: number; readonly unit?: string } = {}): Part<AnswerInput> {
  return { make: (level) => new Counter(level, start, unit), place: { ...PLACE, ...place } };
}
/** Two digits, each with plus and minus, and "确定". */
export const digits = (place: Place = {}): Part<AnswerInput> => ({
  make: (level) => new Digits(level),
  place: { ...PLACE, ...place },
});
/** A text box with "确定". */
export function answerBox({ hint = '', ...place }: Place & { readonly hint?: string } = {}): Part<AnswerInput> {
  return { make: (level) => new AnswerBox(level, hint), place: { ...PLACE, ...place } };
}
