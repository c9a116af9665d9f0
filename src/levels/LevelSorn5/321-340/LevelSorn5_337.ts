import { bob, levelScene, type Motion, meet, middleOf, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('围巾卡在瓶子里，企鹅好冷', {
  snow: picture('snow', { y: -40 }),
  penguin: picture({ freezing: 'girl1', warm: 'girl2' }, { x: -105, y: -165, life: 'shiver' }),
  bottle: picture({ stuffed: 'bottle1', empty: 'bottle2' }, { x: 150, y: -250 }),
  scarf: picture('underwear', { x: 60, y: -365, active: false }),
  stuck: picture('stuck', { x: 70, y: -50, active: false }),
});

/** "The scarf is stuck in the bottle, and the penguin is cold." Shake the phone, and drag the scarf to the penguin. */
export class LevelSorn5_337 extends WriteLevel.on(scene) {
  openTouch() {
    const { penguin, bottle, stuck } = this;
    this.setAccelerometerEnabled(true);
    this.clickError({ elementNode: penguin });
    this.clickTarget({
      elementNode: bottle,
      endType: 'error',
      startCallback: () => {
        if (bottle.picture === 'empty') return;
        bottle.runIfIdle(wobble());
        this.showBriefly(stuck);
      },
    });
  }

  override onAccelerometerChange(accEvent: Motion) {
    const { penguin, bottle, scarf, stuck } = this;
    const winCallback = () => {
      bottle.picture = 'empty';
      bottle.run(wobble(3));
      scarf.active = true;
      this.clickTarget({
        elementNode: scarf,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () =>
          meet(middleOf(scarf, 0.8, 0.6), this.changeRectByScaleValue(this.getBoundingBoxTransformWorld(penguin), 0.4)),
        endCallback: () => {
          scarf.active = false;
          penguin.picture = 'warm';
          penguin.life = 'breathe';
          penguin.run(bob(3));
          this.right(penguin);
        },
      });
    };
    const stick = () => {
      if (bottle.picture === 'empty') return;
      bottle.runIfIdle(wobble());
      this.showBriefly(stuck);
    };
    this.onGravity({ accEvent, type: 'down', winCallback: stick });
    this.onShake({ accEvent, winCallback });
  }
}
