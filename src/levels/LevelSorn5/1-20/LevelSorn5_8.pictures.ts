import {
  type Art,
  bubble,
  draw,
  glow,
  group,
  melt,
  oval,
  type PersonOptions,
  placeCard,
  rect,
  sparkles,
  states,
  stroke,
  withFace,
} from '#draw';
import { dottedRabbit, sewn, warmRabbit } from './rabbitLady';

const pearls = [-22, -12, 0, 12, 22].map((x) => oval(11, 11, 'white').at(x, -28 - 8 * Math.cos(x / 16)));
const pearlCat = (options: PersonOptions) => sewn('cat', { clothes: 'dress', colour: 'purple', ...options }, ...pearls);
const sashBear = (options: PersonOptions) =>
  sewn('bear', { clothes: 'dress', colour: 'teal', ...options }, rect(62, 11, 'gold', 5).at(0, -62));

/** The moods of a lady who is suspected. She does hide something: a snack. */
const moods = (lady: (options: PersonOptions) => Art, snack: Art) => ({
  caught: lady({ pose: 'carry', face: 'shy', hold: snack }),
  amazed: lady({ pose: 'clasp', face: 'wow', look: 'up', tilt: 0, lean: -3 }),
  feasting: lady({ pose: 'carry', face: 'yum', hold: snack }),
});
const [dotted, pearl, sash] = [
  moods(dottedRabbit, draw('🥕', 120)),
  moods(pearlCat, draw('🐟', 110)),
  moods(sashBear, draw('🍯', 100)),
];

const candle = (x: number, y: number) => group(rect(16, 44, 'paper', 4).at(x, y), draw('🔥', 30).at(x, y + 36));

export const pictures = {
  palace: placeCard('palace', { ground: 0.4 }),
  ...states({
    girl1: warmRabbit,
    girl1Caught: dotted.caught,
    girl1Amazed: dotted.amazed,
    girl1Feasting: dotted.feasting,
  }),
  ...states({
    girl2: pearlCat({ pose: 'fold', face: 'smug' }),
    girl2Caught: pearl.caught,
    // Stars would be lost in her yellow face.
    girl2Amazed: pearlCat({ pose: 'clasp', face: 'love', lean: -3 }),
    girl2Feasting: pearl.feasting,
  }),
  ...states({
    girl3: sashBear({ pose: 'back', face: 'whistle' }),
    girl3Caught: sash.caught,
    girl3Amazed: sash.amazed,
  }),
  /** The diamond on its thread. */
  diamond: group(glow(112).at(0, -54), stroke('M0 -96V20', 4, 'silver'), draw('💎', 92).at(0, -54))
    .boxed({
      left: -70,
      right: 70,
      bottom: -110,
      top: 96,
    })
    .endsAt('top'),
  glint: sparkles(90),
  /** The face of the chandelier. */
  culprit: withFace(oval(112, 88, 'gold'), 'shy'),
  /** The chandelier: "Don't shake the room, I get dizzy!" */
  dizzy: bubble('别摇别晃，\n我头晕！', 'topLeft'),
  /** The chandelier: "Is that all? I hardly felt it!" */
  unshaken: bubble('就这点劲？\n我稳着呢！', 'topLeft'),
  /** The chandelier: "I like to look pretty, too…" */
  confession: bubble('我也爱美嘛…', 'topLeft'),
  /** A chandelier with glass drops. */
  chandelier: group(
    stroke('M0 -92L-118 -8M0 -92L118 -8', 5, 'gold'),
    rect(10, 120, 'gold', 3).at(0, 70),
    oval(26, 22, 'amber').at(0, 92),
    ...[-130, -66, 66, 130].map((x) => candle(x, 36)),
    melt(oval(310, 46, 'gold'), oval(250, 20, 'amber').at(0, 4)),
    ...[-120, -80, -40, 0, 40, 80, 120].map((x, i) =>
      oval(18, 34, i % 2 ? 'ice' : 'sky').at(x, -34 + Math.abs(x) / 12),
    ),
  ),
};
