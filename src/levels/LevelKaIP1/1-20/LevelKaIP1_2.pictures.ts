import { bubble, draw, fill, group, melt, person, placeCard, states, stroke, tree, withFace } from '#draw';
import { seekers } from './suspects';

/** Stalks that stick out all round. */
const stalks = stroke(
  'M-62 -90Q-70 -112 -88 -124M-44 -100Q-46 -124 -58 -136M-14 -108Q-10 -128 -20 -144M8 -108Q16 -130 32 -140M48 -98Q60 -118 56 -134M66 -88Q84 -104 100 -106M-112 -40Q-128 -52 -142 -48M-122 -8Q-136 -20 -150 -14M112 -44Q126 -60 140 -60M126 4Q140 -6 150 0M-100 112L-112 130M-60 118L-64 134M70 118L80 134M108 110L124 126',
  6,
  'amber',
).plain();
const haystack = group(
  stalks,
  melt(
    fill('M-140 110C-150 10 -110 -110 0 -116S150 10 140 110Q0 130 -140 110Z', 'gold', 8),
    stroke(
      'M-96 70L-70 20M-40 90L-30 40M20 80L34 24M84 84L74 36M-60 -10L-34 -50M0 0L6 -50M50 -20L40 -60M104 20L90 -20M-110 20L-96 -14',
      7,
      'orange',
    ),
  ).ink(),
).scale(1, 1.4);

/** The tips of the hay in front of the squirrel. */
const TUFT = 'M-88 -46L-78 -66L-66 -54L-56 -72L-44 -56L-32 -72L-20 -56L-8 -70L0 -54L10 -64L18 -46';

const squirrel = draw('🐿️', 130).ink();

export const pictures = {
  land: placeCard('farm', { ground: 0.56 }),
  ...states({
    /** Only a back and a tail are seen beside the trunk. */
    tree: group(squirrel.crop(96, 150, 20, 0).at(20, -108), tree(340).ink()),
    /** A squirrel: "I'm not playing, I live here!" */
    treeFound: group(tree(340).ink(), squirrel.at(20, -108), bubble('我不玩，\n我住这儿！', 'middle').at(14, 16)),
  }),
  ...states({
    man: person('rabbit', 270, { pose: 'coverEyes', clothes: 'dungarees', colour: 'lilac', second: 'blue' }),
    manFound: person('rabbit', 270, {
      pose: 'cheer',
      face: 'happy',
      clothes: 'dungarees',
      colour: 'lilac',
      second: 'blue',
    }),
  }),
  ...states({
    stone: haystack,
    /** The squirrel from behind the tree looks out of the hay. */
    stoneLaughing: group(
      withFace(haystack, 'happy', { at: [0, -8], width: 120 }),
      draw('🐿️', 84).ink().at(-36, 94),
      fill(`${TUFT}V-44H-88Z`, 'gold').plain(),
      stroke(TUFT, 6, 'orange').plain(),
    ),
  }),
  /** "And me!" */
  meToo: bubble('还有我呢！', 'middle'),
  /** "I can't see you, so you can't see me!" */
  whisper: bubble('我看不见你们，\n你们也看不见我！', 'middle'),
  /** "The haystack is still in the way, you haven't found me!" */
  covered: bubble('草垛还挡着呢，\n不算找到我！', 'middle'),
  /** "Don't pull, a touch will do!" */
  pulled: bubble('别拽别拽，\n碰一下就算！', 'middle'),
  ...seekers(
    { who: 'cat', height: 290, face: 'puzzled', pose: 'think', clothes: 'shirt', colour: 'teal', second: 'bark' },
    { who: 'sheep', height: 230, face: 'smile', pose: 'salute', clothes: 'dress', colour: 'rose' },
  ),
};
