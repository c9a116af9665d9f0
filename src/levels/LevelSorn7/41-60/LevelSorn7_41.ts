import { bob, fadeTo, hide, levelScene, meet, picture, stir, WriteLevel, wobble } from '#kit';

const scene = levelScene('仙丹锁在宝箱里，怎么拿出来？', {
  palace: picture('palace', { y: -40 }),
  wings: picture('wing', { x: 66, y: 10, active: false, life: 'sway' }),
  empress: picture(
    { calm: 'girl1', wondering: 'empressWondering', happy: 'empressHappy' },
    { x: 66, y: -60, life: 'breathe' },
  ),
  latchkey: picture('key', { x: 76, y: -258, active: false }),
  train: picture('girl2', { x: 66, y: -228 }),
  chest: picture({ shut: 'box1', smug: 'chestSmug', open: 'box2' }, { x: -146, y: -40 }),
  hammer: picture('hammer', { x: -170, y: -370 }),
  egg: picture({ whole: 'egg', hatched: 'chick' }, { x: 0, y: -380 }),
  wand: picture('wand', { x: 170, y: -370 }),
  remark: picture({ none: null, lost: 'lost', lift: 'lift' }, { x: 0, y: 215 }),
});

/**
 * "The elixir is locked in the chest. How do you get it out?" Swipe up the train of the empress's robe, and drag the key
 * that lies under it to the chest.
 */
export class LevelSorn7_41 extends WriteLevel.on(scene) {
  openTouch() {
    const { empress, train, latchkey, chest, hammer, egg, remark } = this;
    const sneer = () => {
      this.react(chest, 'smug');
      chest.runIfIdle(wobble(2, 4));
    };
    const explain = (look: 'lost' | 'lift') => {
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

    stir(train);
    for (const robe of [empress, train]) {
      this.slideTarget({
        elementNode: robe,
        direction: 'topY',
        endCallback: () => {
          if (this.isSlideOver) return;
          train.active = false;
          latchkey.active = true;
          latchkey.run(bob());
          this.clickKey();
        },
        wrongCallback: () => explain('lost'),
        missCallback: () => explain('lift'),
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
