import { type Art, animal, group, hall, panel, place, placeCard, stacked, terrace, tiledRoof } from '#draw';

/** A postcard with room for a caption below its view. */
const postcard = (view: Art) => group(panel(228, 350, 'white', 12), view.crop(204, 240).rounded(8).at(0, 44));

const palace = stacked(
  terrace(190, 2),
  hall(140, 56, { bays: ['lattice', 'gate', 'lattice'], columns: 'red', beam: 'blue' }),
  tiledRoof(186, 54, { tiles: 'amber' }),
).centre();

export const pictures = {
  table: placeCard('tableTop', { ground: 0.9 }),
  icon1: postcard(group(place('garden', 204, 240), palace.at(0, -20))),
  icon2: postcard(place('river', 204, 240, { ground: 0.6 })),
  icon3: postcard(place('snow', 204, 240, { ground: 0.3 })),
  icon4: postcard(place('village', 204, 240, { ground: 0.4 })),
  butterfly: animal('butterfly', 70),
};
