import {
  type Art,
  animal,
  bubble,
  draw,
  group,
  hall,
  house,
  panel,
  person,
  place,
  placeCard,
  stacked,
  terrace,
  tiledRoof,
} from '#draw';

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
  icon2: postcard(group(place('river', 204, 240, { ground: 0.6 }), animal('duck', 110).at(4, -50))),
  icon3: postcard(group(place('snow', 204, 240, { ground: 0.3 }), draw('🏔️', 165).at(0, -24))),
  icon4: postcard(group(place('village', 204, 240, { ground: 0.4 }), house(150).at(20, 0))),
  /** She waves in front of the house, as the village turns out to be home. */
  grandma: person('grandma', 150, { face: 'happy', pose: 'wave' }),
  emperor: person('emperor', 170, { face: 'shock' }),
  /** "Where is my 故?" */
  whereIsIt: bubble('朕的“故”呢？', 'left'),
  butterfly: animal('butterfly', 56),
};
