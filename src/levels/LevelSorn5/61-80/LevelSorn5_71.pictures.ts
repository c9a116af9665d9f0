/*
 * Draws two bathers, the towels that hide them and what comes to light when the towels drop. Each
 * bather's shadow is made from the same figure and pose as the hidden bather, and the level puts
 * both at the same spot, so the outline on the towel fits its owner.
 */
import {
  animal,
  bubble,
  fill,
  group,
  line,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';

const bear = (options: PersonOptions) => person('bear', 350, { clothes: 'pyjamas', ...options });
const cat = (options: PersonOptions) => person('cat', 350, { clothes: 'pyjamas', colour: 'pink', ...options });
/**
 * Takes the builder as `who`, so one function serves both bathers; only the flat, faint outline is
 * left.
 */
const asShadow = (options: PersonOptions, who: typeof bear) => who(options).shape('ink').plain().fade(0.25);
/**
 * Used for the bather and the shadow alike: a new pose here changes both.
 */
const bearPose: PersonOptions = { pose: 'coverMouth', face: 'shy' };
const catPose: PersonOptions = { pose: 'fold', face: 'wink' };

/**
 * The pegs at 244 meet the washing line: with the towel at y -52 they come to 192, and the line
 * hangs at 196. `heap` is drawn at its full height, so the level resets the squashed towel's scale
 * when it shows.
 */
export const pictures = {
  garden: placeCard('garden'),
  ...states({
    girl1: bear(bearPose),
    bearCaught: bear({ pose: 'shrug', face: 'shock' }),
    bearProud: bear({ pose: 'pump', face: 'happy' }),
    shadow1: asShadow(bearPose, bear),
  }),
  ...states({
    girl2: cat(catPose),
    catCaught: cat({ pose: 'coverMouth', face: 'shy' }),
    catAshamed: cat({ pose: 'coverEyes', face: 'shy' }),
    shadow2: asShadow(catPose, cat),
  }),
  line: group(
    line(
      [
        [-250, 10],
        [0, -6],
        [250, 10],
      ],
      6,
      'bark',
      { curve: true },
    ),
  ),
  curtain: group(
    rect(224, 500, 'cyan', 8),
    ...[-200, -170, 190].map((y) => rect(224, 14, 'white').at(0, y)),
    ...[-70, 70].map((x) => rect(16, 44, 'amber', 5).at(x, 244)),
  ),
  /** A towel in a heap on the grass. */
  heap: group(
    fill('M-112 30Q-118 4 -82 2Q-70 -34 -30 -22Q-4 -48 34 -26Q70 -36 82 -4Q120 2 110 30Q0 44 -112 30Z', 'cyan'),
    stroke('M-78 6Q-40 18 -26 -18M84 0Q40 20 32 -22M-50 30Q0 8 50 32', 6, 'blue').plain(),
    stroke('M-96 20Q-60 26 -44 34M98 18Q70 20 58 34', 9, 'white').plain(),
  ),
  /** What makes the right towel the heavier one: it was still dripping. */
  puddle: group(melt(oval(290, 92, 'blue'), oval(150, 12, 'ice').at(-10, -36))),
  /** It was in the right towel. */
  fish: animal('fish', 84, { face: 'wink' }),
  /** The fish: "The cat scrubs its back with me!" */
  complaint: bubble('猫拿我搓背！', 'right'),
  verdict: bubble('我这条更轻！', 'left'),
};
