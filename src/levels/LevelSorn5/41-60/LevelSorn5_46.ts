import { area, hopTo, levelScene, meet, type Node, picture, pulse, row, SornLevel } from '#kit';

const scene = levelScene('', {
  beach: picture('beach', { y: -40 }),
  gull: picture('gull', { x: -150, y: 190, life: 'float' }),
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
    },
  ),
  title: picture('title', { y: 430 }),
  hand: picture({ written: 'hand', blushing: 'handBlushing' }, { y: 430 }),
  plea: picture('tooHigh', { x: -100, y: 25, active: false }),
  excuse: picture({ full: 'full', blessing: 'blessing' }, { x: 92, y: 20, active: false }),
  wordArea: area({ y: 385, width: 130, height: 190 }),
});

/** Where his stretched-out hand is, from his middle. */
const HAND = { x: 99, y: 56 };
/** By how much he may miss the word on its left. */
const LEEWAY = 10;
/** How far he is lifted towards the word when that costs nothing, in units. */
const LIFTED = 100;
/** How near the word must be brought to his hand, in units along either axis. */
const REACH = 90;

/**
 * "Quick, help him to hold a hand." Drag him up until he holds the word "手" (hand) of the question, or the word down to
 * him, or tap it: her hands are full of watermelon.
 */
export class LevelSorn5_46 extends SornLevel.on(scene) {
  openTouch() {
    const { lady, belongings, suitor, body, title, hand, plea, excuse, wordArea } = this;
    row([title, hand], -14);
    wordArea.x = hand.x;
    const reachesWord = () => {
      const dx = suitor.x + HAND.x - wordArea.x;
      const dy = suitor.y + HAND.y - wordArea.y;
      return dx >= -wordArea.width / 2 - LEEWAY && dx <= wordArea.width / 2 && Math.abs(dy) <= wordArea.height / 2;
    };
    const bother = (isNear: boolean) => {
      suitor.picture = isNear ? 'worried' : 'shy';
      lady.picture = isNear ? 'straining' : 'calm';
      excuse.active = isNear;
    };

    const holdHands = (at: Node) => {
      this.right(at, 2.2);
      bother(false);
      suitor.picture = 'inLove';
      lady.picture = 'laughing';
      suitor.adopt(hand);
      hand.scale = 1.25;
      this.put(hand, { x: HAND.x + 30, y: HAND.y + 26 }, 0.2);
      suitor.run(hopTo(suitor.startPos, 0.6, { height: 20 }), () => {
        hand.picture = 'blushing';
        hand.run(pulse(2, 1.2));
        excuse.picture = 'blessing';
        excuse.active = true;
      });
    };

    const beg = () => this.showBriefly(plea);
    this.drag(hand, {
      tap: () => holdHands(hand),
      // Given to her, who has none free, it's a hand for him to hold as well.
      fits: () =>
        meet(hand, belongings) ||
        Math.max(Math.abs(hand.x - suitor.x - HAND.x), Math.abs(hand.y - suitor.y - HAND.y)) <= REACH,
      hit: () => holdHands(hand),
      miss: 'home',
      missed: beg,
    });
    this.touch(lady, { on: 'press', silent: true, when: () => !excuse.active }, () => {
      this.react(lady, 'straining');
      this.showBriefly(excuse);
    });
    this.decoy(lady, 'tap');
    this.drag(suitor, {
      within: 'middle',
      fits: reachesWord,
      hit: () => holdHands(wordArea),
      miss: 'stay',
      missed: (touch) => {
        const isNear = meet(body, belongings);
        bother(isNear);
        if (isNear) return;
        // He is on the way up to the word.
        if (suitor.y - suitor.startPos.y >= LIFTED) this.react(suitor, 'worried', 1);
        else this.wrong(touch);
      },
    });
  }
}
