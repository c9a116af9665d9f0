import {
  type Art,
  bubble,
  type Colour,
  cardLayer,
  draw,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  type Point,
  person,
  placeCard,
  poly,
  rect,
  sparkles,
  states,
  steam,
  stroke,
  water,
  word,
} from '#draw';

const GREEN: Colour = '#5DBE4A';

/** A row of blunt teeth along a jaw. `way` is 1 for teeth that point up, and -1 for those that point down. */
const teeth = (way: 1 | -1, ...roots: readonly Point[]) =>
  roots.map((root) =>
    poly(
      [
        [-11, 0],
        [11, 0],
        [0, 20 * way],
      ],
      'white',
      6,
    )
      .at(...root)
      .ink(),
  );

const EYES = {
  sleepy: group(oval(16, 16, 'ink').at(-8, -6), fill('M-28 2A28 28 0 0 1 28 2Z', 'leaf')),
  giggling: stroke('M-16 6Q0 -16 16 6', 6, 'ink'),
  /** Wide open, and turned to the dentist on its snout. */
  wide: oval(22, 22, 'ink').at(-13, 9),
};

/** The outline of the head between the lower jaw's tip and the upper one's: round the open mouth, or straight up. */
const MOUTH = {
  open: 'Q-246 104 -222 72H40Q120 60 122 -20Q120 -120 20 -144Z',
  shut: 'Q-244 112 -240 60C-236 0 -208 -120 -226 -176Z',
};

/** The head of a crocodile that looks in from the right. */
const head = (eye: Art, mouth: string) =>
  group(
    poly(
      [
        [170, 170],
        [215, 200],
        [222, 150],
        [262, 160],
        [262, 60],
      ],
      'leaf',
      6,
    ),
    fill(
      `M-226 -176Q-244 -232 -196 -240Q-170 -246 -156 -226L40 -206Q70 -262 120 -244Q190 -220 200 -150L270 -100V190H60Q-140 176 -214 136${mouth}`,
      GREEN,
    ),
    fill('M-214 126Q-100 136 60 132Q180 120 270 70V190H60Q-140 176 -214 126Z', 'lemon'),
    oval(14, 10, 'ink').at(-196, 218),
    oval(40, 22, 'blush').at(170, 100),
    oval(62, 62, 'ink').at(98, 196),
    oval(54, 54, 'white').at(98, 196),
    eye.at(98, 196),
  ).ink();

/** The crocodile with its jaws wide open. */
const crocodile = (eye: Art, ...extras: readonly Art[]) =>
  cardLayer(
    fill('M-120 -150L170 -120V100L-120 90Q60 -20 -120 -150Z', '#C9506A').plain(),
    ...teeth(-1, [-205, 178], [-165, 170], [-5, 150], [35, 136]),
    ...teeth(1, [-205, -72], [-168, -72], [10, -72], [50, -68]),
    head(eye, MOUTH.open),
    oval(230, 26, 'pink').at(-55, -72).ink(),
    ...extras,
  );

const dentist = (options: PersonOptions) => person('doctor', 225, options);

export const pictures = {
  river: placeCard('river', 0.58, water(510, 330).at(0, -70), oval(760, 330, 'sand').at(0, -385).plain()),
  crocodile: crocodile(EYES.sleepy),
  crocodileGiggling: crocodile(EYES.giggling),
  crocodilePropped: crocodile(
    EYES.wide,
    // Its teeth are clean now.
    sparkles(64, { colour: 'white' }).at(-196, 150),
    sparkles(54, { colour: 'white' }).at(38, -46),
  ),
  /** It has bitten the post in two, and picks its teeth with the half that bears the warning. */
  crocodilePicking: cardLayer(
    head(EYES.giggling, MOUTH.shut),
    stroke('M-228 -22Q-110 10 40 -14Q110 -26 138 -70', 7, 'ink').plain(),
    ...teeth(-1, [-205, 16], [-20, 8], [60, 20]),
    group(
      poly(
        [
          [-20, 110],
          [20, 110],
          [24, -64],
          [8, -50],
          [-4, -74],
          [-14, -52],
          [-24, -66],
        ],
        'wood',
        3,
      ),
      melt(rect(92, 84, 'lemon', 8), word('小心\n鳄鱼', 30)).at(0, -4),
    )
      .turn(24)
      .at(-112, -84),
  ),
  ...states({
    boy: dentist({ face: 'strain', reach: { left: [-52, 122], right: [52, 112] } }),
    /** He stands on the snout. */
    boyFree: person('doctor', 180, { pose: 'wave', face: 'happy', hold: '🪥' }),
  }),
  gun: draw('🔫', 135),
  pole: group(
    stroke('M58 -62Q66 -10 52 14', 2, 'ink').plain(),
    group(
      stroke('M-62 66Q-20 -40 58 -62', 6, 'amber'),
      stroke('M-62 66L-48 32', 12, 'navy'),
      oval(22, 22, 'silver').at(-38, -44),
    ).ink(),
    oval(16, 24, 'red').at(52, -22).ink(),
  ),
  wood: group(
    group(rect(52, 230, 'wood', 10), oval(52, 18, 'tan').at(0, 110), stroke('M-8 50v44M10 30v30', 4, 'bark')).ink(),
    melt(rect(92, 84, 'lemon', 8), word('小心\n鳄鱼', 30))
      .turn(-5)
      .at(0, 34)
      .ink(),
  ),
  /** "You even wash my face?" */
  faceWash: bubble('还管洗脸呀？', 'middle'),
  coffee: group(draw('☕', 104).ink(), steam(50).at(0, 66)),
  /** "Coffee? I'll shut my mouth to drink it!" */
  swallow: bubble('那我得合上嘴喝！', 'middle'),
  /** "So thin: is it floss?" */
  floss: bubble('这么细，是牙线吗', 'middle'),
  /** "Crunch! Just right for picking teeth!" */
  toothpick: bubble('嘎嘣！\n正好剔牙！', 'middle'),
  /** "Aah… it won't shut!" */
  sayAh: bubble('啊——合不上了', 'middle'),
};
