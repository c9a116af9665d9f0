/** Buttons with captions for a level's scene: a single one, or a row of choices. */
import { Button } from '#engine/button';
import type { Component } from '#engine/component';
import { Label } from '#engine/label';
import { Picture } from '#engine/picture';
import { INK, type Part, type Place } from '#engine/scene';
import { lineWidth } from '#engine/text';
import type { ResRequirer } from '#shell/resRequirer';

const FONT = 38;
const NOTE_FONT = 24;
const MARGIN = 30;
const NARROWEST = 120;
/** The greatest width of a row of choices, in units. */
const ROW = 490;
/** The units between two choices. */
const GAP = 14;

/** The colour of a `CaptionButton`. */
export type ButtonColour = 'amber' | 'green' | 'white';

/** The options of a `CaptionButton`. */
export interface CaptionButtonOptions {
  /** The button's colour; green is for the button that confirms or leads on. Default: `'amber'`. */
  readonly colour?: ButtonColour;
  /** The width in units. A long caption is written smaller to fit. Default: as the caption needs, at least 120. */
  readonly width?: number;
  /** The key of a picture of the level, stretched over the button in place of the coloured one. Default: none. */
  readonly face?: string | undefined;
  /** A line of small print below the caption. Default: none. */
  readonly note?: string | undefined;
}

/** A button with a caption. It does nothing by itself: give it to `touch`, `decoy` or `onClick`. */
export class CaptionButton extends Picture {
  readonly #caption: Label;
  readonly #fontSize: number;

  constructor(level: Component, text: string, options: CaptionButtonOptions = {}) {
    super();
    const { colour = 'amber', width = widthOf(text), face, note } = options;
    this.show(sharedPicture(level, colour));
    this.width = width;
    if (face) this.show(awaitedPicture(level, face), { keepSize: true });
    else this.slices = { left: 40, right: 40, top: 0, bottom: 0 };
    this.#fontSize = fontFor(text, width);
    const tint = colour === 'green' && !face ? 0xffffff : INK;
    // Raised a little, since the button has a darker edge below.
    this.#caption = this.add(Object.assign(new Label(text, this.#fontSize), { y: note ? 15 : 3, tint }));
    if (note) this.add(Object.assign(new Label(note, NOTE_FONT), { y: -14, tint }));
    this.attach(Button, { kind: 'Button' });
  }

  /** The caption. Setting it keeps the button's width; the font size too, unless the new text needs a smaller one. */
  get text(): string {
    return this.#caption.text;
  }
  set text(text: string) {
    this.#caption.text = text;
    this.#caption.fontSize = Math.min(this.#fontSize, fontFor(text, this.width));
  }

  /** Set to false to make the button pale and ignore `onClick`. A level's `touch` still answers. */
  set enabled(enabled: boolean) {
    (this.get(Button) as Button).enabled = enabled;
    this.opacity = enabled ? 255 : 110;
  }
}

/** Returns the address of a picture of the table `levelScene`, and makes `level` wait for that picture. */
export const sharedPicture = (level: Component, key: string): string | undefined =>
  awaitedPicture(level, `levelScene.${key}`);

function awaitedPicture(level: Component, look: string): string | undefined {
  const url = level.addressOf(look);
  (level as ResRequirer).setNetWorkFrameTexture(url);
  return url;
}

/**
 * A scene part: one amber button, as wide as its caption needs. The level's rule says what it does.
 * @param place The position, in units. Default: the middle of the screen.
 */
export const button = (caption: string, place: Place = {}): Part<CaptionButton> => ({
  make: (level) => new CaptionButton(level, caption),
  place,
});

/**
 * A list of scene parts: one button for each caption, in a row at y -430, or two to a row if they don't fit in one. The
 * level's rule says which one is right.
 * @example
 * const scene = levelScene('一加一等于二吗？', { answers: choices('是', '不是') }); // this.answers[0] is "是"
 */
export function choices<const C extends readonly string[]>(
  ...captions: C
): { readonly [I in keyof C]: Part<CaptionButton> } {
  const needed = Math.max(...captions.map((text) => lineWidth(text, FONT) + MARGIN));
  const share = (columns: number) => (ROW + GAP) / columns - GAP;
  const columns = needed <= share(captions.length) ? captions.length : 2;
  const width = Math.min(share(columns), Math.max(NARROWEST, needed + MARGIN));
  const rows = Math.ceil(captions.length / columns);
  const buttons = captions.map((caption, i): Part<CaptionButton> => {
    const line = Math.floor(i / columns);
    const inLine = Math.min(columns, captions.length - line * columns);
    const place = {
      x: ((i % columns) - (inLine - 1) / 2) * (width + GAP),
      y: -430 + (rows - 1 - line) * 105,
    };
    return { make: (level) => new CaptionButton(level, caption, { width }), place };
  });
  return buttons as { readonly [I in keyof C]: Part<CaptionButton> };
}

const widthOf = (text: string): number => Math.max(NARROWEST, lineWidth(text, FONT) + 2 * MARGIN);
const fontFor = (text: string, width: number): number => Math.min(FONT, (width - MARGIN) / lineWidth(text, 1));
