import {
  bubble,
  bucket,
  draw,
  type Face,
  fridge,
  group,
  melt,
  openHand,
  placeCard,
  rect,
  sparkles,
  splash,
  states,
  steps,
  withFace,
} from '#draw';

const faced = (face: Face) => withFace(fridge(250).crop(256, 432), face, { width: 140, at: [-6, -106] });
/** Blueberry jam that has run down, about this high. */
const jam = (height: number) =>
  group(
    melt(
      splash(250, 'purple').at(0, 90),
      splash(240, 'purple').turn(70).at(-6, -10),
      ...(
        [
          [-88, -90, 130],
          [-44, -120, 170],
          [4, -100, 150],
          [48, -130, 150],
          [90, -80, 130],
        ] as const
      ).map(([x, y, length]) => rect(44, length, 'purple', 22).at(x, y)),
    ).ink(),
    ...(
      [
        [-50, 110],
        [56, 70],
        [-20, 10],
        [48, -70],
        [-46, -110],
      ] as const
    ).map(([x, y]) => draw('🫐', 60).at(x, y)),
  )
    .centre()
    .fit({ height });

const hand = openHand(245);

export const pictures = {
  kitchen: placeCard('kitchen', { ground: 0.4 }),
  ...states({
    refrigerator: faced('sick'),
    refrigeratorGiggles: faced('shy'),
    refrigeratorHappy: faced('happy'),
  }),
  dust: jam(290),
  sparkles: sparkles(130),
  /** Each of the three tools is filthy itself. */
  barrel: bucket(140, { level: 0.9, liquid: 'purple' }),
  brush: group(
    group(
      melt(rect(160, 36, 'amber', 16), rect(60, 50, 'amber', 18).at(0, 10)),
      ...steps(-60, 60, 20).map((x) => rect(13, 46, 'bark', 5).at(x, -38)),
    ).ink(),
    jam(60).at(-20, -42),
  ),
  sponge: group(draw('🧽', 130).ink(), jam(74).at(5, 5)),
  /** The player's hand, full of jam. */
  hand: group(
    hand.ink(),
    jam(88).at(...hand.spot('palm')),
    ...(['index', 'middle', 'ring'] as const).map((finger) => jam(46).at(...hand.spot(finger))),
  ).endsAt('bottom'),
  arm: rect(84, 480, 'blue'),
  /** "Don't touch! Wash your hands first!" */
  washHands: bubble('别碰我，先洗手！', 'middle'),
  /** The fridge: "That feels good, don't stop!" */
  goOn: bubble('好舒服，别停！', 'middle'),
  /** "I'm even dirtier!" */
  confession: bubble('我比它还脏！', 'middle'),
  /** "No water today!" */
  noWater: bubble('偏偏今天停水！', 'middle'),
};
