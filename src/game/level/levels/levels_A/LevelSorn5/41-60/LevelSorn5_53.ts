import { area, bob, fadeTo, levelScene, meet, picture, SornLevel } from '#kit';

const scene = levelScene('刚晾的裤子怎么又脏了？', {
  yard: picture('yard', { y: -40 }),
  pants: picture(
    'pants',
    { x: -85, y: 45, life: 'sway' },
    {
      legs: area({ y: -30, width: 200, height: 250 }),
    },
  ),
  girl: picture({ puzzled: 'girl', shocked: 'girlShocked', glad: 'girlGlad' }, { x: 165, y: -140, life: 'breathe' }),
  remark: picture({ none: null, stays: 'stays', gone: 'gone' }, { x: 85, y: 70 }),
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
    const { pants, legs, girl, remark, sponge, brush, scissors, dirt, sparkles } = this;
    this.rubAway(dirt, { where: pants }, () => {
      this.right(girl);
      pants.run(fadeTo(255, 0.2));
      sparkles.active = true;
      girl.picture = 'glad';
      girl.run(bob());
    });
    this.decoy([girl, pants], 'tap');
    this.drag([sponge, brush, scissors], {
      afterWin: false,
      miss: (touch, tool) => {
        const cuts = tool === scissors && meet(scissors, legs);
        if (cuts) pants.opacity = 0;
        this.reject(touch, tool);
        this.react(girl, cuts ? 'shocked' : 'puzzled');
        this.react(remark, cuts ? 'gone' : 'stays');
      },
    });
  }
}
