/*
 * Draws the still pictures for a quarrel between two old people: both figures in several moods,
 * their speech bubbles, the laid table and the gifts. Two helpers fix the figures' size and
 * facing, and the exported table gives each finished drawing a key.
 */
import {
  animal,
  bubble,
  draw,
  frame,
  group,
  hearts,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
} from '#draw';

/**
 * The spread comes after `turned`, so a caller's options win over it. The sulking pictures pass
 * 190, which is also the width of the scene's `hisBody` and `herBody`.
 */
const grandpa = (options: PersonOptions, width = 312) =>
  frame(
    width,
    430,
    person('grandpa', 380, { turned: true, ...options })
      .flip()
      .ink(),
  );
/**
 * Unlike `grandpa` she isn't flipped here, so the two face opposite ways. The extra `flip()` on
 * each glad picture reverses that facing.
 */
const grandma = (options: PersonOptions, width = 312) =>
  frame(width, 430, person('grandma', 370, { turned: true, ...options }).ink());

/** A round table, laid for a birthday. */
const teaTable = melt(
  ...[-140, -84, -28, 28, 84, 140].map((x) => oval(58, 70, 'rose').at(x, -34 + Math.abs(x) / 9)),
  oval(340, 76, 'white'),
).ink();

/**
 * The scene looks pictures up by these keys, so a renamed key must change there too.
 */
export const pictures = {
  livingRoom: placeCard('livingRoom', 0.45, teaTable.at(0, -335)),
  role_1_1: grandpa({ face: 'angry', pose: 'fold' }, 190),
  grandpaFuming: grandpa({ face: 'furious', pose: 'hips' }),
  role_1_2: grandpa({ face: 'happy', pose: 'hug', tilt: -8, reach: { left: [30, -50], right: [120, 10] } }).flip(),
  role_2_1: grandma({ face: 'angry', pose: 'fold' }, 190),
  grandmaFuming: grandma({ face: 'furious', pose: 'hips' }),
  role_2_2: grandma({ face: 'shy', pose: 'bow', tilt: 10 }).flip(),
  hisGrumble: bubble('我才不先\n低头呢！', 'middle'),
  herGrumble: bubble('我才不先\n迈步呢！', 'middle'),
  /** "I won't fall for that", which in Chinese is "I don't eat that". */
  unmoved: bubble('我不吃\n这一套！', 'middle'),
  /** "Pressing my head down doesn't count!" */
  pressed: bubble('按头的\n不算数！', 'middle'),
  peace: bubble('咱俩刚才吵什么来着？', 'middle'),
  hearts: hearts(100),
  present: draw('🎁', 110),
  ...states({
    cake: draw('🎂', 110),
    /** The cat has left one piece. */
    cakeEaten: group(
      animal('cat', 180, { pose: 'sit', face: 'yum' }).ink().at(0, 35),
      draw('🍰', 72).ink().at(-62, -24),
    ),
  }),
};
