import { bob, levelScene, meet, middleOf, type Node, picture, WriteLevel, wobble } from '#kit';
import { LARGEST, nestDolls } from './nesting';

const scene = levelScene('请点一点最大的套娃', {
  shop: picture('shop', { y: -40 }),
  keeper: picture({ smiling: 'keeper', happy: 'keeperHappy' }, { y: -20, life: 'breathe' }),
  dolls: [-186, -62, 62, 186].map((x) =>
    picture({ small: 'girl1', middle: 'girl2', large: 'girl3' }, { x, y: -400, anchorY: 0, life: 'breathe' }),
  ),
  sameSize: picture('sameSize', { x: 90, y: 215, active: false }),
});

/**
 * "Tap the largest nesting doll." All four are alike, so make one: put dolls into each other until one has grown twice, and
 * tap her.
 */
export class LevelSorn5_276 extends WriteLevel.on(scene) {
  openTouch() {
    const { keeper, dolls, sameSize } = this;
    const choose = (doll: Node) => {
      this.right(doll);
      keeper.picture = 'happy';
      doll.run(bob(3));
    };
    for (const doll of dolls)
      this.clickCallBack({
        elementNode: doll,
        endCallback: () => {
          if (sizeOf(doll) === LARGEST) choose(doll);
        },
      });
    const sizeOf = nestDolls(this, dolls, {
      anySize: true,
      meeting: (doll, other) => meet(middleOf(doll, 0.46, 1), middleOf(other, 0.46, 1)),
      grown: (doll, size) => {
        doll.picture = size === LARGEST ? 'large' : 'middle';
        // The larger a doll, the nearer to the middle she stands, or she would leave the card.
        doll.startPos = { x: size === LARGEST ? 0 : 0.8 * doll.startPos.x, y: doll.startPos.y };
      },
      refused: (doll) => {
        if (sizeOf(doll) === LARGEST) return choose(doll);
        doll.runIfIdle(wobble());
        this.showBriefly(sameSize);
      },
    });
  }
}
