import {
  animal,
  bubble,
  cardShade,
  cloud,
  curtain,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  ring,
  rod,
  shade,
  states,
  sun,
  zzz,
} from '#draw';

const sunglasses = person('man', 430, { extra: ['sunglasses'], only: 'glasses' }).centre();
const puppy = (face: Face, pose: 'lie' | 'sit' = 'lie') => animal('dog', 270, { face, pose });

/** Where the puppy's teeth were. */
const bite = (
  [
    [50, 38, 64],
    [20, 62, 48],
    [66, 6, 48],
  ] as const
).map(([x, y, size]) => oval(size, size, 'white').at(x, y).plain());

export const pictures = {
  room: placeCard(
    'room',
    { colouring: 'mint' },
    frame(400, 300, shade(400, 300, 'sky', 'skyLow')).at(0, 195),
    // The puppy's cushion.
    melt(oval(410, 130, 'blue'), oval(350, 88, 'sky').at(0, 12)).at(0, -305),
  ),
  ...states({
    sun: sun(184, 'happy'),
    /** The sun has no wish to leave. */
    sunCool: group(sun(184, 'smug'), sunglasses.fit({ width: 104 }).at(0, 12)),
  }),
  cloud: cloud(120),
  /** Three panes without glass, to lie in front of the sun. */
  windowFrame: group(
    ...[-200, -70, 70, 200].map((x) => rect(Math.abs(x) > 100 ? 18 : 10, 310, 'white').at(x, 0)),
    rect(418, 18, 'white').at(0, 150),
    rect(446, 22, 'white', 8).at(0, -154),
  ),
  /** The curtain rod. */
  line: rod(496),
  curtain: curtain(340, 350, 'rose'),
  /** The grip by which the curtain is drawn. */
  grip: ring(34, 72, 9, 'crimson', 17),
  sunbeam: fill('M-190 -205H190L245 205H-245Z', 'lemon').plain().fade(0.45),
  darkness: cardShade('night', 0.5),
  ...states({
    dog: puppy('worry'),
    dogBarking: group(puppy('angry', 'sit').ink(), bubble('好刺眼！').ink().at(110, 130)),
    dogYawning: puppy('yawn'),
    dogAsleep: puppy('sleep'),
  }),
  /** The puppy dreams that it takes a bite out of the sun. */
  dream: group(
    zzz(80, { colour: 'white' }).at(-106, -44),
    bubble(group(sun(140, 'shock'), ...bite).scale(0.9))
      .ink()
      .at(36, 36),
  ),
};
