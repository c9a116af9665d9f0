/*
 * Draws a picnic strewn with crumbs, an ant to hide among them, a girl in five moods and the
 * instruments for looking. The ant is drawn large here and the level shrinks it, so the same
 * picture serves for hiding and for the reveal.
 */
import {
  animal,
  bubble,
  draw,
  group,
  magnifier,
  melt,
  oval,
  type PersonOptions,
  type Point,
  person,
  picnicCloth,
  placeCard,
  plate,
  rect,
  states,
} from '#draw';

/**
 * One height for all moods, so she keeps her size when the picture changes.
 */
const girl = (options: PersonOptions) => person('girl', 290, options);

/** From afar, the ant is just one more of these crumbs. */
const CRUMBS: readonly Point[] = [
  [-20, -40],
  [22, -14],
  [70, -34],
  [128, -58],
  [150, -20],
  [60, 40],
  [180, 30],
  [20, 66],
];

/**
 * The sign of x mirrors the barrel. Its lower piece sits at 0.8 of x, 26.4 instead of 33, so the
 * pair draws together at that end.
 */
const barrel = (x: number) =>
  melt(
    rect(34, 30, 'coal', 6).at(x * 0.8, 40),
    rect(54, 70, 'teal', 14).at(x, 0),
    oval(54, 40, 'coal').at(x, -30),
    oval(38, 26, 'sea').at(x, -30),
  ).ink();

/**
 * Crumbs turn by 50 degrees each, which gives all eight a different slant. The sunglasses are
 * placed by the eyes of a girl in the same shrug; change one pose and the other must change too,
 * or they miss her face.
 */
export const pictures = {
  forest: placeCard('forest', { ground: 0.6 }),
  picnic: group(
    picnicCloth(474, 200).ink(),
    plate(160, 56).at(-115, -35),
    draw('🍰', 100).at(-115, 5),
    ...CRUMBS.map((point, i) =>
      oval(15, 9, 'wood')
        .plain()
        .turn(50 * i)
        .at(...point),
    ),
  ),
  ...states({
    girl: girl({ pose: 'think', face: 'puzzled' }),
    girlDizzy: girl({ pose: 'shrug', face: 'dizzy' }),
    girlInTheDark: group(
      girl({ pose: 'shrug', face: 'worry' }),
      draw('🕶️', 130)
        .fit({ width: 130 })
        .at(...girl({ pose: 'shrug' }).spot('eyes')),
    ),
    girlHungry: girl({ pose: 'clasp', face: 'yum' }),
    girlCheering: girl({ pose: 'cheer', face: 'happy' }),
  }),
  ant: group(draw('🍪', 44).at(28, 26), animal('ant', 88, { face: 'shock' })),
  porter: animal('ant', 96, { face: 'strain' }),
  magnifier: magnifier(220),
  sunglass: draw('🕶️', 130).fit({ width: 130 }).pad(0, 18),
  telescope1: draw('🔭', 220),
  telescope2: group(rect(40, 24, 'coal').at(0, 12), barrel(-33), barrel(33)),
  spider: animal('spider', 62, { colour: 'wood', second: 'bark', face: 'sly' }),
  /** "An ant, me? Count my legs!" */
  eightLegs: bubble('我是蜘蛛！\n数数我的腿！', 'left'),
  /** "They're all so tiny!" */
  tooSmall: bubble('都太小啦，看不清！', 'left'),
  /** "I'm a biscuit crumb!" */
  caught: bubble('我是饼干渣！', 'right'),
  /** Two more ants: "What a big one! Take it away!" */
  carried: bubble('这块大，抬走！', 'top'),
};
