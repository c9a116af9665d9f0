import { forever, hopBy, KaLevel, levelScene, moveTo, picture } from '#kit';

const scene = levelScene('你在看动物赛跑，谁跑得最快？', {
  track: picture('track', { y: -20 }),
  snail: picture({ racing: 'snail', tyingShoe: 'snailTyingShoe' }, { x: -110, y: 255 }),
  ant: picture('ant', { x: -60, y: 145 }),
  tortoise: picture('tortoise', { x: -90, y: 35 }),
  frog: picture('frog', { x: -20, y: -75 }),
  gasps: [
    picture('gasp', { x: 10, y: 165, active: false }),
    picture('gasp', { x: 0, y: 60, active: false }),
    picture('gasp', { x: 45, y: -40, active: false }),
  ],
  boy: picture({ watching: 'role', running: 'boyRunning', winning: 'boyWinning' }, { x: -150, y: -225 }),
});

/**
 * "You are watching the animals race. Who runs fastest?" Tap the boy beside the track: he is the "you" of the question,
 * and outruns them all.
 */
export class LevelKa8_140 extends KaLevel.on(scene) {
  openTouch() {
    const { snail, ant, tortoise, frog, gasps, boy } = this;
    const animals = [snail, ant, tortoise, frog];
    // The animals hop on the spot, each faster and higher than the one before.
    for (const [lane, animal] of animals.entries())
      animal.run(forever(hopBy({}, 0.7 - 0.1 * lane, { height: 4 + 4 * lane, hops: 1 })));

    const crossFinishLine = () => {
      boy.picture = 'winning';
      snail.picture = 'tyingShoe';
      for (const gasp of gasps) gasp.active = true;
    };
    this.decoy(animals);
    this.touch(boy, (touch) => {
      boy.picture = 'running';
      boy.run(moveTo({ x: 155 }, 0.4), crossFinishLine);
      this.right(touch, 1.5);
    });
  }
}
