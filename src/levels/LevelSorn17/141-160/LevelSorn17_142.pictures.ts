import {
  animal,
  bubble,
  cardLayer,
  type Face,
  fill,
  group,
  line,
  melt,
  oval,
  type PersonOptions,
  person,
  picnicCloth,
  pillow,
  placeCard,
  states,
  stroke,
} from '#draw';

const spider = (face: Face) => animal('spider', 150, { face, colour: 'amber' });

const standing = (options: PersonOptions) => person('man', 400, options);
/** The man flat on his back, on the cloth that he stood on, with his pillow. */
const lying = (options: PersonOptions) =>
  group(
    pillow(130, { colour: 'lemon' }).turn(80).at(0, -172),
    person('man', 400, { ...options, pose: 'lie' })
      .centre()
      .at(110, -150),
  );

/** A long white feather with a pink tip, whose barbs have come apart here and there. */
const plume = melt(
  fill(
    'M0 84Q-34 62 -36 30L-22 26L-40 12Q-42 -18 -30 -38L-16 -34L-26 -52Q-14 -80 12 -92Q34 -60 32 -24L18 -16L33 -8Q32 20 24 40L12 40L20 52Q14 72 0 84Z',
    'white',
    4,
  ),
  fill('M-26 -52Q-14 -80 12 -92Q26 -70 30 -46Q4 -34 -26 -52Z', 'pink', 4),
  stroke('M0 100Q-8 0 8 -74', 5, 'rose'),
).ink();

export const pictures = {
  park: placeCard('park', { ground: 0.4 }, picnicCloth(470, 130, { colour: 'sky' }).centre().at(0, -318)),
  /** The crown of the tree from which the spider hangs. */
  leaves: cardLayer(
    melt(
      ...[-330, -240, -150, -60, 40, 140, 240, 330].map((x, i) => oval(170, i % 2 ? 130 : 100, '#5DBE4A').at(x, 400)),
      ...[-280, -190, -90, 90, 190, 280].map((x) => oval(90, 40, '#7DD069').at(x, 384)),
    ).ink(),
  ),
  line: line(
    [
      [0, -190],
      [0, 190],
    ],
    6,
    'white',
  ).ink(),
  ...states({
    man1: standing({ face: 'yawn', pose: 'carry', hold: pillow(110, { colour: 'lemon' }).turn(70) }),
    man2: lying({ face: 'whistle' }),
    manRelaxed: lying({ face: 'happy', extra: ['sunglasses'] }),
    manTickled: standing({ face: 'happy', pose: 'coverMouth' }),
  }),
  ...states({
    spider: spider('sly'),
    spiderCross: spider('strain'),
    spiderStuck: spider('pout'),
    spiderTickled: spider('happy'),
  }),
  /** "Poke me, and down I come!" */
  dare: bubble('敢戳我，\n我就下去！', 'left'),
  /** "Poke me again, I dare you!" */
  again: bubble('你再戳\n一下试试！', 'left'),
  /** "Tickle, tickle!" */
  gotYou: bubble('挠到啦，\n咯吱咯吱！', 'left'),
  /** "I'm out of thread!" */
  noThread: bubble('哎呀，\n丝不够长了！', 'left'),
  /** "I'm tired, let me lie down!" */
  sleepy: bubble('困了，躺会儿！', 'left'),
  /** A feather on a long stick, from his hand up to the spider. */
  feather: group(stroke('M55 150L-50 -130', 8, 'wood').ink(), plume.scale(0.7).turn(-20).at(-58, 130)),
  /** "Ha ha, stop it!" */
  mercy: bubble('哈哈哈，\n别挠我呀！', 'left'),
};
