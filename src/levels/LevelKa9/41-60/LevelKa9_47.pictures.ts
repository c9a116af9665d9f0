/*
 * Draws the bear cook with his ladle, the boy with his bowl, and the heap of meat. The heap is a
 * picture of its own, so that the level can make it hop into the bowl. The level finds each
 * picture by its key here.
 */
import {
  bowl,
  bubble,
  type Face,
  fill,
  groundShadow,
  group,
  line,
  oval,
  person,
  placeCard,
  rect,
  states,
  steam,
  word,
} from '#draw';

/**
 * Path strings count y downwards, points and at() upwards: the rim at -45 in the path meets the
 * handle's end at 40.
 */
const ladle = group(
  line(
    [
      [-135, 40],
      [-70, 10],
    ],
    12,
    'silver',
  ),
  fill('M-235 -45H-125Q-130 0 -180 0Q-230 0 -235 -45Z', 'silver', 3),
).ink();

/**
 * Without a hat the option is left out altogether. The shocked look needs this, as the hat then
 * flies off separately.
 */
const cook = (face: Face, hat?: 'chef') =>
  group(
    person('bear', 415, {
      face,
      ...(hat && { hat }),
      clothes: 'jumper',
      colour: 'white',
      extra: ['apron'],
      reach: { left: [-85, 15] },
    }),
    ladle,
  );

const boy = (face: Face) =>
  group(
    groundShadow(150).at(0, -158),
    person('kid', 320, { face, turned: true, reach: { right: [95, -30] } }),
    bowl(130, 70).at(125, 5),
  );

const chunk = group(rect(44, 36, '#B5532F', 9), rect(40, 8, 'sand', 3).at(0, -2)).ink();
const CHUNKS = [
  [-36, 0, -8],
  [36, 0, 10],
  [0, 2, 3],
  [-20, 32, 12],
  [22, 33, -10],
  [-2, 64, -6],
  [8, 96, 14],
] as const;

/**
 * The loose hat is drawn at the cook's own 415, so that it matches the one he wore.
 */
export const pictures = {
  canteen: placeCard('restaurant', { colouring: 'mint', ground: 0.36 }),
  ...states({ aunt_1: cook('calm', 'chef'), cookProud: cook('smug', 'chef'), aunt_2: cook('shock') }),
  servery: group(
    steam(60).at(40, 150),
    oval(130, 44, '#B5532F').ink().at(0, 108),
    rect(160, 30, 'silver', 6).ink().at(0, 95),
    rect(180, 190, 'sea', 8).ink().at(0, -25),
    rect(196, 22, 'white', 8).ink().at(0, 72),
    word('红烧肉', 40).at(0, -20),
  ),
  ...states({ boy_1: boy('wow'), boyDrooling: boy('pout'), boy_2: boy('yum') }),
  meat: group(...CHUNKS.map(([x, y, angle]) => chunk.turn(angle).at(x, y))),
  dialect: bubble('我这爪子，稳得很！', 'middle'),
  text_1: bubble('哎呀，爪子抖了！', 'middle'),
  /** The cook's boast, from the boy: "My hand is steady!" */
  text_2: bubble('我这手，稳得很！', 'middle'),
  hat: person('bear', 415, { hat: 'chef', only: 'hat' }).centre(),
};
