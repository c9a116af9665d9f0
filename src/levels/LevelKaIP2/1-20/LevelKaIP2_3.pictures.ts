import {
  bubble,
  type Face,
  frame,
  melt,
  oval,
  person,
  placeCard,
  seesaw,
  states,
  stroke,
  type Who,
  withFace,
} from '#draw';
import { plank, queueOf } from '../../LevelKaIP1/1-20/LevelKaIP1_3.pictures';

const astronaut = (who: Who, height: number, face: Face) =>
  person(who, height, { face, pose: 'seated', clothes: 'spacesuit', colour: 'white', second: 'white' });
const dog = (face: Face) => astronaut('dog', 210, face);
const pig = (face: Face) => astronaut('pig', 210, face);
/** Smaller than the others, so that they look over its head when it shares a seat with one. */
const monkey = (face: Face) =>
  astronaut('monkey', 165, face).at(0, -22).boxed({ left: -60, right: 60, bottom: -105, top: 105 });
const alien = withFace(
  melt(
    oval(64, 56, 'lime'),
    stroke('M-14 -24L-24 -44M14 -24L24 -44', 6, 'lime'),
    oval(12, 12, 'yellow').at(-25, 46),
    oval(12, 12, 'yellow').at(25, 46),
  ).ink(),
  'happy',
  { width: 46, at: [0, -4] },
);

export const pictures = {
  /** "There's no seat in the middle!" */
  noSeat: bubble('中间没座，坐不住！', 'middle'),
  /** "Don't rush, wait until it stops!" */
  patience: bubble('别急，等它停稳！', 'middle'),
  /** "That leg won't walk!" */
  rooted: bubble('这条腿可不会走路！', 'middle'),
  land: placeCard('moon', { ground: 0.5 }),
  fulcrum: seesaw(460, { only: 'stand' }),
  board: plank('cyan'),
  /** Two little neighbours, one on each seat: "At last it's our turn!" */
  guests: frame(460, 300, alien.at(-165, -12), alien.at(165, -12), bubble('总算轮到我们啦！', 'left').at(-12, 92)),
  /** "Thanks for the seats!" */
  queue: queueOf(alien),
  ...states({ bear_1: dog('smile'), leftDizzy: dog('dizzy'), leftGlad: dog('happy') }),
  ...states({ bear_2: pig('smile'), rightDizzy: pig('dizzy'), rightGlad: pig('happy') }),
  ...states({ man: monkey('smile'), thirdDizzy: monkey('dizzy'), thirdGlad: monkey('happy') }),
};
