// The options of `animal`, and what a species must supply to be drawn by it.
import type { Art } from '../art';
import type { Colour } from '../palette';
import type { Face } from '../person/options';

/**
 * The position of an animal's body. `stand` is every animal's usual one, also if it swims or hovers. `walk` and `walk2`
 * are two frames of walking, `fly` and `fly2` have the wings up and down. `hide` is drawn into the shell or hole.
 */
export type AnimalPose = 'stand' | 'walk' | 'walk2' | 'sit' | 'lie' | 'jump' | 'fly' | 'fly2' | 'hide';

/** The state of a face. */
export interface Expression {
  /** The mood: any face of the cast. Default: `'smile'`. */
  readonly face: Face;
  /** Shuts the eyes and keeps the rest of the expression. Default: false. */
  readonly blink: boolean;
  /** Opens the mouth, beak or jaws wide, whatever the mood. Default: false. */
  readonly open: boolean;
}

/** Changes to an animal's usual appearance. */
export interface AnimalOptions extends Partial<Expression> {
  /** The position of the body. `animal` throws if the kind does not have it. Default: `'stand'`. */
  pose?: AnimalPose;
  /** The main colour: of fur, feathers, wool or skin. Default: the kind's own. */
  colour?: Colour;
  /** The second colour: of mane, shell, spots, wings or belly. Default: the kind's own. */
  second?: Colour;
  /** A factor for the length of a giraffe's or an ostrich's neck. The body keeps its size and place. Default: 1. */
  neck?: number;
  /** Leaves out the tail of an animal on four legs. The spot `tail` is where it would begin. Default: false. */
  tailless?: boolean;
}

/** An animal's options with all defaults filled in. */
export type Look = Readonly<Required<AnimalOptions>>;

/** One kind of animal. */
export interface Species {
  /** The default for the option `colour`. */
  readonly colour: Colour;
  /** The default for the option `second`. */
  readonly second: Colour;
  /** The poses that the kind has besides `stand`. */
  readonly poses: readonly AnimalPose[];
  /**
   * Draws the animal looking left, on the ground y = 0, at the scale of a face of the cast (a head 68 units wide). The
   * drawing has the spots `head`, `eyes`, `mouth`, `back` and `tail`.
   */
  draw(look: Look): Art;
}
