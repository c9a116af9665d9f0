/*
 * Draws the art for a rescue at high tide: the sea with two rocks, a whale, the animals, a paper
 * boat, a jet of water and speech bubbles. The whale is put together from shared parts, so its
 * sleeping and waking pictures have the same back, ripples and barnacles in the same place, and a
 * swap between them changes only the face and the tail. The keys of the table at the end are the
 * names by which the scene asks for its pictures.
 */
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
  states,
  stroke,
  withFace,
  zzz,
} from '#draw';

const ripples = (width: number) => oval(width, 34, 'white').plain().fade(0.6);

/** A whale's back, which passes for a bare reef while its eyes are shut and its tail is under water. */
const back = fill('M-175 60C-175 -50 -110 -70 -20 -70S150 -40 175 60Z', '#8395BC');
/**
 * They lie on the right half of the back, clear of the face, which is placed around x -75.
 */
const barnacles = group(
  ...[
    [70, 20],
    [105, -8],
    [60, -22],
  ].map(([x, y]) => oval(20, 13, 'lilac').at(x!, y!)),
).plain();
/**
 * Path strings count y downwards, but at() counts it upwards: ripples at -60 lie on the lower edge
 * of the back, which is 60 in its path. They are painted first and are 400 wide against its 350,
 * so they stick out by 25 on either side.
 */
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

/**
 * The rocks at x -165 and 165 lie under the spots where the scene starts the cat, -165, and the
 * pig, 158. Move them together.
 */
export const pictures = {
  sea: placeCard(
    'sea',
    0.66,
    ...[-165, 165].map((x) => group(ripples(165), mound(140, 40, 'sand').ink().at(0, 18)).at(x, -350)),
  ),
  ...states({ role_2: asleep, whaleCross: awake('bored'), whaleAwake: awake('happy'), whaleSneezing: awake('sneeze') }),
  ...states({
    role_1: animal('cat', 150, { pose: 'sit', face: 'cry' }).flip(),
    catSafe: animal('cat', 150, { pose: 'sit', face: 'happy' }).flip(),
  }),
  ...states({
    role_3: animal('pig', 145, { pose: 'sit', face: 'scared' }),
    pigThrilled: animal('pig', 145, { pose: 'sit', face: 'wow' }),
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
  /** The jet from the blowhole, which parts above the riders' heads. */
  spout: group(
    ...[-1, 1].map((side) =>
      melt(
        stroke('M0 120C0 20 6 -78 52 -88Q92 -94 98 -44', 24, 'seaDeep'),
        stroke('M-2 120C-2 20 4 -76 50 -88Q90 -94 97 -46', 10, 'ice'),
      ).scale(side, 1),
    ),
    oval(60, 24, 'white').at(0, -116),
    ...[
      [-112, 8, 1],
      [-78, 34, 0.7],
      [84, 36, 0.8],
      [114, 4, 0.9],
      [-44, 112, 0.8],
      [38, 118, 1],
    ].map(([x = 0, y = 0, size = 1]) =>
      fill('M0 -14C7 -3 10 2 10 7A10 10 0 0 1 -10 7C-10 2 -7 -3 0 -14Z', 'sea').scale(size).at(x, y),
    ),
  ).plain(),
  snore: zzz(60),
  /** "You're sitting on my nostril!" */
  nostril: bubble('你们坐我鼻孔上啦！', 'topLeft'),
  /** The boat's last words: "I'm made of paper, glug..." */
  paper: bubble('我是纸做的，咕噜……', 'middle'),
  // "Who is on my head?"
  call: bubble('谁在我头上？', 'topLeft'),
};
