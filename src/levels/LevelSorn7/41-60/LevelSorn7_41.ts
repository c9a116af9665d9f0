import {
  bob,
  fadeTo,
  hide,
  hopTo,
  levelScene,
  meet,
  middleOf,
  moveTo,
  picture,
  place,
  show,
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
      holdingElixir: 'empressHappy',
    },
    { x: 66, y: -60, life: 'breathe' },
  ),
  latchkey: picture('key', { x: -55, y: -250, active: false }),
  carpet: picture('girl2', { x: 66, y: -270, springy: false }),
  chest: picture(
    { shut: 'box1', open: 'box2', oneLeft: 'chestOneLeft', emptied: 'chestEmptied' },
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

/** A finger that starts higher than this on the empress has her hairpins. */
const HAIR_Y = 40;

/**
 * "The elixir is locked in the chest. How do you get it out?" Roll the carpet up, towards the empress, and drag the key
 * that makes a bump in it to the chest. A hungry chick gets an elixir as well, and becomes a phoenix. The golden key
 * that lies about is a biscuit.
 */
export class LevelSorn7_41 extends WriteLevel.on(scene) {
  openTouch() {
    const { empress, roll, carpet, latchkey, chest, chewing, sneering, hammer, egg, goldenKey, biscuit, remark } = this;
    const sneer = () => {
      this.showBriefly(sneering);
      chest.runIfIdle(wobble(2, 4));
    };
    this.clickError({ elementNode: chest, wrongCallback: sneer });
    this.clickTarget({ elementNode: hammer, limitedRange: 'default', wrongCallback: sneer });
    this.clickTarget({ elementNode: egg, limitedRange: 'default', wrongCallback: () => egg.run('hatched') });
    this.clickTarget({
      elementNode: goldenKey,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(goldenKey);
        if (!meet(goldenKey, chest)) return;
        this.showBriefly(chewing);
        this.showBriefly(biscuit);
        chest.runIfIdle(wobble(4, 4));
      },
    });
    this.clickWand();

    const explain = (look: 'lost' | 'roll' | 'pin') => {
      this.react(empress, 'wondering', 2);
      if (!roll.active) this.react(remark, look, 2);
    };
    stir(carpet);
    for (const thing of [empress, carpet])
      this.slideTarget({
        elementNode: thing,
        direction: 'topY',
        wrongCallback: () => explain('lost'),
        missCallback: ({ start }) => explain(this.node.fromWorld(start).y > HAIR_Y ? 'pin' : 'roll'),
        endCallback: () => {
          if (roll.active) return;
          carpet.active = false;
          roll.active = true;
          this.react(empress, 'wondering', 0.8);
          latchkey.active = true;
          latchkey.z = 1;
          latchkey.run(bob());
          this.clickKey();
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
      // The shut chest has room above it for its lid.
      crashResultFun: () => meet(middleOf(latchkey, 0.3), chest),
      endCallback: () => {
        this.right(chest, 3.4);
        latchkey.run(fadeTo(0, 0.1));
        empress.run(wait(0.7), 'holdingElixir', bob(2));
        // The other elixir goes to the hungry one.
        egg.run('hatched', wait(0.9), 'left');
        chest.run('open', wait(0.7), 'oneLeft', wait(0.8), 'emptied');
        chick.run(
          place({ x: egg.x, y: egg.y + 20 }),
          wait(0.9),
          show(),
          hopTo({ x: chest.x, y: chest.y + 60 }, 0.6, { height: 120 }),
          'phoenix',
          moveTo({ x: -88, y: 195 }, 0.5),
        );
      },
    });
  }
}
