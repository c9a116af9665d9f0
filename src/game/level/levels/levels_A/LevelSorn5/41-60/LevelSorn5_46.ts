import { area, hopTo, levelScene, meet, picture, row, SornLevel, stir } from '#kit';

const scene = levelScene('', {
  beach: picture('beach', { y: -40 }),
  gull: picture('gull', { x: -150, y: 190, life: 'float' }),
  girl: picture(
    { calm: 'girl1', straining: 'girl2', laughing: 'girlLaughs' },
    { x: 142, y: -215, life: 'breathe' },
    {
      belongings: area({ width: 150, height: 330 }),
    },
  ),
  boy: picture(
    { shy: 'boy1', worried: 'boy2', inLove: 'boyHolds' },
    { x: -125, y: -215, life: 'breathe' },
    {
      body: area({ x: 10, width: 170, height: 330 }),
    },
  ),
  title: picture('title', { y: 430 }),
  hand: picture('hand', { y: 430 }),
  remark: picture('full', { x: 92, y: 20, active: false }),
  wordArea: area({ y: 385, width: 130, height: 190 }),
});

/** Where his stretched-out hand is, from his middle. */
const HAND = { x: 99, y: 56 };
/** By how much he may miss the word on its left. */
const LEEWAY = 10;

/**
 * "Quick, help him to hold a hand." Drag him up until he holds the word "手" (hand) of the question: hers are full of
 * watermelon.
 */
export class LevelSorn5_46 extends SornLevel.on(scene) {
  openTouch() {
    const { girl, belongings, boy, body, title, hand, remark, wordArea } = this;
    row([title, hand]);
    wordArea.x = hand.x;
    const reachesWord = () => {
      const dx = boy.x + HAND.x - wordArea.x;
      const dy = boy.y + HAND.y - wordArea.y;
      return dx >= -wordArea.width / 2 - LEEWAY && dx <= wordArea.width / 2 && Math.abs(dy) <= wordArea.height / 2;
    };
    const bother = (isNear: boolean) => {
      boy.picture = isNear ? 'worried' : 'shy';
      girl.picture = isNear ? 'straining' : 'calm';
      remark.active = isNear;
    };

    stir(hand);
    stir(girl);
    this.decoy(girl, 'tap');
    this.drag(boy, {
      within: 'middle',
      afterWin: false,
      fits: reachesWord,
      hit: () => {
        this.right(wordArea);
        bother(false);
        boy.picture = 'inLove';
        girl.picture = 'laughing';
        boy.adopt(hand);
        hand.scale = 1.25;
        this.put(hand, { x: HAND.x + 30, y: HAND.y + 26 }, 0.2);
        boy.run(hopTo(boy.startPos, 0.6, { height: 20 }));
      },
      miss: (touch) => {
        const isNear = meet(body, belongings);
        if (!isNear) this.wrong(touch);
        bother(isNear);
      },
    });
  }
}
