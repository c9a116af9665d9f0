import {
  bob,
  distance,
  fadeTo,
  hide,
  hopTo,
  isTap,
  levelScene,
  meet,
  moveTo,
  offer,
  picture,
  stir,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('仙丹锁在宝箱里，怎么拿出来？', {
  palace: picture('palace', { y: -40 }),
  roll: picture('carpetRoll', { x: 66, y: -228, active: false }),
  wings: picture('wing', { x: 66, y: 10, active: false, life: 'sway' }),
  empress: picture(
    {
      calm: 'girl1',
      wondering: 'empressWondering',
      startled: 'empressStartled',
      happy: 'empressHappy',
    },
    { x: 66, y: -60, life: 'breathe' },
  ),
  latchkey: picture('key', { x: -55, y: -250, active: false }),
  carpet: picture('girl2', { x: 66, y: -270, springy: false }),
  chest: picture(
    { shut: 'box1', open: 'box2', emptied: 'chestEmptied' },
    { x: -138, y: -40 },
    { chewing: picture('chewing', { y: 22, active: false }), sneering: picture('sneering', { y: 22, active: false }) },
  ),
  hammer: picture('hammer', { x: -195, y: -370 }),
  egg: picture({ whole: 'egg', hatched: 'chick', left: 'emptyNest' }, { x: -72, y: -380 }),
  wand: picture('wand', { x: 192, y: -370 }),
  goldenKey: picture('goldenKey', { x: 62, y: -375 }),
  biscuit: picture('biscuit', { x: -118, y: 92, active: false }),
  chick: picture({ hungry: 'hungryChick', phoenix: 'phoenix' }, { active: false }),
  remark: picture({ none: null, lost: 'lost', roll: 'rollIt', pin: 'hairpin' }, { x: 0, y: 215 }),
});

/** The units that a finger has to pull at the carpet. */
const PULL = 35;
/** A finger that starts higher than this on the empress has her hairpins. */
const HAIR_Y = 40;

/**
 * "The elixir is locked in the chest. How do you get it out?" Pull the carpet away in any direction, and drag the key
 * that makes a bump in it to the chest. A hungry chick is faster than the empress, and becomes a phoenix. The golden
 * key that lies about is a biscuit.
 */
export class LevelSorn7_41 extends WriteLevel.on(scene) {
  openTouch() {
    const { empress, roll, carpet, latchkey, chest, chewing, sneering, hammer, egg, goldenKey, biscuit, remark } = this;
    const sneer = () => {
      this.showBriefly(sneering);
      chest.runIfIdle(wobble(2, 4));
    };
    const explain = (look: 'lost' | 'roll' | 'pin') => {
      if (roll.active) return;
      this.react(remark, look, 2);
      this.react(empress, 'wondering', 2);
    };

    this.clickError({ elementNode: chest, wrongCallback: sneer });
    chest.on('move', () => {
      if (!roll.active) sneer();
    });
    this.clickTarget({ elementNode: hammer, limitedRange: 'default', wrongCallback: sneer });
    this.clickTarget({
      elementNode: egg,
      limitedRange: 'default',
      wrongCallback: () => {
        egg.picture = 'hatched';
      },
    });
    this.clickWand();
    this.clickTarget({
      elementNode: goldenKey,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return offer(goldenKey);
        if (!meet(goldenKey, chest)) return this.moveTargetTo(goldenKey);
        goldenKey.active = false;
        this.showBriefly(chewing, 2.2);
        chest.runIfIdle(wobble(4, 4));
        this.showBriefly(biscuit, 2.2);
        // Where is the real one, then?
        this.after(1.4, () => {
          if (this.gameOver || roll.active) return;
          carpet.run(wobble(2, 4));
          explain('lost');
        });
      },
    });

    stir(carpet);
    const rollUp = () => {
      if (roll.active) return;
      carpet.active = false;
      roll.active = true;
      this.react(empress, 'startled', 0.8);
      empress.run(bob(1));
      latchkey.active = true;
      latchkey.z = 1;
      latchkey.run(bob());
      this.clickKey();
    };
    this.slideTarget({
      elementNode: empress,
      direction: 'topY',
      endCallback: rollUp,
      wrongCallback: () => explain('lost'),
      missCallback: ({ start }) => explain(this.node.fromWorld(start).y > HAIR_Y ? 'pin' : 'roll'),
    });
    this.clickTarget({
      elementNode: carpet,
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          this.play('click');
          carpet.run(wobble(1, 4));
          explain('lost');
        } else if (distance(event.start, event.point) >= PULL) rollUp();
      },
    });
  }

  /** The wand gives the empress wings, which help nobody. */
  clickWand() {
    const { empress, wand, wings } = this;
    this.clickTarget({
      elementNode: wand,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(wand, empress),
      endCallback: () => {
        wand.run(fadeTo(0, 0.1), hide());
        wings.active = true;
      },
    });
  }

  clickKey() {
    const { empress, latchkey, chest, egg, chick } = this;
    this.clickTarget({
      elementNode: latchkey,
      limitedRange: 'default',
      endType: 'crashCallback',
      orBring: chest,
      crashResultFun: () => meet(latchkey, chest),
      endCallback: () => {
        latchkey.run(fadeTo(0, 0.1));
        this.right(chest, 3.4);
        chest.picture = 'open';
        empress.picture = 'happy';
        empress.run(bob(2));
        egg.picture = 'hatched';
        chick.position = { x: egg.x, y: egg.y + 20 };
        const jump = () => {
          egg.picture = 'left';
          chick.active = true;
        };
        const swallow = () => {
          chest.picture = 'emptied';
          chick.picture = 'phoenix';
          empress.picture = 'startled';
        };
        const overChest = { x: chest.x, y: chest.y + 60 };
        chick.run(wait(0.7), jump, hopTo(overChest, 0.6, { height: 120 }), swallow, moveTo({ x: -82, y: 195 }, 0.5));
      },
    });
  }
}
