import { Button } from '#engine/button';
import type { Component } from '#engine/component';
import { Label } from '#engine/label';
import { Picture } from '#engine/picture';
import { INK, label, layer, type Part, type Place } from '#engine/scene';
import { lineWidth } from '#engine/text';
import type { ResRequirer } from '#shell/resRequirer';

const FONT = 38;
const MARGIN = 30;
const NARROWEST = 120;
/** What a row of answers may take, and the room between two. */
const ROW = 490;
const GAP = 14;

export type ButtonLook = 'amber' | 'green' | 'white';

/** A button that is as wide as its caption needs. What it does is up to the level. */
export class CaptionButton extends Picture {
  readonly #caption: Label;

  constructor(level: Component, text: string, { look = 'amber' as ButtonLook, width = widthOf(text) } = {}) {
    super();
    this.show(shared(level, look));
    this.width = width;
    this.slices = { left: 40, right: 40, top: 0, bottom: 0 };
    const fontSize = Math.min(FONT, (width - MARGIN) / lineWidth(text, 1));
    // The slab has a darker edge below.
    this.#caption = this.add(
      Object.assign(new Label(text, fontSize), { y: 3, tint: look === 'green' ? 0xffffff : INK }),
    );
    this.attach(Button, { kind: 'Button' });
  }
  get text(): string {
    return this.#caption.text;
  }
  set text(text: string) {
    this.#caption.text = text;
  }
  /** A pale one answers nothing. */
  set enabled(enabled: boolean) {
    (this.get(Button) as Button).enabled = enabled;
    this.opacity = enabled ? 255 : 110;
  }
}

/** The address of a picture that all levels share. The level waits for it. */
export function shared(level: Component, look: string): string | undefined {
  const url = level.addressOf(`levelScene.${look}`);
  (level as ResRequirer).setNetWorkFrameTexture(url);
  return url;
}

/** One button with a caption. */
export const button = (caption: string, place: Place = {}): Part<CaptionButton> => ({
  make: (level) => new CaptionButton(level, caption),
  place,
});

/** A row of answers, or two to a row where they are long. */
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

/** The keys "0" to "9", "CE" and "OK", and a display. What they do is the level's. */
export function keypad(display: string, place: Place = {}) {
  const keys = ['1', '2', '3', '4', '5', '6', '7', '8', '9', 'CE', '0', 'OK'].map(
    (text, i): Part<CaptionButton> => ({
      make: (level) => new CaptionButton(level, text, { width: 127, look: text.length > 1 ? 'amber' : 'white' }),
      place: { x: 137 * ((i % 3) - 1), y: 40 - 103 * Math.floor(i / 3) },
    }),
  );
  return layer({ display: label(display, { y: 160, fontSize: 80 }), keys }, place);
}

const widthOf = (text: string): number => Math.max(NARROWEST, lineWidth(text, FONT) + 2 * MARGIN);
