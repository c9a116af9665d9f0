import {
  bubble,
  button,
  confetti,
  draw,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  states,
  withFace,
} from '#draw';
import { HALF, middles, STEP } from './partyBoard';

const [width, height] = [2 * HALF.x, 2 * HALF.y];

/** A beach ball, with room for the number in its middle. */
const ball = group(
  oval(46, 46, 'white'),
  ...[0, 120, 240].map((angle) => fill('M0 0L-12 -19A22.5 22.5 0 0 1 12 -19Z', 'red').turn(angle)),
  oval(30, 30, 'lemon'),
);
const monkey = (options: PersonOptions) => person('monkey', 84, options);

export const pictures = {
  park: placeCard('park', { ground: 0.6 }),
  scenario: group(
    rect(width + 10, height + 10, 'leaf', 10),
    rect(width, height, 'meadow').plain(),
    ...middles('#').flatMap(({ x, y }) => [rect(STEP - 4, STEP - 4, 'wood', 10).at(x, y), draw('🌷', 38).at(x, y + 4)]),
    // The party: a carpet with a cake, presents and balloons between the balls' rows.
    ...middles('p').map(({ x, y }, row) =>
      rect(STEP, STEP, row % 2 ? 'lemon' : 'pink')
        .at(x, y)
        .plain(),
    ),
    ...(['🎈', '🎂', '🎁', '🎉'] as const).map((thing, i) => draw(thing, 40).at(3.5 * STEP, (3 - 2 * i) * STEP)),
  ),
  ...states({
    bomb: ball,
    bomb_2: confetti(90, 90),
    ballGlad: withFace(ball, 'happy', { width: 34 }),
  }),
  ...states({
    role_1: monkey({ pose: 'sideWalk' }),
    role_2: monkey({ pose: 'back' }),
    monkeyCheering: monkey({ pose: 'cheer', face: 'happy' }),
    monkeyPuzzled: monkey({ pose: 'scratch', face: 'puzzled' }),
  }),
  /** With the birthday cake on its head, and larger than life. */
  monkeyCaked: group(person('monkey', 193, { pose: 'cheer', face: 'yum' }).ink(), draw('🎂', 106).ink().at(11, 115)),
  party: confetti(110, 300),
  /** "Too slippery! They only roll!" */
  slippery: bubble('太滑啦，只会滚！', 'left'),
  /** "I've rolled here too!" */
  tumbled: bubble('我也滚来啦！', 'right'),
  arrow: button(
    100,
    92,
    'amber',
    poly(
      [
        [-24, -14],
        [24, -14],
        [0, 22],
      ],
      'ink',
      4,
    ).plain(),
  ),
};
