import {
  bubble,
  draw,
  type Face,
  fill,
  group,
  hammer,
  melt,
  type PersonOptions,
  person,
  picnicCloth,
  placeCard,
  states,
  withFace,
} from '#draw';

const girl = (options: PersonOptions) => person('girl', 280, options);
const apple = (face: Face) => withFace(draw('🍎', 230), face, { width: 100, at: [0, -16] });
/** The left half of the apple, seen from inside. */
const half = withFace(
  group(
    fill('M60 -92C-40 -130 -100 -60 -90 10C-82 80 -20 116 60 92Z', 'red'),
    fill('M52 -72C-28 -104 -76 -50 -68 8C-62 62 -16 92 52 72Z', 'paper'),
  ),
  'happy',
  { width: 80, at: [0, 0] },
);

export const pictures = {
  picnic: placeCard('river', { ground: 0.5 }),
  ...states({
    girl1: girl({ face: 'puzzled', pose: 'think' }),
    girlGiggling: girl({ face: 'happy', pose: 'coverMouth' }),
    girlHappy: girl({ face: 'wow', pose: 'cheer' }),
  }),
  ...states({
    girl2: girl({ face: 'shy', colour: 'teal', pose: 'wave' }),
    sisterHappy: girl({ face: 'wow', colour: 'teal', pose: 'cheer' }),
  }),
  cloth: picnicCloth(490, 250),
  ...states({
    apple1: apple('smile'),
    appleSlippery: group(apple('smug').ink(), bubble('滑溜溜～抓不住').at(90, 140)),
    /** "Don't! I'd be jam!" and "Am I made of paper?" */
    appleHammered: group(apple('scared').ink(), bubble('别敲，会变果酱！').at(90, 140)),
    appleCut: group(apple('puzzled').ink(), bubble('我又不是纸做的').at(90, 140)),
    apple2: group(half.at(-92, 0).ink(), half.flip().at(92, 0).ink()),
  }),
  /** The halves: "We're twins too!" */
  twinsToo: melt(bubble('我们也是双胞胎！', 'topLeft'), bubble('我们也是双胞胎！', 'topRight')),
  hammer: hammer(130),
  scissors: draw('✂️', 110),
};
