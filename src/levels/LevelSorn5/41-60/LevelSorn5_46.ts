import { area, hopTo, levelScene, meet, type Node, picture, pulse, row, SornLevel, set, wait } from '#kit';

const scene = levelScene('', {
  beach: picture('beach', { y: -40 }),
  gull: picture({ gliding: 'gull', startled: 'gullStartled' }, { x: -150, y: 190, life: 'float' }),
  lady: picture(
    { calm: 'girl1', straining: 'girl2', laughing: 'girlLaughs' },
    { x: 142, y: -215, life: 'breathe' },
    {
      belongings: area({ width: 150, height: 330 }),
    },
  ),
  suitor: picture(
    { shy: 'boy1', worried: 'boy2', inLove: 'boyHolds' },
    { x: -125, y: -215, life: 'breathe' },
    {
      body: area({ x: 10, width: 170, height: 330 }),
      // Where the word may be brought: not beside his legs, nor above his arm.
      figure: area({ x: -43, width: 165, height: 410 }),
      arm: area({ x: 70, y: 52, width: 110, height: 95 }),
    },
  ),
  title: picture('title', { y: 430 }),
  hand: picture({ written: 'hand', blushing: 'handBlushing' }, { y: 430 }),
  remark: picture({ none: null, full: 'full', blessing: 'blessing' }, { x: 92, y: 20 }),
  wordArea: area({ y: 410, width: 130, height: 140 }),
});

/** Where his stretched-out hand is, from his middle. */
const HAND = { x: 99, y: 56 };
/** By how much he may miss the word on its left. */
const LEEWAY = 10;

/**
 * "Quick, help him to hold a hand." Drag him up until he holds the word "手" (hand) of the question, or the word down to
 * him: her hands are full of watermelon.
 */
export class LevelSorn5_46 extends SornLevel.on(scene) {
  openTouch() {
    const { gull, lady, belongings, suitor, body, figure, arm, title, hand, remark, wordArea } = this;
    row([title, hand], -14);
    wordArea.x = hand.x;
    const reachesWord = () => {
      const dx = suitor.x + HAND.x - wordArea.x;
      const dy = suitor.y + HAND.y - wordArea.y;
      return dx >= -wordArea.width / 2 - LEEWAY && dx <= wordArea.width / 2 && Math.abs(dy) <= wordArea.height / 2;
    };
    const holdHands = (at: Node) => {
      this.right(at, 2.2);
      suitor.adopt(hand);
      this.put(hand, { x: HAND.x + 30, y: HAND.y + 26 }, 0.2);
      hand.run(set({ scale: 1.25 }), wait(0.6), 'blushing', pulse(2, 1.2));
      suitor.run('inLove', hopTo(suitor.startPos, 0.6, { height: 20 }));
      lady.picture = 'laughing';
      remark.run('none', wait(0.6), 'blessing');
    };

    this.touch(gull, { on: 'press', silent: true }, () => this.react(gull, 'startled', 1));
    this.drag(hand, {
      tap: 'offer',
      to: [figure, arm],
      hit: () => holdHands(hand),
      miss: 'home',
      missed: () => this.react(suitor, 'worried', 1),
    });
    this.decoy(lady, 'tap', () => {
      this.react(lady, 'straining');
      this.react(remark, 'full');
    });
    this.drag(suitor, {
      within: 'middle',
      fits: reachesWord,
      hit: () => holdHands(wordArea),
      miss: 'stay',
      missed: (touch) => {
        const isNear = meet(body, belongings);
        suitor.picture = isNear ? 'worried' : 'shy';
        lady.picture = isNear ? 'straining' : 'calm';
        if (isNear) this.react(remark, 'full');
        else this.wrong(touch);
      },
    });
  }
}
