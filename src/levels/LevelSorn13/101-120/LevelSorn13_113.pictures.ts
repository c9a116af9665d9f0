import {
  bubble,
  campFire,
  draw,
  flame,
  frame,
  group,
  magnifier,
  person,
  placeCard,
  poly,
  rect,
  states,
  steps,
  sun,
  withFace,
} from '#draw';

export const pictures = {
  snow: placeCard('snow', { ground: 0.42 }),
  ...states({
    man: person('dad', 350, { pose: 'fold', face: 'freeze' }),
    manSneezing: person('dad', 350, { pose: 'fold', face: 'sneeze', tilt: 10 }),
    manWarm: person('dad', 350, { pose: 'give', face: 'happy' }).flip(),
  }),
  /** "My feet are frozen to the ground!" */
  stuck: bubble('脚冻住了，走不动！', 'right'),
  sun: sun(150, 'smile'),
  wood: campFire(210, { on: false }).crop(210, 110, 0, -50).centre(),
  stone: withFace(draw('🪨', 120), 'freeze'),
  paper: group(rect(96, 112, 'white', 4), ...steps(-36, 36, 18).map((y) => rect(66, 5, 'lilac', 2).at(0, y)))
    .turn(-8)
    .ink(),
  glass: magnifier(136),
  /** The sunlight, from the sun through the magnifying glass to a point on the wood. */
  light: frame(
    510,
    820,
    poly(
      [
        [-205, 180],
        [-140, 215],
        [-20, -25],
        [70, -210],
        [-82, -50],
      ],
      'yellow',
    )
      .plain()
      .fade(0.5),
  ),
  fire: flame(170, { wild: true }),
};
