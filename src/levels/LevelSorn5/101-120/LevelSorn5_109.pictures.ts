/*
 * Draws the yard with its wall, the crack and what can vanish into it, the thief, and the title in
 * two pieces. The crack, the eyes and the core are each drawn around their own origin, because the
 * scene puts all three at the same point. The title lacks one word, which is a picture of its own
 * so that it can be dragged out of the sentence.
 */
import {
  banknote,
  brickWall,
  bubble,
  draw,
  fill,
  frame,
  group,
  line,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  stroke,
  word,
} from '#draw';

/** The last one whom anybody would suspect. */
const thief = (options: PersonOptions) =>
  person('sheep', 340, { clothes: 'jumper', colour: 'white', second: 'coal', extra: ['stripes', 'mask'], ...options });
/**
 * The one outline behind all four states of the crack: only what is laid over it changes, so the
 * hole keeps its shape and place in the wall when the state does. A new outline also shifts what
 * counts as a hit, since the scene tests things against the crack's picture.
 */
const gap = fill(
  'M-130 -10L-84 -44L-60 -30L-20 -78L22 -52L60 -70L84 -30L132 -22L100 14L110 40L54 48L20 84L-18 56L-70 66L-88 26Z',
  'night',
);

/**
 * Some numbers here depend on the scene. The second row of title1 lies 23 below its middle, so
 * with the title at y 430 the loose word belongs at 407. That word is white because the scene
 * tints it dark, yellow or red. In the yard, the wall's top edge is at 84 + 235 = 319 and the
 * wooden coping starts at 313, so the two overlap and no slit shows.
 */
export const pictures = {
  yard: frame(
    1370,
    820,
    place('park', 1370, 820, { colouring: 'evening' }),
    brickWall(1370, 470, '#D9A48A').plain().at(0, 84),
    rect(1370, 26, 'wood').plain().at(0, 326),
  ),
  ...states({
    crack: gap,
    /** The crack sticks its tongue out. */
    crackTeasing: group(gap.ink(), fill('M-34 0H34V60Q30 96 0 96Q-30 96 -34 60Z', 'rose').ink().at(0, -30)),
    crackBurping: group(
      gap.ink(),
      ...[-1, 1].map((side) =>
        oval(26, 12, 'lemon')
          .at(side * 46, 18)
          .plain(),
      ),
      oval(62, 58, 'rose').ink().at(0, -22),
      oval(36, 34, 'crimson').plain().at(0, -24),
    ),
    /** It keeps the secret. */
    crackContent: group(
      gap.ink(),
      ...[-1, 1].map((side) =>
        line(
          [
            [side * 52, 12],
            [side * 36, 0],
            [side * 20, 12],
          ],
          8,
          'lemon',
          { curve: true },
        ).plain(),
      ),
      line(
        [
          [-24, -18],
          [0, -30],
          [24, -18],
        ],
        8,
        'lemon',
        { curve: true },
      ).plain(),
    ),
  }),
  /** Something in the crack that likes gold. */
  eye: group(
    ...[-1, 1].map((side) => group(oval(64, 56, 'lemon').ink(), oval(24, 40, 'ink').plain()).at(side * 40, 0)),
  ),
  apple: draw('🍎', 110),
  gold: draw('👑', 130),
  money: banknote(140, 100),
  ...states({
    thief: thief({ face: 'sly', pose: 'sneak' }).flip(),
    thiefGloating: thief({ face: 'happy', pose: 'carry' }),
    thiefSnubbed: thief({ face: 'worry', pose: 'clasp' }),
    thiefStumped: thief({ face: 'puzzled', pose: 'shrug' }),
  }),
  burp: word('嗝——！', 60, { colour: 'crimson', rim: 'white' }).turn(-8),
  /** All that is left of the apple. */
  core: group(
    stroke('M0 -26Q2 -44 12 -52', 6, 'wood'),
    fill('M-30 34Q0 18 30 34Q8 0 30 -34Q0 -20 -30 -34Q-8 0 -30 34Z', 'paper', 4),
    fill('M-30 34Q0 18 30 34L22 22Q0 10 -22 22Z', 'red', 3),
    fill('M-30 -34Q0 -20 30 -34L22 -22Q0 -8 -22 -22Z', 'red', 3),
    oval(7, 12, 'bark'),
  ).ink(),
  /** "No wallet, only a core?" */
  onlyCore: bubble('没钱包，只有果核？', 'right'),
  title1: group(word('小偷来了，', 42).at(10, 23), word('快把', 42).at(-147, -23), word('藏进墙缝里', 42).at(66, -23)),
  title2: word('钱包', 42, { colour: 'white' }).pad(0, 18),
};
