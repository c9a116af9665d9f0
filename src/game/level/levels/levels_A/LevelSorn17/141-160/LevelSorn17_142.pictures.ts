import { animal, bubble, type Face, line, person, placeCard, states } from '#draw';

const spider = (face: Face) => animal('spider', 122.9, { face, colour: 'amber' });

const cook = (face: Face) => person('cook', 340, { face, pose: 'stand' });
/** The cook flat on his back, with his head where his feet were. */
const lying = (face: Face) => person('cook', 340, { face, pose: 'lie' }).centre().at(70, -70);

export const pictures = {
  cellar: placeCard('cellar'),
  line: line(
    [
      [0, -190],
      [0, 190],
    ],
    6,
    'white',
  ).plain(),
  ...states({ man1: cook('cry'), man2: lying('whistle'), manLaughing: lying('happy'), manCaught: cook('shock') }),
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
};
