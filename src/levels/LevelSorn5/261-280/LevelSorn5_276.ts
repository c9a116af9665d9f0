import {
  bob,
  hopTo,
  levelScene,
  meet,
  middleOf,
  moveTo,
  type Node,
  picture,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';
import { LARGEST, nestDolls } from './nesting';

const scene = levelScene('请点一点最大的套娃', {
  shop: picture('shop', { y: -40 }),
  giant: picture('giant', { x: 480, y: 42, active: false, life: 'breathe' }),
  keeper: picture({ smiling: 'keeper', happy: 'keeperHappy', amazed: 'keeperAmazed' }, { y: -20, life: 'breathe' }),
  dolls: [-186, -62, 62, 186].map((x) =>
    picture({ small: 'girl1', middle: 'girl2', large: 'girl3' }, { x, y: -400, anchorY: 0, life: 'breathe' }),
  ),
  wrongOne: picture('wrongOne', { x: 125, y: 340, active: false }),
  sameSize: picture('sameSize', { x: 90, y: 215, active: false }),
});

/**
 * "Tap the largest nesting doll." All four are alike, so make one: put dolls into each other until one has grown twice,
 * and tap her. Then one comes out of the storeroom who is larger still.
 */
export class LevelSorn5_276 extends WriteLevel.on(scene) {
  openTouch() {
    const { giant, keeper, dolls, wrongOne, sameSize } = this;
    const choose = (doll: Node) => {
      this.right(doll, 2.8);
      keeper.picture = 'happy';
      doll.run(bob(3));
      // From the storeroom comes one who is larger still.
      giant.run(wait(0.9), show(), hopTo({ x: 52, y: 42 }, 0.8, { height: 40, hops: 2 }), () => {
        keeper.picture = 'amazed';
        keeper.run(moveTo({ x: -145 }, 0.2));
        wrongOne.active = true;
      });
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
