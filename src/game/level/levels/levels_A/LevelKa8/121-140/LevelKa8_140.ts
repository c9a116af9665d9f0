import { forever, hopBy, KaLevel, levelScene, moveTo, picture } from '#kit';

const scene = levelScene('你在看动物赛跑，谁跑得最快？', {
  track: picture('track', { y: -20 }),
  snail: picture('snail', { x: -110, y: 255 }),
  ant: picture('ant', { x: -60, y: 145 }),
  tortoise: picture('tortoise', { x: -90, y: 35 }),
  frog: picture('frog', { x: -20, y: -75 }),
  role: picture(['role', 'role_2'], { x: -150, y: -215 }),
});

/** You: the one who looks on. */
export class LevelKa8_140 extends KaLevel.on(scene) {
  openTouch() {
    const { snail, ant, tortoise, frog, role } = this;
    const runners = [snail, ant, tortoise, frog];
    for (const [i, runner] of runners.entries())
      runner.run(forever(hopBy({}, 0.7 - 0.1 * i, { height: 4 + 4 * i, hops: 1 })));

    this.decoy(runners);
    this.touch(role, (touch) => {
      role.picture = 'role_2';
      role.run(moveTo({ x: 165 }, 0.6));
      this.right(touch, 1.5);
    });
  }
}
