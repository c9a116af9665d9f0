import {
  bubble,
  button,
  card,
  draw,
  group,
  melt,
  oval,
  type PersonOptions,
  panel,
  person,
  place,
  rect,
  smoke,
  states,
  word,
} from '#draw';
import { mountain } from './LevelSorn5_159.pictures';

const man = (options: PersonOptions) => person('man', 330, { clothes: 'suit', colour: 'navy', ...options });
const woman = (options: PersonOptions) => person('lady', 350, { colour: 'lilac', ...options });

const inLove = woman({ pose: 'hug', face: 'love' });
/** Her cheeks are glowing. */
const blushing = group(
  inLove.ink(),
  ...[-1, 1].map((side) =>
    oval(34, 22, 'red')
      .plain()
      .fade(0.5)
      .at(inLove.spot('mouth')[0] + 37 * side, inLove.spot('mouth')[1] + 4),
  ),
);
const puff = smoke(110);

export const pictures = {
  meadow: card(place('meadow', 510, 590, { ground: 0.4, colouring: 'morning' })),
  mountain: mountain(450),
  /** What the mountain raises as it lands. */
  dust: group(puff.at(-185, 0), puff.scale(0.8).at(-90, -14), puff.scale(0.8).at(90, -14), puff.at(185, 0)),
  ...states({
    man: man({ pose: 'kneel', hold: '🌹' }),
    manWorried: man({ pose: 'kneel', face: 'worry', hold: '🌹' }),
    manStartled: man({ pose: 'startle', face: 'shock' }),
    manHappy: man({ pose: 'cheer', face: 'love' }),
  }),
  ...states({
    girl: woman({ pose: 'think' }),
    womanRefusing: woman({ pose: 'fold', face: 'pout' }),
    womanLonging: woman({ pose: 'think', face: 'love' }),
    womanHappy: blushing,
    womanStartled: woman({ pose: 'startle', face: 'shock' }),
  }),
  /** What she dreams of: a mountain. */
  text1: bubble(mountain(130).ink(), 'right'),
  /** A painting of the sea: only one half of the vow. Its file has no transparency, so it fills its box. */
  icon: group(
    rect(130, 106, 'ink'),
    rect(122, 98, 'white'),
    rect(108, 84, 'sky'),
    rect(108, 36, 'sea').at(0, -24),
    draw('⛵', 54).at(0, 2),
  ).plain(),
  easel: melt(
    rect(10, 190, 'wood').at(0, -25),
    ...[-1, 1].map((side) =>
      rect(10, 150, 'wood')
        .turn(-10 * side)
        .at(48 * side, -55),
    ),
    rect(136, 12, 'wood').at(0, -62),
  ),
  /** The paper on which he has written his vow. */
  vow: panel(440, 92, 'lemon'),
  /** White, since the level tints it. */
  text2: word('山', 40, { colour: 'white' }).pad(2, 20),
  bt1: button(150, 92, 'rose', draw('💐', 62)),
  bt2: button(150, 92, 'cyan', draw('💍', 62)),
  bt3: button(150, 92, 'amber', draw('🚗', 62)),
  /** He says: "Nobody can carry a mountain!" */
  unmoved: bubble('山可搬不动呀！'),
  /** The word "mountain": "Don't pull! I come at roll-call", which in Chinese is "tapping names". */
  rollCall: bubble('别拽，点名才到！', 'middle'),
  /** "Here is the mountain!" */
  tip: word('“山”在这儿呢！', 50, { colour: 'red', rim: 'white' }),
};
