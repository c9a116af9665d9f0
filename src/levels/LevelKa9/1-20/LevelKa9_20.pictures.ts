import {
  animal,
  bubble,
  type Face,
  fill,
  group,
  melt,
  mound,
  oval,
  placeCard,
  poly,
  spray,
  states,
  stroke,
  withFace,
  zzz,
} from '#draw';

const ripples = (width: number) => oval(width, 34, 'white').plain().fade(0.6);

/** A whale's back, which passes for a bare reef while its eyes are shut and its tail is under water. */
const back = fill('M-175 60C-175 -50 -110 -70 -20 -70S150 -40 175 60Z', '#8395BC');
const barnacles = group(
  ...[
    [70, 20],
    [105, -8],
    [60, -22],
  ].map(([x, y]) => oval(20, 13, 'lilac').at(x!, y!)),
).plain();
const asleep = group(
  ripples(400).at(0, -60),
  back.ink(),
  barnacles,
  stroke('M-125 10q14 12 28 0M-62 10q14 12 28 0', 4, '#5E6F96').plain(),
);
const awake = (face: Face) =>
  group(
    ripples(400).at(0, -60),
    fill(
      'M150 60Q200 40 196 -10Q165 -25 165 -62Q195 -55 205 -35Q215 -58 240 -62Q242 -22 220 -10Q225 40 200 60Z',
      '#8395BC',
    ).ink(),
    withFace(back, face, { width: 115, at: [-75, -12] }).ink(),
    barnacles,
  );

export const pictures = {
  sea: placeCard(
    'sea',
    0.66,
    ...[-165, 165].map((x) => group(ripples(165), mound(140, 40, 'sand').ink().at(0, 18)).at(x, -350)),
  ),
  ...states({ role_2: asleep, whaleCross: awake('bored'), whaleAwake: awake('happy') }),
  ...states({
    role_1: animal('cat', 150, { pose: 'sit', face: 'cry' }).flip(),
    catSafe: animal('cat', 150, { pose: 'sit', face: 'happy' }).flip(),
  }),
  ...states({
    role_3: animal('pig', 145, { pose: 'sit', face: 'scared' }),
    pigSafe: animal('pig', 145, { pose: 'sit', face: 'happy' }),
  }),
  paperBoat: melt(
    poly(
      [
        [-42, 0],
        [0, 62],
        [42, 0],
      ],
      'lemon',
      3,
    ),
    poly(
      [
        [-78, 16],
        [0, -2],
        [78, 16],
        [46, -36],
        [-46, -36],
      ],
      'yellow',
      3,
    ).ink(),
  ),
  spout: spray(120, 130),
  snore: zzz(60),
  // "It's a whale!"
  call: bubble('是鲸鱼！', 'left'),
};
