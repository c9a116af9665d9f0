import {
  animal,
  balloon,
  box,
  bubble,
  type Face,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  row,
  states,
  steps,
  stroke,
} from '#draw';

const rabbit = (options: PersonOptions) => person('rabbit', 300, { clothes: 'dress', colour: 'orange', ...options });
const boyfriend = (face: Face) =>
  person('wolf', 325, { face, pose: 'back', clothes: 'suit', colour: 'navy', second: 'navy' });
const friend = (face: Face, open: boolean) =>
  person('bear', 325, {
    face,
    pose: 'carry',
    hold: box(130, {
      open,
      colour: 'rose',
      ...(open && { content: animal('cat', 90, { pose: 'sit', face: 'happy' }) }),
    }),
  });

export const pictures = {
  customIcon: row([person('rabbit', 300), person('wolf', 300), person('bear', 300)], 40),
  livingRoom: placeCard('livingRoom', { ground: 0.42, colouring: 'lilac' }),
  balloons: group(
    ...(['rose', 'amber', 'cyan'] as const).map((colour, i) =>
      balloon(150, { colour })
        .turn(14 * (i - 1))
        .at(52 * (i - 1), i % 2 ? 18 : 0),
    ),
  ),
  girl_stand: rabbit({ pose: 'think', face: 'puzzled' }),
  girl_walk: rabbit({ pose: 'sideWalk', face: 'whistle' }).flip(),
  ...states({ man1: boyfriend('worry'), man1Relieved: boyfriend('happy') }),
  ...states({ man2: friend('whistle', false), man2Relieved: friend('happy', true) }),
  /** A tuft of ginger cat's hair. */
  hair: group(
    melt(
      oval(46, 42, 'orange'),
      ...steps(0, 360, 30).map((angle) => fill('M-8 -14Q-8 -30 8 -36Q6 -26 10 -14Z', 'orange').turn(angle)),
    ),
    ...steps(-1, 2).map((i) => stroke('M-9 4Q0 -6 9 4', 5, '#C9571B').at(3 * i, 11 * i)),
  )
    .plain()
    .pad(14),
  /** "Hm, something's fishy here." */
  bubble: bubble('咦？不对劲……'),
};
