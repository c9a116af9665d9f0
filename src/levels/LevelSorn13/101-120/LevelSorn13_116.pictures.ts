import {
  bubble,
  bucket,
  dirt,
  draw,
  type Face,
  fridge,
  group,
  melt,
  placeCard,
  rect,
  sparkles,
  states,
  steps,
  withFace,
} from '#draw';

const faced = (face: Face) => withFace(fridge(250), face, { width: 150, at: [0, -75] });
const mud = (width: number) => dirt(width, width * 0.55);

export const pictures = {
  kitchen: placeCard('kitchen', { ground: 0.4 }),
  ...states({ refrigerator: faced('sick'), refrigeratorHappy: faced('happy') }),
  dust: dirt(270, 390),
  sparkles: sparkles(130),
  /** Each of the three tools is filthy itself. */
  barrel: bucket(140, { level: 0.9, liquid: 'wood' }),
  brush: group(
    group(
      melt(rect(160, 36, 'amber', 16), rect(60, 50, 'amber', 18).at(0, 10)),
      ...steps(-60, 60, 20).map((x) => rect(13, 46, 'bark', 5).at(x, -38)),
    ).ink(),
    mud(80).at(-20, -42),
  ),
  sponge: group(draw('🧽', 130).ink(), mud(90).at(5, 5)),
  /** "I'm even dirtier!" */
  confession: bubble('我比它还脏！'),
};
