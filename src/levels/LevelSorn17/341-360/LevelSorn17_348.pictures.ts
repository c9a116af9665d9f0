/*
 * Draws the board, the marks, the fox and the bubbles for the noughts and crosses of
 * LevelSorn17_348. One cross shape serves for the marks on the board, for the cross that walks off
 * and, at 0.3 of its size, for the fox's photo.
 */
import { bubble, group, melt, oval, type PersonOptions, person, placeCard, rect, ring, states, stroke } from '#draw';

const fox = (options: PersonOptions) => person('fox', 330, options);

const cross = stroke('M-34 -34L34 34M34 -34L-34 34', 23, 'red');

/** A photo of three crosses in a line. */
const souvenir = group(rect(54, 128, 'white', 6).ink(), ...[-38, 0, 38].map((y) => cross.scale(0.3).at(0, y)));

/**
 * The lines of the board lie 69 to either side of its middle, so they are 138 apart. That is the
 * level's PITCH, and its squares are centred at -138, 0 and 138: change one and the marks no
 * longer sit between the lines.
 */
export const pictures = {
  playground: placeCard('playground', { ground: 0.55 }),
  bg: group(
    melt(rect(440, 440, 'wood', 26), rect(414, 414, 'paper', 18)).ink(),
    stroke('M-69 -190V190M69 -190V190M-190 -69H190M-190 69H190', 9, 'wood').plain(),
  ),
  iconRight: ring(96, 96, 22, 'blue'),
  ...states({
    iconError: cross.pad(4),
    crossStrolling: group(
      stroke('M-34 36V66H-52M34 36V66H16', 10, 'ink').plain(),
      cross.ink(),
      ...[-15, 15].map((x) => group(oval(28, 32, 'white').ink(), oval(13, 16, 'ink').at(-4, 0)).at(x, 12)),
      oval(13, 15, 'ink').at(-2, -16).plain(),
    ).scale(1.3),
  }),
  ...states({
    fox: fox({ pose: 'hips', face: 'smug' }),
    foxLaughing: fox({ pose: 'cheer', face: 'happy', holdLeft: souvenir }),
    foxShocked: fox({ pose: 'shrug', face: 'shock' }),
  }),
  yourTurn: bubble('随便你画哪儿～', 'left'),
  careful: bubble('别碰歪我的叉！', 'left'),
  putBack: bubble('叉要放在格子里！', 'left'),
  /** "Not on me!" */
  notOnMe: bubble('别往我身上画！', 'left'),
  /** "The board is down there!" */
  outside: bubble('棋盘在下面呢！', 'left'),
  /** "Three in a line! A photo for the album!" */
  foxWins: bubble('三连！拍照留念！', 'left'),
  foxLoses: bubble('谁动了我的叉？！', 'left'),
};
