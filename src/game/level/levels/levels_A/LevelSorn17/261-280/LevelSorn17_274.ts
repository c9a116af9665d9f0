import { forever, hopBy, inTurn, levelScene, picture, SornLevel, scaleTo, together } from '#kit';

const scene = levelScene('小牛在哪里？', {
  meadow: picture('meadow', { y: -25 }),
  cow: picture('cow', { x: -140, y: 90 }, { smallHeart: picture('smallHeart', { x: 66, y: 104 }) }),
  bull: picture('ox', { x: 130, y: -210 }),
  bigHeart: picture('bigHeart', { active: false }),
  calf: picture('son', { scale: 0 }),
});

/** The lowest y at which the parents leave room in the card for the calf below them. */
const LOWEST_Y = -180;

/** "Where is the calf?" Drag the cow and the bull together: it isn't born yet. */
export class LevelSorn17_274 extends SornLevel.on(scene) {
  openTouch() {
    const { cow, bull, smallHeart, bigHeart, calf } = this;
    smallHeart.run(forever(inTurn(scaleTo(1.25, 0.4), scaleTo(1, 0.4))));
    const startFamily = () => {
      const y = Math.max((cow.y + bull.y) / 2, LOWEST_Y);
      this.put(cow, { x: -105, y });
      this.put(bull, { x: 105, y });
      bigHeart.position = { x: 0, y: y + 150 };
      bigHeart.active = true;
      smallHeart.active = false;
      calf.y = y;
      calf.run(together(scaleTo(1, 0.7), hopBy({ y: -130 }, 0.7, { height: 50, hops: 1 })));
      this.right(cow);
    };
    this.drag(cow, { to: bull, hit: startFamily, miss: 'stay', afterWin: false });
    this.drag(bull, { to: cow, hit: startFamily, miss: 'stay', afterWin: false });
  }
}
