/*
 * Draws the pictures for the chestnut puzzle, which the level's scene looks up by the keys of the
 * exported object, so a renamed key has to change there too. Keys wrapped together in `states` are
 * the looks that one scene picture switches between, such as the whole and the cracked nut. The
 * path strings count y downwards, while `at` counts it upwards.
 */
import {
  animal,
  bubble,
  cardLayer,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  stroke,
} from '#draw';

/** A woodpecker that faces left: a crow's shape in other feathers, with a red crest. */
const woodpecker = (face: Face, pose: 'stand' | 'sit' | 'fly') => {
  // Comes before the crest, whose place depends on this bird's head, but goes last into the group,
  // so that its body covers the crest's lower edge.
  const bird = animal('crow', 135, { colour: '#6CC4A1', second: 'white', face, pose });
  // Asking the bird itself keeps the crest on the head in each pose. With the offset of 32, the
  // crest's tip, 40 up in its own path, ends 72 above this spot.
  const [x, y] = bird.spot('head');
  return group(
    fill('M-26 0Q-20 -34 4 -40L2 -26L26 -36L20 -18L42 -20L26 6Z', 'red', 4)
      .at(x, y + 32)
      .ink(),
    bird.ink(),
  );
};
/**
 * One size for the three moods, so that he doesn't grow or shrink when the level swaps them.
 */
const monkey = (options: PersonOptions) => person('monkey', 260, options);

/**
 * The hole in `wood` lies at (-85, 180), and the scene lowers that picture by 40, so its touch
 * area sits at about y 140. Move the two together, and the nut with them.
 */
export const pictures = {
  hills: placeCard('hills', { ground: 0.3, colouring: 'autumn' }),
  wood: cardLayer(
    group(
      stroke('M0 30Q110 -6 226 6', 24, 'wood'),
      fill('M-176 -420Q-160 0 -180 240Q-190 290 -222 306H52Q20 290 10 240Q-10 0 6 -420Z', 'wood'),
      stroke('M-130 0v90M-60 40v120M-110 170v70M-30 -20v40', 6, 'bark'),
      oval(146, 172, 'tan').at(-85, 180),
      oval(120, 146, 'night').at(-85, 180),
    ).ink(),
    group(...[-230, -135, -40, 50].map((x, i) => oval(140, 150, 'amber').at(x, 385 + 14 * (i % 2)))).ink(),
  ),
  ...states({
    nut: group(
      fill('M0 -46Q44 -24 42 12Q38 42 0 42Q-38 42 -42 12Q-44 -24 0 -46Z', 'orange'),
      fill('M-41 16Q0 4 41 16Q36 42 0 42Q-36 42 -41 16Z', 'sand'),
      stroke('M-22 -6Q-20 -18 -10 -26', 6, 'lemon'),
    ),
    nutCracked: group(
      fill('M0 -46Q44 -24 42 2L20 -8L2 4L-18 -8L-42 2Q-44 -24 0 -46Z', 'orange').turn(-38).at(-52, 20).ink(),
      melt(oval(66, 68, '#F2C879'), stroke('M-4 -32Q8 -20 2 -6', 4, 'tan'))
        .at(0, 10)
        .ink(),
      melt(
        fill('M-42 10L-20 0L0 12L20 0L42 10Q38 42 0 42Q-38 42 -42 10Z', 'orange'),
        fill('M-38 26Q0 14 38 26Q30 42 0 42Q-30 42 -38 26Z', 'sand'),
      ).ink(),
    ),
  }),
  ...states({
    bird1: woodpecker('sly', 'stand'),
    bird2: woodpecker('sleep', 'sit'),
    bird3: woodpecker('angry', 'fly'),
    birdHelping: woodpecker('happy', 'fly').turn(-25),
  }),
  worm: draw('🪱', 80).pad(8),
  glove: draw('🧤', 96),
  ...states({
    monkey: monkey({ pose: 'think', face: 'yum' }),
    monkeyDucking: monkey({ pose: 'coverEyes', face: 'scared' }),
    monkeyGlad: monkey({ pose: 'lift', face: 'happy' }),
  }),
  /** "When I'm hungry I peck at anything!" */
  hungry: bubble('我一饿，\n见啥啄啥！', 'middle'),
  /** "A cap! But I'm still hungry…" */
  cosy: bubble('帽子真暖和，\n可我还饿……', 'middle'),
  /** The monkey: "I have four hands!" */
  fourHands: bubble('就一只？\n我有四只手！', 'middle'),
  /** "There, shelled for you!" */
  shelled: bubble('顺手帮你\n开个壳！', 'middle'),
  /** "Full up, off duty." */
  full: bubble('吃饱了，\n下班～', 'middle'),
};
