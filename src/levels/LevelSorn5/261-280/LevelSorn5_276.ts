import { bob, hopBy, levelScene, meet, middleOf, picture, show, WriteLevel, wait, wobble } from '#kit';
import { LARGEST, nestDolls } from './nesting';

const scene = levelScene('请点一点最大的套娃', {
  shop: picture('shop', { y: -40 }),
  keeper: picture({ smiling: 'keeper', happy: 'keeperHappy' }, { y: -20, life: 'breathe' }),
  dolls: [-186, -62, 62, 186].map((x) =>
    picture({ small: 'girl1', middle: 'girl2', large: 'girl3' }, { x, y: -400, anchorY: 0, life: 'breathe' }),
  ),
  // He is a nesting doll, too.
  innerKeepers: [0.54, 0.34].map((scale) =>
    picture('keeperHappy', { y: -150, anchorY: 0, scale, active: false, life: 'breathe' }),
  ),
  sameSize: picture('sameSize', { x: 90, y: 215, active: false }),
});

/**
 * "Tap the largest nesting doll." All four are alike, so make one: put dolls of the same size into each other until one
 * has grown twice, and tap her. Then two smaller shopkeepers come out of the shopkeeper.
 */
export class LevelSorn5_276 extends WriteLevel.on(scene) {
  openTouch() {
    const { keeper, dolls, innerKeepers, sameSize } = this;
    keeper.on('start', () => this.react(keeper, 'happy'));
    for (const doll of dolls)
      this.clickCallBack({
        elementNode: doll,
        endCallback: () => {
          if (sizeOf(doll) < LARGEST) return;
          this.right(doll, 2.6);
          doll.run(bob(3));
          keeper.picture = 'happy';
          for (const [i, inner] of innerKeepers.entries())
            inner.run(wait(0.9 + 0.5 * i), show(), hopBy({ x: i ? 190 : -160, y: -230 }, 0.5, { height: 120 }));
        },
      });
    const sizeOf = nestDolls(this, dolls, {
      meeting: (doll, other) => meet(middleOf(doll, 0.7, 1), middleOf(other, 0.7, 1)),
      grown: (doll, size) => {
        doll.picture = size === LARGEST ? 'large' : 'middle';
        // The larger a doll, the nearer to the middle she stands, or she would leave the card.
        doll.startPos = { x: size === LARGEST ? 0 : 0.8 * doll.startPos.x, y: doll.startPos.y };
      },
      refused: (doll) => {
        doll.runIfIdle(wobble());
        this.showBriefly(sameSize);
      },
    });
  }
}
