import {
  animal,
  type Colour,
  cloud,
  draw,
  type Face,
  fill,
  group,
  inCar,
  melt,
  place,
  rect,
  spray,
  states,
  stroke,
  sun,
  withFace,
} from '#draw';

/** It comes in from the right, below the horizon, and bends towards the viewer. */
const river = (colour: Colour) =>
  fill(
    'M440 -190V-160C220 -160 105 -125 108 -10S125 130 153 215H-153C-125 130 -111 90 -108 -10C-105 -170 180 -185 440 -190Z',
    colour,
  );
const driver = (face: Face) => inCar('rabbit', 150, { paint: 'red', face }).ink();

export const pictures = {
  bg: group(place('snow', 852, 820, { ground: 0.5, colouring: 'morning' }), rect(852, 70, 'road').plain().at(0, -235)),
  ...states({
    water: group(
      melt(
        river('seaDeep'),
        stroke(
          'M50 -120q12 10 24 0t24 0M-70 -30q12 10 24 0t24 0M20 30q12 10 24 0t24 0M-95 150q12 10 24 0t24 0',
          5,
          'white',
        ),
      ).plain(),
      fill(
        'M20 -72l24 -12l36 6l6 16l-40 8ZM-78 92l30 -14l40 8l-4 20l-48 4ZM150 -156l30 -8l26 4l-14 10Z',
        'ice',
        4,
      ).plain(),
    )
      .crop(852, 410)
      .endsAt('right', 'bottom'),
    ice: melt(
      river('ice'),
      stroke('M-50 -30L30 -110M-80 60L70 -60M-90 160L-10 90M20 170L100 100', 9, 'white'),
      stroke('M-20 110l30 14l16 -20l30 10', 3, 'seaDeep'),
    )
      .ink('seaDeep', 4)
      .crop(852, 410)
      .endsAt('right', 'bottom'),
  }),
  ...states({
    fish: animal('fish', 65),
    fishCold: animal('fish', 65, { face: 'freeze' }).fade(0.6),
  }),
  ...states({
    car: driver('worry'),
    carSoaked: group(driver('dizzy'), spray(130, 110).at(0, 50)),
    carAcross: driver('happy'),
  }),
  ...states({ sun: sun(180, 'happy'), sunSmug: sun(180, 'smug'), sunAsleep: sun(180, 'sleep') }),
  could: withFace(cloud(220, 'smoke'), 'sleep'),
  chill: rect(852, 820, 'navy').plain().fade(0.15),
  snowflakes: group(
    ...(
      [
        [-190, 90],
        [-80, -10],
        [40, 60],
        [130, -50],
        [200, 20],
        [-170, -90],
      ] as const
    ).map(([x, y]) => draw('❄️', 44).plain().at(x, y)),
  ),
};
