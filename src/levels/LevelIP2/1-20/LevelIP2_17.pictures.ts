import {
  banknote,
  bubble,
  bust,
  draw,
  fill,
  group,
  type PersonOptions,
  person,
  placeCard,
  rect,
  signpost,
  states,
  word,
} from '#draw';

const princess = (options: PersonOptions) => person('princess', 310, options);
const prince = (options: PersonOptions) => person('prince', 315, options);

export const pictures = {
  land: placeCard('palace', { ground: 0.5 }),
  /** The top of the mountain, above all other hills. */
  arrived: placeCard(
    'sky',
    {},
    ...[-190, 200].map((x) => fill('M-150 400L-40 90L0 20L46 100L150 400Z', 'ice').plain().at(x, 0)),
    ...[-190, 200].map((x) => fill('M-40 90L0 20L46 100L20 84L0 106L-18 84Z', 'white').plain().at(x, 0)),
    rect(12, 470, 'wood', 5).ink().at(0, -20),
    fill('M6 -250H150L120 -205L150 -160H6Z', 'red', 6).ink(),
    word('山顶', 46, { colour: 'white' }).at(64, 205),
    fill('M-270 420V320L-200 250L-90 215H100L210 252L270 320V420Z', 'stone').ink(),
    fill('M-200 250L-90 215H100L210 252L150 280L90 254L20 284L-50 254L-130 284Z', 'white').plain(),
  ),
  ...states({
    girl1: princess({ pose: 'point' }),
    princessPouting: princess({ pose: 'hips', face: 'pout', look: 'left' }),
    girl2: princess({ pose: 'wave', face: 'happy' }),
  }),
  ...states({
    boy1: prince({ pose: 'fold', face: 'bored' }),
    princeChewing: prince({ pose: 'stand', face: 'chew' }),
    princePlopped: prince({ pose: 'sit', face: 'pout' }),
    /** With the rucksack on his back, in which somebody else gets a ride. */
    boy2: group(
      bust('cat', 84, { face: 'happy' }).at(104, 40),
      draw('🎒', 190).at(64, -62),
      prince({ pose: 'hips', face: 'smug' }).ink(),
      ...[-21, 21].map((x) => rect(12, 52, 'red', 5).at(x, -10)),
    ),
  }),
  chocolate: draw('🍫', 100),
  ring: draw('💍', 95),
  money: group(banknote(110, 100).turn(-8).at(0, 12), banknote(110, 100).turn(6).at(4, -10)),
  ...states({ bag1: draw('🎒', 120), bag2: draw('🎒', 135) }),
  /** "Nobody needs me there, so why should I go?" */
  notGoing: bubble('又用不着我，\n我去干嘛？', 'middle'),
  /** "Yum! Now I'm too full to climb." */
  notForSweets: bubble('真香！吃饱了，\n更爬不动了', 'middle'),
  /** "A ring? I've already got a crown!" */
  notForRings: bubble('戒指？\n我都有王冠啦！', 'middle'),
  /** "Money? The whole palace is mine!" */
  notForMoney: bubble('给钱？\n皇宫都是我家的！', 'middle'),
  /** "Phew, it's heavy!" */
  heavy: bubble('背包好重呀！', 'middle'),
  /** "The real summit is over there". */
  burden: signpost(130, 120, word('真山顶→', 28)),
  /** "Oh dear, it's the wrong mountain!" */
  corrected: bubble('哎呀，爬错山了！', 'middle'),
  /** "I'll carry it next time too!" */
  proud: bubble('下次还让我背！', 'middle'),
};
