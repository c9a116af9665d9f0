import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  group,
  hammer,
  oval,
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
const half = group(
  fill('M60 -92C-40 -130 -100 -60 -90 10C-82 80 -20 116 60 92Z', 'red'),
  fill('M52 -72C-28 -104 -76 -50 -68 8C-62 62 -16 92 52 72Z', 'paper'),
  oval(18, 32, 'bark').turn(20).at(26, 6),
);

export const pictures = {
  picnic: placeCard('river', { ground: 0.5 }),
  ...states({
    girl1: girl({ face: 'puzzled', pose: 'think' }),
    girlGiggling: girl({ face: 'happy', pose: 'coverMouth' }),
    girlHappy: girl({ face: 'wow', pose: 'cheer' }),
    girlPolite: girl({ face: 'sick', pose: 'sideGive' }).flip(),
  }),
  ...states({
    girl2: girl({ face: 'shy', colour: 'teal', pose: 'wave' }),
    sisterHappy: girl({ face: 'wow', colour: 'teal', pose: 'cheer' }),
    sisterPolite: girl({ face: 'sick', colour: 'teal', pose: 'sideGive' }),
  }),
  /** Both: "You have it!" */
  youEatIt: bubble('都给你吃！', 'middle'),
  cloth: picnicCloth(490, 250),
  ...states({
    apple1: apple('smile'),
    appleSlippery: group(apple('smug').ink(), bubble('滑溜溜～抓不住').at(90, 140)),
    /** "Don't! I'd be jam!" and "Am I made of paper?" */
    appleHammered: group(apple('scared').ink(), bubble('别敲，会变果酱！').at(90, 140)),
    appleCut: group(apple('puzzled').ink(), bubble('我又不是纸做的').at(90, 140)),
    /** Their worm asks: "And where do I live now?" */
    apple2: group(
      half.at(-92, 0).ink(),
      half.flip().at(92, 0).ink(),
      animal('worm', 150, { face: 'shock', colour: 'lime' }).at(0, 4).ink(),
      bubble('那我住哪儿？').at(92, 130),
    ),
  }),
  hammer: hammer(130),
  scissors: draw('✂️', 110),
};
