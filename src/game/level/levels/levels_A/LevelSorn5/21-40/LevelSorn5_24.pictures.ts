import {
  type Art,
  cardLayer,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  sparkles,
  states,
  steam,
  window,
} from '#draw';
import { pictures as level23 } from './LevelSorn5_23.pictures';

/** The man with both hands before the chest, cut off below the table's edge. */
const rubbing = (face: Face) =>
  person('man', 640, { face, reach: { left: [-22, -54], right: [22, -48] } })
    .ink()
    .crop(420, 500, 0, 70);

const icicles = (width: number) =>
  group(...[-0.4, -0.15, 0.12, 0.36].map((x, i) => fill(`M-9 0H9L0 ${34 + 14 * (i % 2)}Z`, 'ice').at(x * width, -34)));
/** A garment that has frozen stiff. */
const frozen = (garment: Art) =>
  group(garment.tint('sky').ink(), icicles(110), sparkles(60, { colour: 'white' }).at(40, 30));

const coat = draw('🧥', 130);
const scarf = draw('🧣', 125);

export const pictures = {
  room: placeCard(
    'room',
    { colouring: 'blue' },
    // It snows outside, and the radiator is cold.
    window(
      190,
      190,
      frame(
        190,
        190,
        rect(190, 190, 'dusk'),
        ...[
          [-60, 50],
          [30, 70],
          [65, 10],
          [-20, 0],
          [-70, -50],
          [40, -60],
        ].map(([x, y]) => oval(12, 12, 'white').at(x!, y!)),
      ),
    ).at(-130, 210),
    group(...[-60, -30, 0, 30, 60].map((x) => rect(24, 120, 'lilac', 10).at(x, 0))).at(150, -80),
  ),
  ...states({
    girl1: rubbing('freeze'),
    girlSneezing: rubbing('sneeze'),
    girlThawing: rubbing('strain'),
    girl2: rubbing('happy'),
  }),
  steam: steam(90),
  /** The table, which is cut off at the lower edge of the card. */
  table: cardLayer(melt(rect(540, 190, 'wood').at(0, -345), rect(540, 28, 'tan').at(0, -250)).ink()),
  ...states({ coat, coatFrozen: frozen(coat) }),
  ...states({ scarf, scarfFrozen: frozen(scarf) }),
  match: level23.match,
  matchOut: level23.matchOut,
};
