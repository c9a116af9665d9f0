import {
  type Art,
  animal,
  bubble,
  type Colour,
  curtain,
  type Face,
  fill,
  group,
  melt,
  oval,
  placeCard,
  rect,
  rod,
  states,
} from '#draw';

/** The height of an ostrich, and where its legs are, from the middle of its feet. */
const HEIGHT = 400;
const LEG_X = [-20, 17] as const;

const RAINBOW: readonly Colour[] = ['red', 'orange', 'yellow', 'green', 'blue', 'purple'];

/** A pair of striped socks, from the top down. */
const socks = (stripes: readonly Colour[]) =>
  group(
    ...LEG_X.map((x) =>
      melt(...stripes.map((colour, i) => rect(26, 17, colour, 3).at(x, 16 * (stripes.length - i) - HEIGHT / 2))).ink(),
    ),
  );

const ostrich = (face: Face, ...clothes: readonly Art[]) =>
  group(animal('ostrich', HEIGHT, { face }).ink(), ...clothes);
const scarf = melt(...RAINBOW.map((colour, i) => rect(50, 11, colour, 4).at(-58, 60 - i * 10)));
const rainbowSocks = socks(RAINBOW);
/** Socks that are only painted on: the last colour still drips. */
const paintedSocks = group(
  // A little has run down to the floor.
  ...(
    [
      [-34, 44, 'purple'],
      [6, 26, 'blue'],
      [44, 36, 'purple'],
    ] as const
  ).map(([x, width, colour]) =>
    oval(width, 11, colour)
      .plain()
      .at(x, -1 - HEIGHT / 2),
  ),
  rainbowSocks,
  ...[-29, -15, 9, 25].map((x, i) =>
    oval(9, i % 2 ? 20 : 14, 'purple')
      .plain()
      .at(x, 12 - HEIGHT / 2),
  ),
);
const puddle = melt(...RAINBOW.map((colour, i) => oval(170 - 26 * i, 44 - 7 * i, colour).at(4, 4 - HEIGHT / 2)));
/** One of the socks, stretched by the mouse that has slept in it beside the leg. */
const mouseInSock = group(
  animal('mouse', 62, { face: 'yawn' }).ink().at(27, -68),
  melt(
    ...RAINBOW.map((colour, i) =>
      fill(`M4 -9H${52 - 0.7 * i ** 2}L${52 - 0.7 * (i + 1) ** 2} 8H4Z`, colour).at(0, 16 * (6 - i) - HEIGHT / 2),
    ),
  ).ink(),
);

export const pictures = {
  stage: placeCard('stage'),
  /** "Oops, just paint!" */
  justPaint: bubble('哎呀，是颜料！', 'middle'),
  ...states({
    girl1: ostrich('smug', scarf),
    scarfBirdShy: ostrich('shy', scarf),
    scarfBirdAmused: ostrich('happy', scarf),
  }),
  ...states({
    girl2: ostrich('whistle', rainbowSocks),
    rainbowBirdSecretive: ostrich('sly', rainbowSocks),
    rainbowBirdProud: ostrich('happy', rainbowSocks),
    rainbowBirdStartled: ostrich('shock', rainbowSocks, mouseInSock),
  }),
  ...states({
    girl3: ostrich('smug', paintedSocks),
    /** The paint has run off its bare legs. */
    washedOff: ostrich('cry', puddle),
    paintedBirdAmused: ostrich('happy', paintedSocks),
  }),
  /** A light screen on two feet. */
  curtain: group(
    ...[-84, 84].map((x) => melt(rect(12, 200, 'wood'), rect(44, 12, 'wood', 6).at(0, -100)).at(x, -4)),
    curtain(168, 176, 'purple').at(0, 0),
    rod(196).at(0, 92),
  ),
  /** Its cloth, rolled round the rod. */
  curtainRolledUp: group(
    rod(210),
    group(rect(160, 34, 'purple', 14), rect(130, 5, 'lilac', 2).at(0, 7), rect(14, 36, 'gold', 3)).ink(),
  ).pad(0, 20),
};
