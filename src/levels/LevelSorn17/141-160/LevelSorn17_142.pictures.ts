import {
  animal,
  bubble,
  cardLayer,
  type Face,
  line,
  melt,
  oval,
  type PersonOptions,
  person,
  picnicCloth,
  placeCard,
  states,
} from '#draw';

const spider = (face: Face) => animal('spider', 150, { face, colour: 'amber' });

const standing = (face: Face) => person('uncle', 400, { face });
/** The man flat on his back, on the cloth that he stood on. */
const lying = (options: PersonOptions) =>
  person('uncle', 400, { ...options, pose: 'lie' })
    .centre()
    .at(110, -150);

export const pictures = {
  park: placeCard('park', { ground: 0.4 }, picnicCloth(470, 130, { colour: 'sky' }).centre().at(0, -318)),
  /** The crown of the tree from which the spider hangs. */
  leaves: cardLayer(
    melt(
      ...[-250, -150, -60, 40, 140, 240].map((x, i) => oval(170, i % 2 ? 130 : 100, '#5DBE4A').at(x, 400)),
      ...[-200, -90, 90, 200].map((x) => oval(90, 40, '#7DD069').at(x, 384)),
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
    man1: standing('cry'),
    man2: lying({ face: 'whistle' }),
    manLaughing: lying({ face: 'happy', extra: ['sunglasses'] }),
    manCaught: standing('shock'),
  }),
  ...states({
    spider: spider('sly'),
    spiderCross: spider('angry'),
    spiderStuck: spider('cry'),
  }),
  /** "Poke me, and down I come!" */
  dare: bubble('敢戳我，\n我就下去！', 'left'),
  /** "Poke me again, I dare you!" */
  again: bubble('你再戳\n一下试试！', 'left'),
  /** "Got you!" */
  gotYou: bubble('个子真高，\n抓到啦！', 'left'),
  /** "I'm out of thread!" */
  noThread: bubble('哎呀，\n丝不够长了！', 'left'),
  /** "My knees are weak, I can't walk…" */
  weakKnees: bubble('腿都吓软了，\n走不动……', 'left'),
};
