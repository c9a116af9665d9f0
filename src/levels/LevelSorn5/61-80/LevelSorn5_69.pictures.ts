/*
 * Draws two penguins that match from the front and, but for a zip, from behind, along with the
 * things around them. `fromBehind` lays its details over one shared back, so the plain, zipped and
 * opened views can't drift apart. The level gives both penguins the same set of pictures, since
 * either may turn out to be the one with the zip.
 */
import {
  type Art,
  animal,
  bigFace,
  bubble,
  draw,
  fill,
  group,
  line,
  melt,
  oval,
  placeCard,
  rect,
  states,
  towel,
} from '#draw';

const PLUMAGE = '#434A68';

/** A penguin from behind, as large as the kit's own from the front. */
const fromBehind = (...details: readonly Art[]) =>
  group(
    group(
      ...[-1, 1].map((side) => oval(74, 30, 'orange').at(side * 44, 12)),
      ...[-1, 1].map((side) =>
        oval(38, 118, PLUMAGE)
          .turn(side * -24)
          .at(side * 104, 116),
      ),
      fill('M-34 -72C-34 -116 34 -116 34 -72C46 -30 38 -4 0 -4C-38 -4 -46 -30 -34 -72Z', PLUMAGE).scale(2.86),
    ).ink(),
    ...details,
  )
    .centre()
    .scale(0.89);
/**
 * It ends at y 62, just below the closed zip, which starts at 65.
 */
const tail = melt(oval(60, 40, '#5A6285')).at(0, 42);
const pull = melt(rect(12, 34, 'gold', 5), rect(26, 14, 'gold', 5).at(0, 14));
/**
 * The top stays at y 235 and the length grows downwards: 170 reaches from 235 to 65. The dashed
 * teeth stop 5 short of both ends.
 */
const zip = (length: number) =>
  group(
    rect(18, length, 'silver', 6).at(0, 235 - length / 2),
    line(
      [
        [0, 230],
        [0, 240 - length],
      ],
      5,
      'stone',
      { dash: [5, 8] },
    ),
  );

/**
 * The pull drops from 236 to 66 when the costume opens, the full 170 of the zip.
 */
export const pictures = {
  snow: placeCard('snow', { ground: 0.42 }),
  /** A turntable. */
  plate: group(oval(236, 64, 'navy').at(0, -14), oval(236, 64, 'cyan'), oval(190, 46, 'ice')),
  ...states({
    girl1: animal('penguin', 270).centre(),
    girl2: fromBehind(tail),
    penguinShocked: group(animal('penguin', 270, { face: 'shock' }).centre().ink(), draw('🐟', 110).at(0, -62)),
    girl3: fromBehind(tail, zip(170).ink(), pull.at(0, 236).ink()),
    /** A keeper in a penguin costume gets some air. */
    penguinUnzipped: fromBehind(
      tail,
      group(oval(150, 186, 'night'), ...[-1, 1].map((side) => oval(12, 178, 'silver').at(side * 72, 0)))
        .at(0, 168)
        .ink(),
      bigFace('man', 104, { face: 'hot' }).ink().at(0, 166),
      pull.at(0, 66).ink(),
    ),
  }),
  bat: draw('🏓', 120),
  soap: draw('🧼', 120),
  towel: towel(130),
  /** "Then who has eaten my fish?" */
  whoAteIt: bubble('那我的鱼喂了谁？', 'middle'),
  relief: bubble('憋死我了…', 'right'),
};
