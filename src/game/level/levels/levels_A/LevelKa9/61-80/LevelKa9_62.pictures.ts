import { bigFace, draw, type Face, group, melt, oval, person, placeCard, states } from '#draw';

/** Drawn large, since it starts at 0.4 of its size. The upper half is left free for its number. */
const planet = (face: Face, colour: 'yellow' | 'lime') =>
  group(
    melt(
      oval(330, 330, colour),
      oval(44, 56, 'amber').at(-124, -10),
      oval(30, 38, 'amber').at(128, 20),
      oval(40, 28, 'amber').at(92, -104),
    ).ink(),
    group(...(['eyes', 'mouth'] as const).map((only) => bigFace('boy', 210, { face, only })))
      .centre()
      .at(0, -84)
      .plain(),
  );

export const pictures = {
  space: placeCard('space'),
  ...states({
    seersucker: planet('smile', 'yellow'),
    planetQueasy: planet('dizzy', 'lime'),
    planetProud: planet('happy', 'yellow'),
  }),
  ...states({
    astronaut: person('astronaut', 200, { pose: 'wave' }),
    astronautShocked: person('astronaut', 200, { pose: 'fall', face: 'shock' }),
    astronautCheering: person('astronaut', 200, { pose: 'cheer', face: 'happy' }),
  }),
  rocket: draw('🚀', 110),
};
