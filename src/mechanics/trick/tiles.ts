/** Character tiles, and the rule that spells an answer with them. */
import { INK, Label } from '#engine/label';
import type { ScenePicture } from '#engine/picture';
import { type LookIn, type Looks, type Part, type Place, picture } from '#engine/scene';
import { shuffled } from '../core/chance';
import type { MarkPlace } from '../core/judgedLevel';
import { pickInOrder } from './picking';
import type { TouchLevel } from './touchLevel';
import type { TouchOptions } from './touchOptions';

/** A picture with a text on it: `tile.caption.text`. */
export type Tile<Look extends string = string> = ScenePicture<Look> & { readonly caption: Label };

/**
 * A scene part: a picture with a text in its middle. An answer slot is a tile with an empty text.
 * @param looks One picture key, or an object that gives several keys names.
 * @param place The position, and the `fontSize` of the text in units. Default: 48.
 * @example
 * tiles: [...'芒草瓜莓'].map((text, i) => tile('frame', text, { x: 100 * i - 150, y: -300 })),
 */
export function tile<const L extends Looks>(
  looks: L,
  text: string,
  { fontSize = 48, ...place }: Place & { readonly fontSize?: number } = {},
): Part<Tile<LookIn<L>>> {
  const base = picture(looks, place);
  return {
    ...base,
    make: (level) => {
      const node = base.make(level);
      return Object.assign(node, { caption: node.add(Object.assign(new Label(text, fontSize), { tint: INK })) });
    },
  };
}

/** The options of `spell`. */
export interface SpellOptions {
  /** When a touched tile counts. Default: `'lift'`, so that a tile counts too if it's dragged to its slot. */
  readonly on?: TouchOptions['on'];
  /** The tiles to choose from. A `Label`, such as a word of the question, serves too, but is never shuffled. */
  readonly tiles: readonly (Tile | Label)[];
  /** The slots that the chosen texts fill, in this order. */
  readonly slots: readonly Tile[];
  /** The texts that win. */
  readonly answers: readonly string[];
  /** Leaves a chosen tile in its place, to be chosen again. Default: false, and it is hidden. */
  readonly reuse?: boolean;
  /** Deals the tiles' texts anew at the start and whenever the slots are emptied. Default: false. */
  readonly shuffle?: boolean;
  /** The seconds for which a wrong answer stands in the slots. Default: 0.5. */
  readonly clearSeconds?: number;
  /** Where the tick or the cross appears. Default: the middle of the screen. */
  readonly at?: MarkPlace;
  /** Called after the right answer has won the level: the place to change the picture. */
  readonly solved?: () => void;
}

/**
 * Lets the player fill slots by touching tiles, each with a click. Full slots win with one of the `answers`; any other
 * text is wrong, and is cleared. Returns a function that clears the slots at once, for a reset button; a winning answer
 * stays.
 * @example
 * const clear = spell(this, { tiles, slots, answers: ['发奋图强'], shuffle: true });
 * this.touch(resetButton, clear);
 */
export function spell(level: TouchLevel, options: SpellOptions): () => void {
  const { tiles, slots, answers, on = 'lift', reuse = false, clearSeconds = 0.5, at } = options;
  const picks = pickInOrder(level, tiles, {
    on,
    silent: true,
    count: slots.length,
    again: reuse,
    picked: (chosen, index) => {
      level.play('click');
      (slots[index] as Tile).caption.text = chosen instanceof Label ? chosen.text : chosen.caption.text;
      chosen.active = reuse;
    },
    full: () => {
      if (answers.includes(slots.map(({ caption }) => caption.text).join(''))) {
        level.right(at);
        options.solved?.();
        return;
      }
      level.wrong(at);
      level.after(clearSeconds, clear);
    },
  });
  const clear = () => {
    if (level.playedResultType === 'Win') return;
    level.cancel(clear);
    for (const chosen of picks.things) chosen.active = true;
    for (const { caption } of slots) caption.text = '';
    picks.clear();
    if (options.shuffle) deal(tiles.flatMap((one) => (one instanceof Label ? [] : one.caption)));
  };
  clear();
  return clear;
}

function deal(captions: readonly Label[]): void {
  const texts = shuffled(captions.map(({ text }) => text));
  for (const [i, caption] of captions.entries()) caption.text = texts[i] as string;
}
