/*
 * Draws the cabinet without its doors, the rabbit inside and a single door leaf, which the scene
 * uses twice, the right one mirrored by a negative scale. A state change swaps only the drawing,
 * so the sizes here have to agree with the positions set in the scene.
 */
import {
  bubble,
  doorLeaf,
  draw,
  type Face,
  fill,
  group,
  melt,
  nightcap,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  ring,
  sparkles,
  states,
  wearing,
  withFace,
} from '#draw';

/** A cabinet with a face above its doors. */
const cabinet = (face: Face) =>
  group(
    ...[-1, 1].map((side) => oval(60, 60, 'gold').at(side * 190, -330)),
    withFace(
      fill('M-236 40V-40Q-200 -60 -140 -60Q-90 -150 0 -150Q90 -150 140 -60Q200 -60 236 -40V40Z', 'purple').at(0, 210),
      face,
      {
        width: 130,
        at: [0, 262],
      },
    ),
    melt(rect(440, 500, 'plum', 16).at(0, -75), rect(376, 430, 'night', 8).at(0, -75)),
  );
/**
 * Both states share the height of 300, so the rabbit's body doesn't change size when it is caught.
 */
const rabbit = (options: PersonOptions) => person('rabbit', 300, options);

/**
 * The dark recess is centred 75 below the cabinet's middle: with the cabinet at y -55 that gives
 * -130, where the doors hang. Two leaves of 184 fill 368 of its 376 units.
 */
export const pictures = {
  theatre: placeCard('stage', { colouring: 'blue' }),
  ...states({ cabinet: cabinet('smug'), cabinetGiggling: cabinet('happy'), cabinetBeaten: cabinet('shock') }),
  ...states({
    rabbit: rabbit({ face: 'sly' }),
    rabbitFree: wearing(nightcap('blue'))(rabbit({ face: 'shock', pose: 'carry', hold: draw('🪥', 110) })),
  }),
  ...states({
    door1: group(
      rect(184, 424, 'purple', 6),
      rect(136, 370, 'plum', 16),
      sparkles(96).at(-8, 70),
      melt(rect(20, 110, 'gold', 10), ring(40, 40, 9, 'gold').at(0, -56))
        .ink()
        .at(70, -10),
    ),
    door2: doorLeaf(184, 424, 'purple'),
  }),
  /** "Occupied!" */
  occupied: bubble('里面有人！', 'middle'),
  /** "It isn't my cue yet!" */
  notYet: bubble('还没轮到我出场！', 'middle'),
};
