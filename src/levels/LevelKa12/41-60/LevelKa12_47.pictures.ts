import {
  animal,
  balloon,
  box,
  bubble,
  draw,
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
    hold: box(130, { open, colour: 'rose' }),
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
    girl_stand: rabbit({ pose: 'think', face: 'puzzled', look: 'right' }),
    girlDelighted: rabbit({ pose: 'startle', face: 'wow' }),
  }),
  girl_walk: rabbit({ pose: 'sideWalk', face: 'whistle' }).flip(),
  ...states({ man1: boyfriend('worry'), man1Relieved: boyfriend('happy') }),
  ...states({ man2: friend('whistle', false), man2Relieved: friend('happy', true) }),
  /** Loose hairs of a ginger cat, and the print of its paw. */
  hair: group(
    ...(
      [
        [-36, 22, -20],
        [4, 38, 35],
        [36, 16, -50],
        [-36, -14, 60],
        [-6, -38, -40],
        [32, -24, 10],
      ] as const
    ).map(([x, y, angle]) =>
      group(stroke(HAIR, 7, '#C9571B'), stroke(HAIR, 4, 'orange'))
        .turn(angle)
        .at(x, y),
    ),
    draw('🐾', 52).shape('orange'),
  )
    .plain()
    .pad(10),
  cat: animal('cat', 100, { pose: 'sit', face: 'happy' }),
  /** "All that brushing for nothing!" */
  inVain: bubble('白掸了！', 'middle'),
  /** "Hm, something's fishy here." */
  bubble: bubble('咦？不对劲……'),
};
