import {
  animal,
  balloon,
  box,
  bubble,
  type Face,
  group,
  type PersonOptions,
  person,
  placeCard,
  row,
  states,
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

/** The curve of one hair. */
const HAIR = 'M-15 4Q0 -10 15 2';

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
  ...states({
    girl_stand: rabbit({ pose: 'think', face: 'puzzled' }),
    girlDelighted: rabbit({ pose: 'startle', face: 'wow' }),
  }),
  girl_walk: rabbit({ pose: 'sideWalk', face: 'whistle' }).flip(),
  ...states({ man1: boyfriend('worry'), man1Relieved: boyfriend('happy') }),
  ...states({ man2: friend('whistle', false), man2Relieved: friend('happy', true) }),
  /** Loose hairs of a ginger cat. */
  hair: group(
    ...(
      [
        [-34, 22, -20],
        [2, 32, 35],
        [30, 14, -50],
        [-32, -8, 60],
        [6, 2, -10],
        [-14, -30, -40],
        [20, -32, 10],
      ] as const
    ).map(([x, y, angle]) =>
      group(stroke(HAIR, 9, '#C9571B'), stroke(HAIR, 5, 'orange'))
        .turn(angle)
        .at(x, y),
    ),
  )
    .plain()
    .pad(14),
  /** "Hm, something's fishy here." */
  bubble: bubble('咦？不对劲……'),
};
