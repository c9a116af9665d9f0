import { Ka1Level, levelScene, moveBy, picture, scaleTo, type Touch, wait } from '#kit';

const scene = levelScene('别吃瓜了，快把火灭掉！', {
  savannah: picture('savannah', { y: -40 }),
  shelf: picture('shelf', { x: -10, y: -165 }),
  cloud: picture('cloud', { x: -70, y: 190, life: 'float' }),
  lightning: picture('lightning', { x: -130, y: 50, active: false }),
  man: picture({ eating: 'man1', startled: 'man2', frizzy: 'man3' }, { x: -155, y: -205, life: 'breathe' }),
  hunter: picture(
    { standing: 'savage_stand', aiming: 'savage_shoot1', shooting: 'savage_shoot2', watering: 'savage_pee' },
    { x: 128, y: -110, life: 'breathe' },
  ),
  arrow: picture('arrow', { x: 45, y: -190, active: false }),
  fire: picture('fire', { x: -26, y: -265, scale: 0.75, life: 'flicker' }),
  water: picture('pee', { x: 4, y: -180, active: false }),
  grass: picture('grass', { x: 133, y: -205, life: 'sway' }),
});

/**
 * "Stop munching melon and put out the fire!" Push the tall grass down: the hunter behind it has a watering can, and a
 * tap lets him use it. The cloud only has a flash of lightning to give.
 */
export class LevelKa1_16 extends Ka1Level.on(scene) {
  openTouch() {
    const { cloud, lightning, man, hunter, arrow, fire, water, grass } = this;
    let canSeen = false;
    const shoot = (touch: Touch) =>
      this.playOut(
        arrow,
        () => {
          arrow.active = true;
          hunter.picture = 'aiming';
        },
        wait(0.3),
        () => {
          hunter.picture = 'shooting';
        },
        moveBy({ x: -165 }, 0.5),
        () => {
          man.picture = 'startled';
          this.wrong(touch);
        },
      );
    const pour = (touch: Touch) => {
      hunter.picture = 'watering';
      water.active = true;
      this.showTick(touch);
      this.playOut(fire, scaleTo(0.1, 0.5), () => this.win(1.55));
    };

    this.oneChance();
    this.touch(cloud, (touch) => {
      lightning.active = true;
      man.picture = 'frizzy';
      this.wrong(touch);
    });
    this.touch([man, fire], (touch) => {
      this.playOut(fire, scaleTo(1, 0.5), () => {
        man.picture = 'startled';
        this.wrong(touch);
      });
    });
    this.touch(grass, () => {
      if (canSeen) return;
      canSeen = true;
      grass.run(moveBy({ y: -100 }, 0.5));
    });
    this.touch(hunter, (touch) => (canSeen ? pour(touch) : shoot(touch)));
  }
}
