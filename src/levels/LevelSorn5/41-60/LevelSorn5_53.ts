import { area, bob, fadeTo, levelScene, meet, picture, SornLevel } from '#kit';

const scene = levelScene('刚晾的裤子怎么又脏了？', {
  yard: picture('yard', { y: -40 }),
  trousers: picture(
    'pants',
    { x: -85, y: 45, life: 'sway' },
    {
      legs: area({ y: -30, width: 200, height: 250 }),
    },
  ),
  washer: picture({ puzzled: 'girl', shocked: 'girlShocked', glad: 'girlGlad' }, { x: 165, y: -140, life: 'breathe' }),
  remark: picture({ none: null, stays: 'stays', gone: 'gone', fades: 'fades' }, { x: 85, y: 70 }),
  sponge: picture('sponge', { x: -175, y: -350 }),
  brush: picture('brush', { x: -50, y: -350 }),
  scissors: picture('scissors', { x: 75, y: -355 }),
  // In front of all, and still while the trousers sway: the dirt is not on them.
  dirt: picture('dirt', { x: -72, y: 30, springy: false }),
  sparkles: picture('sparkles', { x: -80, y: 40, active: false, life: 'flicker' }),
});

/**
 * "The trousers were only just washed. Why are they dirty again?" Rub the dirt away with a finger: it sticks to the
 * screen, so no tool in the picture gets at it.
 */
export class LevelSorn5_53 extends SornLevel.on(scene) {
  openTouch() {
    const { trousers, legs, washer, remark, sponge, brush, scissors, dirt, sparkles } = this;
    // Dirt that wears off slowly looks stuck at first.
    const notice = (share: number) => share > 0.1 && this.react(remark, 'fades');
    this.rubAway(dirt, { where: trousers, progress: notice }, () => {
      this.right(washer);
      trousers.run(fadeTo(255, 0.2));
      sparkles.active = true;
      washer.picture = 'glad';
      washer.run(bob());
    });
    this.decoy([washer, trousers], 'tap');
    this.drag([sponge, brush, scissors], {
      missed: (_touch, tool) => {
        const cuts = tool === scissors && meet(scissors, legs);
        if (cuts) trousers.opacity = 0;
        this.react(washer, cuts ? 'shocked' : 'puzzled');
        this.react(remark, cuts ? 'gone' : 'stays');
      },
    });
  }
}
