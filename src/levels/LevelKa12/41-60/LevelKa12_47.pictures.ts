import {
  animal,
  balloon,
  box,
  bubble,
  draw,
  type Face,
  group,
  magnifier,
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
const HAIR = 'M-13 3Q0 -5 13 2';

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
    girl_stand: rabbit({ pose: 'give', face: 'puzzled', look: 'right' }),
    girlDelighted: rabbit({ pose: 'startle', face: 'wow' }),
  }),
  lens: magnifier(96),
  girl_walk: rabbit({ pose: 'sideWalk', face: 'whistle' }).flip(),
  ...states({ man1: boyfriend('worry'), man1Relieved: boyfriend('happy') }),
  ...states({ man2: friend('whistle', false), man2Relieved: friend('happy', true) }),
  /** Loose hairs of a ginger cat, and the print of its paw. */
  hair: group(
    draw('🐾', 50).shape('orange').at(-6, 0),
    ...(
      [
        [-42, 30, -30],
        [-10, 44, 20],
        [30, 40, -60],
        [46, 8, 70],
        [-48, -6, 80],
        [-34, -38, 35],
        [4, -46, -15],
        [38, -34, -40],
      ] as const
    ).map(([x, y, angle]) => stroke(HAIR, 3.5, 'amber').turn(angle).at(x, y)),
  )
    .plain()
    .pad(10),
  cat: animal('cat', 100, { pose: 'sit', face: 'happy' }),
  /** The cat: "Phew, nobody saw my tail!" To show one's tail also means to give oneself away. */
  phew: bubble('好险，没露尾巴！', 'right'),
  /** "I've got a larger one!" */
  larger: bubble('我还有更大的！'),
  /** "What's behind those balloons?" */
  behind: bubble('气球后面是啥？'),
  /** "Hm, something's fishy here." */
  bubble: bubble('咦？不对劲……'),
};
