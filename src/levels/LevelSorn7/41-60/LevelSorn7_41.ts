import { bob, fadeTo, hide, levelScene, meet, picture, stir, WriteLevel, wobble } from '#kit';

const scene = levelScene('仙丹锁在宝箱里，怎么拿出来？', {
  palace: picture('palace', { y: -40 }),
  wings: picture('wing', { x: 66, y: 10, active: false, life: 'sway' }),
  empress: picture(
    { calm: 'girl1', wondering: 'empressWondering', happy: 'empressHappy' },
    { x: 66, y: -60, life: 'breathe' },
  ),
  roll: picture('carpetRoll', { x: 66, y: -252, active: false }),
  latchkey: picture('key', { x: 66, y: -305, active: false }),
  carpet: picture('girl2', { x: 66, y: -270, springy: false }),
  chest: picture({ shut: 'box1', smug: 'chestSmug', open: 'box2' }, { x: -138, y: -40 }),
  hammer: picture('hammer', { x: -170, y: -370 }),
  egg: picture({ whole: 'egg', hatched: 'chick' }, { x: 0, y: -380 }),
  wand: picture('wand', { x: 170, y: -370 }),
  remark: picture({ none: null, lost: 'lost', roll: 'rollIt' }, { x: 0, y: 215 }),
});

/**
 * "The elixir is locked in the chest. How do you get it out?" Roll the carpet up with a swipe, and drag the key that
 * makes a bump in it to the chest.
 */
export class LevelSorn7_41 extends WriteLevel.on(scene) {
  openTouch() {
    const { empress, roll, carpet, latchkey, chest, hammer, egg, remark } = this;
    const sneer = () => {
      this.react(chest, 'smug');
      chest.runIfIdle(wobble(2, 4));
    };
    const explain = (look: 'lost' | 'roll') => {
      if (this.isSlideOver) return;
      this.react(remark, look, 2);
      this.react(empress, 'wondering', 2);
    };

    this.clickError({ elementNode: chest, wrongCallback: sneer });
    this.clickTarget({ elementNode: hammer, limitedRange: 'default', wrongCallback: sneer });
    this.clickTarget({
      elementNode: egg,
      limitedRange: 'default',
      wrongCallback: () => {
        egg.picture = 'hatched';
      },
    });
    this.clickWand();

    stir(carpet);
    for (const swiped of [empress, carpet]) {
      this.slideTarget({
        elementNode: swiped,
        direction: 'topY',
        endCallback: () => {
          if (this.isSlideOver) return;
          carpet.active = false;
          roll.active = true;
          empress.run(bob(1));
          latchkey.active = true;
          latchkey.run(bob());
          this.clickKey();
        },
        wrongCallback: () => explain('lost'),
        missCallback: () => explain('roll'),
      });
    }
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
    const { empress, latchkey, chest } = this;
    this.clickTarget({
      elementNode: latchkey,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(latchkey, chest),
      endCallback: () => {
        latchkey.run(fadeTo(0, 0.1));
        this.right(chest);
        chest.picture = 'open';
        empress.picture = 'happy';
        empress.run(bob(3));
      },
    });
  }
}
