import {
  type Art,
  animal,
  bubble,
  type Colour,
  darker,
  type Face,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  row,
  seesaw,
  states,
} from '#draw';

const cat = (face: Face) =>
  person('cat', 210, { face, pose: 'seated', clothes: 'shirt', colour: 'teal', second: 'bark' });
const sheep = (face: Face) => person('sheep', 210, { face, pose: 'seated', clothes: 'dress', colour: 'rose' });
/** Smaller than the others, so that they look over its head when it shares a seat with one. */
const rabbit = (face: Face) =>
  person('rabbit', 160, { face, pose: 'seated', clothes: 'dungarees', colour: 'lilac', second: 'blue' })
    .at(0, -22)
    .boxed({ left: -50, right: 50, bottom: -105, top: 105 });
/** Guests in a row, and what they say. Every second one may look different. */
export const queueOf = (guest: Art, second = guest) =>
  group(row([guest, second, guest, second, guest], 6).ink(), bubble('谢谢让座！', 'left').at(120, 82));
/** The plank of a seesaw. Handles would look like levers above an empty seat, so it has none. */
export const plank = (colour: Colour) =>
  group(
    ...[-191, 191].map((x) => rect(69, 14, 'red', 7).at(x, 11).ink()),
    melt(rect(460, 18, darker(colour, 0.15), 9), rect(460, 11, colour, 6).at(0, 3)).ink(),
    oval(23, 23, 'white').ink(),
  ).boxed({ left: -234, right: 234, bottom: -48, top: 48 });
const sparrow = animal('sparrow', 74, { face: 'happy' }).ink();
/** A sparrow in the air, somewhat above or below the others. */
const flying = (pose: 'fly' | 'fly2', y: number) =>
  animal('sparrow', 74, { pose, face: 'happy' })
    .centre()
    .at(0, y)
    .boxed({ left: -46, right: 46, bottom: -50, top: 50 });

export const pictures = {
  /** "There's no seat in the middle!" */
  noSeat: bubble('中间没座，坐不住！', 'middle'),
  /** "Don't rush, wait until it stops!" */
  patience: bubble('别急，等它停稳！', 'middle'),
  /** "That leg won't walk!" */
  rooted: bubble('这条腿可不会走路！', 'middle'),
  land: placeCard('playground', { ground: 0.5 }),
  fulcrum: seesaw(460, { only: 'stand' }),
  board: plank('amber'),
  /** Two sparrows, one on each seat. */
  guests: group(sparrow.flip().at(-165, 0), sparrow.at(165, 0)),
  /** "Thanks for the seats!" */
  queue: queueOf(flying('fly', -9), flying('fly2', 9)),
  ...states({ bear_1: cat('smile'), leftDizzy: cat('dizzy'), leftGlad: cat('happy') }),
  ...states({ bear_2: sheep('smile'), rightDizzy: sheep('dizzy'), rightGlad: sheep('happy') }),
  ...states({ man: rabbit('smile'), thirdDizzy: rabbit('dizzy'), thirdGlad: rabbit('happy') }),
};
