import {
  bubble,
  bust,
  type Colour,
  draw,
  ghost,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  states,
  steps,
} from '#draw';

const cat = (options: PersonOptions) => person('cat', 230, options);
const knob = (colour: Colour, middle: Colour) =>
  melt(
    oval(88, 88, 'silver'),
    oval(72, 72, colour),
    poly(
      [
        [-18, -10],
        [18, -10],
        [0, 18],
      ],
      middle,
      5,
    ),
  );

export const pictures = {
  /** A house cut open: the lift shaft on the left, one room above the other on the right. */
  house: placeCard(
    'room',
    { colouring: 'lilac', ground: 0.06 },
    rect(222, 820, 'plum').at(-95, 0).plain(),
    ...[-192, 2].map((x) => rect(8, 820, 'stone').at(x, 0).plain()),
    ...steps(-390, 390, 60).map((y) => rect(186, 4, 'night').at(-95, y).plain()),
    rect(250, 28, 'tan').at(141, 66).plain(),
    rect(250, 8, 'wood').at(141, 48).plain(),
  ),
  elevator_opened: melt(rect(196, 256, 'stone', 14), rect(172, 226, 'wallBlue', 8), rect(172, 20, 'floor').at(0, -103)),
  ...states({
    cook: person('cook', 176, { pose: 'give', face: 'smile', hold: '🎂' }),
    cookRobbed: person('cook', 176, { pose: 'shrug', face: 'shock' }),
  }),
  elevator_closed: group(
    ...[-43, 43].map((x) =>
      melt(rect(86, 226, 'silver'), rect(62, 80, 'ice', 10).at(0, 46), rect(66, 8, 'grey', 4).at(0, -40)).at(x, 0),
    ),
    bust('cook', 34, { face: 'smile' }).at(0, -16).crop(58, 76).at(-43, 46),
    draw('🎂', 50).at(43, 34),
  ),
  /** With the cake in front of its belly. */
  ghost: group(ghost(210, { pose: 'boo', face: 'happy' }), draw('🎂', 84).at(0, -42)),
  remote: melt(rect(134, 262, 'coal', 34), rect(112, 240, 'stone', 26)),
  button_off: knob('amber', 'white'),
  button_on: knob('lemon', 'orange'),
  ...states({
    cat: cat({ face: 'bored', hold: '🎈' }),
    catTreated: cat({ face: 'yum', pose: 'cheer', reach: { left: [-40, -30] }, hold: '🎈' }).at(-8, 0),
    catGlad: cat({ face: 'happy', pose: 'cheer', hold: '🎈' }).at(-8, 0),
  }),
  /** "And where's the cake?" */
  whereIsIt: bubble('咦，蛋糕呢？', 'middle'),
  cake: draw('🎂', 80),
  /** "I'll only have one piece!" */
  onePiece: bubble('我只吃一块！', 'middle'),
  /** "Going up? Leave the cake here!" */
  mine: bubble('上楼？蛋糕留下！', 'left'),
};
