import {
  type Art,
  bubble,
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
  withFace,
} from '#draw';
import { pictures as level23 } from './LevelSorn5_23.pictures';

/** Locks that stand out from behind the head. `rise` is the share of their full length. */
const hairOnEnd = (rise = 1) =>
  melt(
    ...[-80, -60, -40, -20, 0, 20, 40, 60, 80].map((degrees, i) => {
      const angle = (degrees * Math.PI) / 180;
      const [x, y] = [Math.sin(angle), -Math.cos(angle)];
      const length = (i % 2 ? 160 : 180) * rise;
      return fill(`M${-40 * y} ${40 * x}L${length * x} ${length * y}L${40 * y} ${-40 * x}Z`, 'hair');
    }),
  ).ink();

/** The man with both hands before the chest, cut off below the table's edge. */
function rubbing(face: Face, behindHead: readonly Art[] = []) {
  const man = person('man', 640, { face, reach: { left: [-22, -54], right: [22, -48] } });
  return group(...behindHead.map((art) => art.at(...man.spot('head'))), man.ink())
    .crop(420, 600, 0, 120)
    .endsAt('bottom');
}

const icicles = (width: number) =>
  group(...[-0.4, -0.15, 0.12, 0.36].map((x, i) => fill(`M-9 0H9L0 ${34 + 14 * (i % 2)}Z`, 'ice').at(x * width, -34)));
/** A garment that has frozen stiff. */
const frozen = (garment: Art) =>
  group(garment.tint('sky').ink(), icicles(110), sparkles(60, { colour: 'white' }).at(40, 30));

/** The sole of a left foot in a sock with toes. */
const sole = withFace(
  melt(
    ...[
      [30, 88, 36],
      [4, 92, 26],
      [-16, 86, 24],
      [-32, 74, 22],
      [-42, 58, 20],
    ].map(([x, y, size]) => oval(size!, size! * 1.3, 'amber').at(x!, y!)),
    oval(94, 110, 'blue').at(0, 32),
    oval(66, 130, 'blue').at(4, -40),
  ).ink(),
  'freeze',
  { width: 58, at: [0, 25] },
);

const coat = draw('🧥', 130);
const gloves = draw('🧤', 120);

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
    girlThawing: rubbing('strain', [hairOnEnd(0.88)]),
    manTingling: rubbing('puzzled', [hairOnEnd(0.95)]),
    /** He has rubbed so hard that his hair stands on end. */
    girl2: rubbing('happy', [hairOnEnd()]),
  }),
  /** The soles of his feet, which he puts up on the table. */
  foot: group(sole.at(-48, 0), sole.flip().at(48, 0)).scale(0.85).hovering(),
  /** "Why am I charged?" */
  charged: bubble('我怎么带电了？', 'middle'),
  /** "Our turn!" */
  ourTurn: bubble('该我们了！', 'left'),
  steam: steam(90),
  /** The table, which is cut off at the lower edge of the card. */
  table: cardLayer(melt(rect(540, 190, 'wood').at(0, -345), rect(540, 28, 'tan').at(0, -250)).ink()),
  ...states({ coat, coatFrozen: frozen(coat) }),
  ...states({ scarf: gloves, scarfFrozen: frozen(gloves) }),
  match: level23.match,
  teaFrozen: level23.teaFrozen,
};
