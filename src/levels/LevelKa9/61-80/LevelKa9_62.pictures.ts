import { bigFace, bubble, draw, type Face, group, melt, oval, person, placeCard, poly, rect, states } from '#draw';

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

const rays = Array.from({ length: 12 }, (_, i) =>
  poly(
    [
      [-44, 150],
      [0, 232],
      [44, 150],
    ],
    'orange',
  ).turn(30 * i),
);
const sunglasses = melt(rect(60, 12, 'ink'), ...[-52, 52].map((x) => rect(88, 54, 'ink', 22).at(x, -6)));

export const pictures = {
  space: placeCard('space'),
  ...states({
    seersucker: planet('smile', 'yellow'),
    planetQueasy: planet('dizzy', 'lime'),
    planetProud: planet('happy', 'yellow'),
    planetBlazing: group(melt(...rays).ink(), planet('happy', 'yellow'), sunglasses.at(0, -48).plain()),
    planetBegging: planet('cry', 'yellow'),
    planetSmitten: planet('love', 'yellow'),
  }),
  ...states({
    astronaut: person('astronaut', 200, { pose: 'wave' }),
    astronautShocked: person('astronaut', 200, { pose: 'fall', face: 'shock' }),
    astronautCheering: person('astronaut', 200, { pose: 'cheer', face: 'happy' }),
  }),
  rocket: draw('🚀', 110),
  /** "Take me along!" and "Please, please!" */
  plea: bubble('也带上我嘛！', 'middle'),
  plea2: bubble('求求你们了！', 'middle'),
  /** "Two minuses make a plus: come with me!" */
  twoMinuses: bubble('负负得正，跟我走！', 'left'),
};
