/** Plain text as a node. */
import { Node } from './node';
import { breakLines, lineWidth, textSize } from './text';

/** The dark colour of the pictures' outlines, and the default tint of `label` and `richLabel` parts. */
export const INK = 0x402a32;
/** The colour of writing on a dark ground. */
export const WHITE = 0xffffff;

/** How the lines of a label are aligned within its width. */
export type Align = 'left' | 'centre' | 'right';

/** Returns how far from the left edge a line begins that is `spare` design units narrower than its label. */
export const indent = (align: Align, spare: number): number =>
  align === 'left' ? 0 : align === 'right' ? spare : spare / 2;

/** A node that shows text, in the colour of its `tint`. Each change of the text gives the node its size at once. */
export class Label extends Node {
  /** How the lines are aligned. Default: `'centre'`. */
  align: Align = 'centre';
  #text = '';
  #fontSize = 40;
  #lineHeight: number | undefined;
  #maxWidth: number | undefined;

  constructor(text = '', fontSize = 40) {
    super();
    this.#text = text;
    this.#fontSize = fontSize;
    this.#measure();
  }

  /** The text that is shown; `\n` begins a new line. */
  get text(): string {
    return this.#text;
  }
  set text(text: string) {
    this.#text = text;
    this.#measure();
  }

  /** The font size in design units. Default: 40. */
  get fontSize(): number {
    return this.#fontSize;
  }
  set fontSize(size: number) {
    this.#fontSize = size;
    this.#measure();
  }

  /** The distance from one line to the next, in design units. Default: 1.2 times the font size. */
  get lineHeight(): number {
    return this.#lineHeight ?? this.#fontSize * 1.2;
  }
  set lineHeight(height: number) {
    this.#lineHeight = height;
    this.#measure();
  }

  /** The width at which lines wrap, in design units. Default: no wrapping. */
  get maxWidth(): number | undefined {
    return this.#maxWidth;
  }
  set maxWidth(width: number | undefined) {
    this.#maxWidth = width;
    this.#measure();
  }

  /** The text as it is drawn, broken into lines. */
  get lines(): readonly Line[] {
    return breakLines(this.#text, this.#fontSize, this.#maxWidth).map((text) => ({
      width: lineWidth(text, this.#fontSize),
      runs: [{ text, size: this.#fontSize }],
    }));
  }

  override copy(): Label {
    const copy = new (this.constructor as typeof Label)(this.#text, this.#fontSize);
    copy.#lineHeight = this.#lineHeight;
    copy.#maxWidth = this.#maxWidth;
    return this.copyInto(copy);
  }

  /** Measures the text, in design units. */
  protected sizeOfText(): { width: number; height: number } {
    return textSize(this.#text, this.#fontSize, { lineHeight: this.lineHeight, maxWidth: this.#maxWidth });
  }
  #measure(): void {
    Object.assign(this, this.sizeOfText());
  }
}

/** Characters of one style within a line. */
export interface TextRun {
  /** The characters, without markup. */
  readonly text: string;
  /** The font size in design units. */
  readonly size: number;
  /** A CSS colour. Default: the label's tint. */
  readonly colour?: string;
  /** Whether the characters are bold. Default: false. */
  readonly bold?: boolean;
  /** Whether the characters are underlined. Default: false. */
  readonly underline?: boolean;
  /** The name of the method that a tap on these characters calls; see `RichLabel`. */
  readonly tap?: string;
}

/** One drawn line of a label. */
export interface Line {
  /** The width in design units. */
  readonly width: number;
  /** The line's characters from left to right, grouped by style. */
  readonly runs: readonly TextRun[];
}
