import { Node } from './node';
import { breakLines, lineWidth, textSize } from './text';

/** The colour of writing where nothing else is said: the dark line round all things. */
export const INK = 0x402a32;

export type Align = 'left' | 'centre' | 'right';

/** Where a line begins that leaves so much room. */
export const indent = (align: Align, room: number): number =>
  align === 'left' ? 0 : align === 'right' ? room : room / 2;

/** Writing, drawn white and coloured by `tint`. Its text gives the node its size at once. */
export class Label extends Node {
  /** Leaves the node's size as it is, whatever is written. */
  keepSize = false;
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

  get text(): string {
    return this.#text;
  }
  set text(text: string) {
    this.#text = text;
    this.#measure();
  }
  get fontSize(): number {
    return this.#fontSize;
  }
  set fontSize(size: number) {
    this.#fontSize = size;
    this.#measure();
  }
  get lineHeight(): number {
    return this.#lineHeight ?? this.#fontSize * 1.2;
  }
  set lineHeight(height: number) {
    this.#lineHeight = height;
    this.#measure();
  }
  get maxWidth(): number | undefined {
    return this.#maxWidth;
  }
  set maxWidth(width: number | undefined) {
    this.#maxWidth = width;
    this.#measure();
  }

  /** What is drawn, line by line. */
  get lines(): readonly Line[] {
    return breakLines(this.#text, this.#fontSize, this.#maxWidth).map((text) => ({
      width: lineWidth(text, this.#fontSize),
      runs: [{ text, size: this.#fontSize }],
    }));
  }

  protected sizeOfText(): { width: number; height: number } {
    return textSize(this.#text, this.#fontSize, { lineHeight: this.lineHeight, maxWidth: this.#maxWidth });
  }
  #measure(): void {
    if (!this.keepSize) Object.assign(this, this.sizeOfText());
  }
}

/** Characters of one look within a line. */
export interface TextRun {
  readonly text: string;
  readonly size: number;
  readonly colour?: string;
  readonly bold?: boolean;
  readonly underline?: boolean;
  /** The method that a tap calls. */
  readonly tap?: string;
}
export interface Line {
  readonly width: number;
  readonly runs: readonly TextRun[];
}
