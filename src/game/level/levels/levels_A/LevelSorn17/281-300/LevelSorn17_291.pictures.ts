import {
  bubble,
  draw,
  group,
  line,
  moon,
  mound,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  states,
  stroke,
  sun,
  table,
} from '#draw';

const bow = group(
  line(
    [
      [-14, 84],
      [-14, -84],
    ],
    3,
    'paper',
  ),
  stroke('M-14 -84Q34 0 -14 84', 10, 'amber'),
);
const archer = (options: PersonOptions) => person('archer', 340, { pose: 'give', hold: bow, ...options });

export const pictures = {
  hills: placeCard('hills', { ground: 0.33, colouring: 'night' }),
  ...states({
    moon: moon(220, 'sleep'),
    moonPoked: moon(220, 'strain'),
    moonCross: moon(220, 'angry'),
    moonRelieved: moon(220, 'happy'),
  }),
  mooncake: draw('🥮', 140),
  table: table(190, 90),
  hill: mound(190, 90, '#4F6E78').plain(),
  ...states({ sun: sun(120, 'whistle'), sunHit: sun(120, 'shock') }),
  ...states({
    archer: archer({ face: 'calm' }),
    archerHungry: archer({ face: 'yum' }),
    archerProud: archer({ face: 'wink' }),
  }),
  // A toy arrow with a suction cup.
  arrow: group(
    rect(110, 8, 'tan'),
    poly(
      [
        [48, 0],
        [66, 17],
        [66, -17],
      ],
      'red',
      4,
    ),
    poly(
      [
        [-34, 0],
        [-60, 14],
        [-60, -14],
      ],
      'cyan',
      4,
    ),
  ),
  processbar1: rect(420, 32, 'white', 16),
  processbar2: rect(410, 22, 'amber', 11).plain(),
  /** "That's for eating!" */
  forEating: bubble('那是拿来吃的！', 'left'),
  /** "Stop, the question is out!" */
  enough: bubble('别点啦，\n题目出来了！', 'left'),
  /** "It wasn't me he shot!" */
  notMe: bubble('射的又不是我！', 'left'),
  /** "Found, even by night!" */
  found: bubble('躲到晚上\n也没用啊！', 'right'),
};
