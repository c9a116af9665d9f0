import {
  animal,
  bubble,
  chequers,
  confetti,
  type Face,
  group,
  inCar,
  line,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  smoke,
  states,
  word,
} from '#draw';

const driving = (face: Face) => inCar('rabbit', 236, { face, faceWidth: 118 });
/** The friend who pushes. */
const friend = (options: PersonOptions) => person('pig', 250, options);

export const pictures = {
  // Turned round, so that its painted line is the start.
  track: placeCard('raceTrack').flip(),
  line: chequers(24, 2, 14).plain(),
  flag: group(
    rect(12, 290, 'wood', 6),
    chequers(30, 5, 3).at(0, 95),
    melt(rect(110, 52, 'yellow', 10), word('终点', 36)).at(0, 5),
  ),
  ...states({
    car: driving('worry'),
    carCoughing: driving('dizzy'),
    carRolling: driving('wow'),
    carWinning: driving('happy'),
  }),
  balloon: group(
    line(
      [
        [0, -40],
        [0, -230],
      ],
      3,
      'ink',
    ).plain(),
    melt(
      oval(76, 92, 'cyan'),
      poly(
        [
          [-8, -54],
          [8, -54],
          [0, -42],
        ],
        'cyan',
      ),
      oval(14, 24, 'white').turn(25).at(-17, 20),
    ),
  ),
  soot: smoke(95, { colour: 'stone' }),
  ...states({
    friend: friend({ pose: 'push', face: 'strain' }),
    friendSooty: friend({ pose: 'push', face: 'sneeze' }),
    friendLeft: friend({ pose: 'fall', face: 'shock' }),
    friendRiding: person('pig', 185, { pose: 'sideSeated', face: 'happy' }),
  }),
  ...states({
    snail: animal('snail', 110, { face: 'smug' }).flip(),
    snailShocked: animal('snail', 110, { face: 'shock' }).flip(),
    snailLaden: animal('snail', 110, { face: 'strain' }).flip(),
  }),
  /** "I can't push any more!" */
  groan: bubble('我推不动啦！', 'left'),
  /** "Wait for me!" */
  plea: bubble('等等我！', 'left'),
  /** "Follow that car!" */
  follow: bubble('跟上\n那辆车！', 'right'),
  confetti: confetti(420, 170),
};
