/*
 * Draws the pictures for the cannon level LevelSorn17_349: two soldiers in white, two cannons, the
 * paint balls with their smoke, and the rainbow and bird of the happy end. Helpers build the
 * soldiers and the cannons, so that each pair differs only in animal, colour or direction.
 */
import {
  animal,
  bubble,
  type Colour,
  card,
  confetti,
  draw,
  fill,
  group,
  melt,
  numbered,
  oval,
  type PersonOptions,
  person,
  place,
  rainbow,
  rect,
  smoke,
  states,
  stroke,
  type Who,
  wheel,
} from '#draw';

/** Somebody in white who mustn't get dirty: clean, splashed with paint, and glad. */
function soldier(key: string, who: Who, paint: Colour) {
  const look = (options: PersonOptions) =>
    person(who, 158, { clothes: 'suit', colour: 'white', second: 'white', ...options });
  // Each blob is x, y and width; the height is 0.8 of the width, so 42 gives 33.6.
  const blobs = [
    [-26, 34, 42],
    [30, 4, 36],
    [-10, -34, 40],
  ] as const;
  // The keys grow from the one passed in: 'soldier1' also gives soldier1Splashed and soldier1Glad,
  // which the level's scene names.
  return states({
    [key]: look({ pose: 'coverMouth', face: 'worry' }),
    [`${key}Splashed`]: group(
      look({ pose: 'carry', face: 'dizzy' }).ink(),
      ...blobs.map(([x, y, size]) =>
        oval(size, size * 0.8, paint)
          .plain()
          .at(x, y),
      ),
    ),
    [`${key}Glad`]: look({ pose: 'cheer', face: 'happy' }),
  });
}

/** A cannon that points to the right. */
const gun = (colour: Colour) =>
  melt(
    fill('M-92 -34H70V34H-92Q-122 0 -92 -34Z', colour),
    rect(22, 84, colour, 6).at(76, 0),
    rect(14, 68, 'gold').at(-30, 0),
  );

/**
 * The frame of smoke for each step, paired by index with the colours in paints. Both lists need
 * the same length, and the level flips through exactly smoke1 to smoke5.
 */
const puffs = [1, 2, 2, 3, 3] as const;
const paints = ['rose', 'yellow', 'cyan', 'lime', 'purple'] as const;

/**
 * The colours belong together: gun1 is rose and its stray ball hits soldier1, who is splashed with
 * rose, while gun2 and soldier2 share cyan.
 */
export const pictures = {
  village: card(place('village', 510, 700, { ground: 0.45 })),
  /** Two wooden platforms, one on each side, with room below them. */
  forts: group(
    ...[-1, 1].flatMap((side) => [
      rect(16, 170, 'wood').at(side * 236, -80),
      rect(16, 170, 'wood').at(side * 108, -80),
      rect(160, 22, 'tan', 6).at(side * 171, 0),
    ]),
  ),
  ...soldier('soldier1', 'rabbit', 'rose'),
  ...soldier('soldier2', 'sheep', 'cyan'),
  gun1: gun('rose'),
  gun2: gun('cyan').flip(),
  shelf: group(stroke('M-46 10L0 40L46 10', 18, 'wood').ink(), wheel(62).at(0, -2)),
  fire: draw('💥', 74),
  ...states({
    bomb: oval(46, 46, 'purple').ink(),
    ...numbered(
      'smoke',
      puffs.map((frame, i) => smoke(110, { frame, colour: paints[i]! })),
    ),
  }),
  rainbow: group(rainbow(390), confetti(430, 220).at(0, 40)),
  ...states({
    crow: animal('crow', 120, { pose: 'fly', face: 'shock' }),
    parrot: animal('crow', 150, { pose: 'fly', face: 'love', colour: 'rose', second: 'cyan' }),
  }),
  /** "Now I'm a parrot!" */
  makeover: bubble('我成鹦鹉啦！', 'middle'),
  worried: bubble('别弄脏我的新衣服！', 'left'),
  /** "It's too high, we daren't get down!" */
  tooHigh: bubble('太高啦，不敢下去！', 'left'),
  splat: bubble('啪叽！成了花衣裳', 'left'),
  /** "They only just missed each other!" */
  nearly: bubble('哎呀，差点就撞上了！', 'left'),
  pretty: bubble('哇，炸出彩虹啦！', 'left'),
};
