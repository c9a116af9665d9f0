import { forever, hopBy, KaLevel, levelScene, moveTo, picture } from '#kit';

const scene = levelScene('你在看动物赛跑，谁跑得最快？', {
  track: picture('track', { y: -20 }),
  snail: picture(['snail', 'snail_2'], { x: -110, y: 255 }),
  ant: picture('ant', { x: -60, y: 145 }),
  tortoise: picture('tortoise', { x: -90, y: 35 }),
  frog: picture('frog', { x: -20, y: -75 }),
  gasps: [
    [10, 165],
    [0, 60],
    [45, -40],
  ].map(([x = 0, y = 0]) => picture('gasp', { x, y, active: false })),
  role: picture(['role', 'role_2', 'role_3'], { x: -150, y: -225 }),
});

/** You: the one who looks on. */
export class LevelKa8_140 extends KaLevel.on(scene) {
  openTouch() {
    const { snail, ant, tortoise, frog, gasps, role } = this;
    const runners = [snail, ant, tortoise, frog];
    for (const [i, runner] of runners.entries())
      runner.run(forever(hopBy({}, 0.7 - 0.1 * i, { height: 4 + 4 * i, hops: 1 })));

    this.decoy(runners);
    this.touch(role, (touch) => {
      role.picture = 'role_2';
      role.run(moveTo({ x: 155 }, 0.4), () => {
        role.picture = 'role_3';
        snail.picture = 'snail_2';
        for (const gasp of gasps) gasp.active = true;
      });
      this.right(touch, 1.5);
    });
  }
}
