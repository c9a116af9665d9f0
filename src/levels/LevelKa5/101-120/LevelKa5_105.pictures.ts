import {
  type Art,
  banknote,
  bubble,
  type Colour,
  draw,
  fill,
  group,
  line,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  steps,
  stroke,
  wheel,
} from '#draw';

/** The back of a banknote, which could be any cloth. */
const cloth = (width: number, colour: Colour, ...pattern: readonly Art[]) =>
  group(rect(width, width / 2, colour, 4).ink(), ...pattern.map((shape) => shape.plain()));

const bear = (options: PersonOptions) => person('bear', 270, options);
const seller = (options: PersonOptions) => person('cook', 290, { extra: ['apron'], ...options });

export const pictures = {
  beach: placeCard('beach', { ground: 0.42 }),
  money_1: banknote(108, 10, { colour: 'lime' }),
  money_2: banknote(120, 10, { colour: 'cyan' }),
  money_3: banknote(130, 10, { colour: 'pink' }),
  flag: cloth(108, 'lime', ...[-27, 27].map((x) => rect(18, 50, 'white').at(x, 0))),
  sail: cloth(120, 'cyan', ...[-40, 0, 40].map((x) => rect(14, 56, 'white').at(x, 0))),
  /** A fish, with its head up in the wind. */
  kite: cloth(
    130,
    'pink',
    ...[-44, -20, 4].map((x) => stroke(`M${x} -26Q${x + 22} 0 ${x} 26`, 6, 'rose')),
    oval(30, 30, 'white').at(42, 6),
    oval(14, 14, 'ink').at(45, 6),
  ),
  /** The string of the kite, with its bows. */
  tail: group(
    line(
      [
        [-30, 70],
        [-60, 10],
        [20, -20],
        [0, -80],
      ],
      4,
      'wood',
      { curve: true },
    ).plain(),
    ...[-10, -45].map((y) => fill('M0 0L-14 -9V9ZM0 0L14 -9V9Z', 'red', 3).at(2, y)),
  ),
  boat: group(
    rect(7, 130, 'wood').at(-48, 60),
    fill('M-85 -20H85L55 24H-55Z', 'red', 6),
    rect(160, 10, 'white', 4).at(0, 10),
  ),
  castle: melt(
    ...[-46, 46].map((x) => rect(50, 100, 'sandDeep', 4).at(x, 0)),
    rect(90, 70, 'sandDeep').at(0, -15),
    ...[-64, -46, -28, 28, 46, 64].map((x) => rect(13, 16, 'sandDeep').at(x, 54)),
    fill('M-16 50V24A16 16 0 0 1 16 24V50Z', 'wood'),
    rect(6, 130, 'wood').at(-30, 92),
  ),
  cart: group(rect(10, 380, 'wood').at(0, 150), fill('M-118 0Q-100 -80 0 -84Q100 -80 118 0Z', 'rose', 6).at(0, 340)),
  cartFront: group(
    melt(
      rect(230, 150, 'paper', 14),
      ...steps(-92, 92, 46).map((x, i) => rect(23, 150, i % 2 ? 'pink' : 'cyan').at(x, 0)),
      rect(246, 24, 'white', 8).at(0, 72),
    ),
    oval(110, 110, 'white').at(0, -4),
    draw('🍦', 86).at(0, -4),
    ...[-75, 75].map((x) => wheel(64).at(x, -86)),
  ),
  ...states({
    role: seller({ face: 'smile', hold: '🍦' }),
    roleRefusing: seller({ face: 'pout', pose: 'fold' }),
    roleLaughing: seller({ face: 'happy', pose: 'hips' }),
    roleRefuted: seller({ face: 'shock', pose: 'shrug' }),
    roleServing: seller({ face: 'happy', pose: 'wave' }),
  }),
  ...states({
    bear: bear({ face: 'worry', pose: 'shrug', look: 'right' }),
    bearPointing: bear({ face: 'puzzled', pose: 'point' }),
    bearLicking: bear({ face: 'yum', pose: 'carry', hold: '🍦' }),
  }),
  ...states({
    shell: draw('🐚', 84),
    /** Somebody lives in it, and has bought an ice cream too. */
    shellLodger: group(
      draw('🐚', 84).ink().at(-8, 22),
      draw('🦀', 104).ink().at(4, -10),
      draw('🍦', 64).ink().at(-50, 6),
    ),
  }),
  /** "That's a seashell!" */
  laugh: bubble('这是贝壳呀！'),
  /** The crab: "I'm not small change!" */
  notChange: bubble('我不是\n零钱！', 'left'),
  /** "Here's your change: a seashell!" */
  change: bubble('找您一个贝壳！'),
  /** "No money, no ice cream!" */
  refusal: bubble('先付钱哦！'),
};
