import {
  animal,
  barbell,
  bubble,
  campFire,
  type Face,
  fill,
  group,
  line,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  wateringCan,
} from '#draw';

const ostrich = (face: Face) => animal('ostrich', 560, { face }).flip();

export const pictures = {
  gym: placeCard('gym', { ground: 0.42, colouring: 'mint' }),
  ...states({
    girl: ostrich('sad'),
    ostrichSweating: ostrich('hot'),
    ostrichHappy: ostrich('love'),
    ostrichStartled: ostrich('shock'),
  }),
  /** A rain cape that hides all of her legs but the feet. */
  clothes: group(
    fill('M-88 -150Q0 -178 88 -150L132 146Q0 172 -132 146Z', 'yellow', 16),
    line(
      [
        [10, 160],
        [10, -150],
      ],
      5,
      'orange',
    ),
    ...[100, 30, -40].map((y) => oval(22, 22, 'orange').at(30, y)),
  ),
  /** The cape in a heap on the floor. */
  droppedCape: group(
    fill('M-92 30Q-84 -8 -50 -6Q-30 -40 6 -26Q40 -34 52 -4Q86 -2 92 30Z', 'yellow', 10),
    stroke('M-44 2Q-30 14 -34 26M8 -18Q2 6 14 24M50 2Q42 12 48 24', 5, 'orange'),
    ...[-14, 32].map((x) => oval(16, 16, 'orange').at(x, 6)),
  ),
  /** A penguin who took the cape for a tent. */
  ...states({
    camper: animal('penguin', 125, { face: 'shock' }),
    camperSettled: group(animal('penguin', 125, { face: 'happy' }).ink(), campFire(96).at(-92, -26)),
  }),
  /** "Hey, my tent!" */
  myTent: bubble('哎，我的帐篷！', 'right'),
  /** "This one is higher!" */
  higher: bubble('这顶帐篷更高！', 'right'),
  dumbbells: barbell(190),
  rope: group(
    stroke('M-70 -20C-60 60 60 60 70 -20', 9, 'rose'),
    ...[-70, 70].map((x) => rect(20, 60, 'blue', 8).at(x, 40)),
  ),
  /** What makes flowers grow. */
  wateringCan: wateringCan(112),
  /** "The cape is waterproof, not a drop gets through!" */
  waterproof: bubble('雨披防水，浇不着！', 'right'),
  /** "They had just grown, and have shrunk again!" */
  shrunk: bubble('刚变长，又缩回去了！', 'right'),
  /** "All this training, and not an inch longer!" */
  sigh: bubble('练了半天，没长呀', 'right'),
};
