/*
 * Draws the farm, an old man in four moods, a hen sitting or in flight, the chicks and the speech
 * bubbles. Small builders fix size and crop, so the looks made by one of them differ just in face
 * or pose. The level's scene picks its pictures by the exported keys.
 */
import { animal, bubble, card, draw, type Face, frame, group, person, place, rect, states, steps } from '#draw';

const grandpa = (face: Face) =>
  person('grandpa', 520, { face, pose: 'fold' }).ink().crop(320, 420, 0, 95).endsAt('bottom');

/**
 * Both wing poses get one box, 260 wide and 282 high, so alternating them doesn't shift the hen.
 */
const flyingHen = (pose: 'fly' | 'fly2') =>
  animal('hen', 275, { pose, face: 'shock' }).ink().boxed({ left: -130, right: 130, bottom: -141, top: 141 });

/**
 * Numbers 1 and 4 are happy: second and fifth in the upper row, but the two ends of the lower one,
 * which passes `i + 1`.
 */
const chick = (i: number) => animal('chick', 50, { face: i % 3 === 1 ? 'happy' : 'smile' }).ink();

export const pictures = {
  farm: card(place('farm', 510, 730, { ground: 0.42, colouring: 'morning' })),
  table: card(
    frame(
      510,
      190,
      rect(510, 190, 'tan').plain(),
      rect(510, 30, 'wood').plain().at(0, -80),
      draw('🌽', 84).turn(30).ink().at(-170, 10),
      draw('🌽', 70).turn(-50).ink().at(-110, -14),
    ),
  ),
  ...states({
    grandpa: grandpa('sly'),
    grandpaSmug: grandpa('smug'),
    grandpaShocked: grandpa('shock'),
    grandpaLaughing: grandpa('happy'),
  }),
  ...states({
    cup: animal('hen', 275, { pose: 'sit', face: 'smug' }),
    henFluttering: flyingHen('fly'),
    henFlapping: flyingHen('fly2'),
  }),
  /** Ten chicks, close enough together for one hen. */
  dices: group(
    ...steps(0, 6).map((i) => chick(i).at(42 * i - 105, 20)),
    ...steps(0, 4).map((i) => chick(i + 1).at(46 * i - 69, -22)),
  ),
  eleventh: animal('chick', 84, { face: 'happy' }),
  /** "And me!" */
  eleventhCheeps: bubble('还有我！', 'left'),
  /** "Guessing without a look? Doesn't count!" */
  noGuessing: bubble('看都不看？\n瞎蒙不算！', 'left'),
  /** "Count again!" */
  countAgain: bubble('再数一数？', 'left'),
  /** "Hands off! I want to be picked up!" */
  liftMe: bubble('别闹，要抱抱！', 'middle'),
  /** "I never said you couldn't look!" */
  beaten: bubble('忘了说\n不许看啦！', 'left'),
};
