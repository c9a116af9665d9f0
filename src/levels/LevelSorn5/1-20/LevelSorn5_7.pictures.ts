import { animal, bubble, card, draw, fill, group, melt, oval, person, place, states, stroke, withFace } from '#draw';

/** A round cactus in a pot. */
const cactus = group(
  withFace(
    melt(
      oval(150, 140, 'green'),
      ...[-44, -16, 16, 44].map((x) => stroke(`M${x * 0.5} -64Q${x * 1.7} 0 ${x * 0.5} 64`, 4, 'teal')),
      ...[
        [-52, 24],
        [-30, -44],
        [0, 52],
        [34, -40],
        [54, 20],
      ].map(([x, y]) => stroke('M-8 -8L8 8M8 -8L-8 8', 4, 'white').at(x!, y!)),
    ),
    'smug',
  ).at(0, 44),
  melt(fill('M-58 -26H58L44 42H-44Z', 'orange', 6), fill('M-66 -34H66V-10H-66Z', 'amber', 6)).at(0, -52),
);

const football = draw('⚽', 140).ink();

export const pictures = {
  /** Without the lamp at its right end, which would draw players the wrong way. */
  park: card(place('park', 1560, 820, 0.5).crop(1160, 820, -200), 0),
  ...states({
    girl: person('kid', 390, { pose: 'shrug', face: 'puzzled', colour: 'red' }),
    girlHappy: person('kid', 390, { pose: 'wide', face: 'happy', colour: 'red' }),
    girlCross: person('kid', 390, { pose: 'hips', face: 'pout', colour: 'red' }),
    girlAmazed: person('kid', 390, { pose: 'cheeks', face: 'wow', colour: 'red', look: 'left' }),
  }),
  cactus,
  yoyo: draw('🪀', 170),
  /** The ball with a hen that broods on it, and with what hatches. */
  ...states({
    football: group(football, animal('hen', 150, { pose: 'sit', face: 'sleep', colour: 'amber' }).ink().at(0, 108)),
    footballKicked: group(
      animal('hen', 150, { face: 'love', colour: 'amber' }).flip().ink().at(-120, 5),
      animal('chick', 120, { face: 'happy' }).flip().ink().at(0, -10),
    ),
    footballHatched: group(
      animal('hen', 150, { face: 'love', colour: 'amber' }).flip().ink().at(-120, 5),
      football,
      animal('chick', 96, { face: 'happy' }).ink().at(0, 104),
    ),
  }),
  shot: football,
  feathers: group(
    ...[-70, 0, 66].map((x, i) =>
      draw('🪶', 44)
        .turn(40 * i)
        .at(x, 8 * (i % 2)),
    ),
  ),
  /** "I'm a ball cactus!" */
  cactusClaim: bubble('我是仙人球！'),
  /** "That's only a word!" */
  onlyWord: bubble('那只是个字！', 'left'),
  /** "I've searched on the right!" */
  searched: bubble('右边我找过啦！', 'left'),
  /** "I'm a yo-yo ball!" */
  yoyoClaim: bubble('我是溜溜球！', 'right'),
};
