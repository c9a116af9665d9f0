import { bubble, draw, fill, group, melt, oval, person, place, states, stroke, withFace } from '#draw';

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

export const pictures = {
  park: place('park', 1160, 820, 0.5),
  ...states({
    girl: person('kid', 390, { pose: 'shrug', face: 'puzzled', colour: 'red' }),
    girlCross: person('kid', 390, { pose: 'hips', face: 'pout', colour: 'red' }),
    girlCheering: person('kid', 390, { pose: 'cheer', face: 'happy', colour: 'red' }),
  }),
  cactus,
  yoyo: draw('🪀', 170),
  football: draw('⚽', 140),
  /** "I'm a ball cactus!" */
  cactusClaim: bubble('我是仙人球！'),
  /** "That's only a word!" */
  onlyWord: bubble('那只是个字！', 'left'),
  /** "I'm a yo-yo ball!" */
  yoyoClaim: bubble('我是溜溜球！', 'right'),
};
