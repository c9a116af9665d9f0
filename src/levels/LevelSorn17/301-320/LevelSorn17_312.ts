import { bob, hopTo, levelScene, moveBy, picture, SornLevel, scaleTo, show, together, wait } from '#kit';

const scene = levelScene('动物运动会谁没来？把它找出来', {
  forest: picture('bg', { y: -40 }),
  fridge: picture({ shut: 'fridge', open: 'fridgeOpen' }, { x: 165, y: 60 }),
  bush: picture('bush', { x: 192, y: 15, life: 'sway' }),
  snail: picture('snail', { x: -165, y: 62, life: 'breathe' }),
  snailBush: picture('bush', { x: -142, y: 30, scale: 1.7, life: 'sway' }),
  late: picture('late', { x: 30, y: 188, active: false }),
  ring: picture('circle', { x: 162, y: 55, active: false }),
  giraffe: picture('giraffe', { x: 165, y: 60, scale: 0.17, active: false, life: 'shiver' }),
  athletes: picture(
    { ready: 'icon', amazed: 'athletesAmazed' },
    { y: -245, life: 'breathe' },
    { elephant: picture('elephantWhistling', { x: -100, y: 88, active: false }) },
  ),
  present: picture('present', { y: -20, active: false }),
  notMe: picture('notMe', { x: -138, y: 5, active: false }),
  waitForMe: picture({ waiting: 'waitForMe', who: 'whoWasIt' }, { x: 110, y: 215, active: false }),
});

/**
 * "Who hasn't come to the animals' sports day? Find it." Tap the fridge far off: the giraffe is still in there. The
 * horns behind the other bush are a snail's.
 */
export class LevelSorn17_312 extends SornLevel.on(scene) {
  openTouch() {
    const { forest, fridge, ring, giraffe, snail, snailBush, late, athletes, elephant, present, notMe, waitForMe } =
      this;
    this.decoy(forest, () => {
      athletes.runIfIdle(bob(2, 14));
      this.react(athletes, 'amazed');
      this.showBriefly(present);
    });
    // Two horns above a bush, but they are a snail's. Who pulls at the bush is as wrong as anywhere in the forest.
    this.touch([snail, snailBush], 'lift', (touch) => {
      if (touch.over(forest)) this.wrong(touch);
      snail.runIfIdle(moveBy({ y: 75 }, 0.3), wait(1.4), moveBy({ y: -75 }, 0.3));
      this.showBriefly(late);
    });
    this.touch(fridge, (touch) => {
      ring.active = true;
      this.right(touch, 2.8);
      fridge.picture = 'open';
      giraffe.run(show(), together(hopTo({ x: -5, y: 75 }, 0.5, { height: 110 }), scaleTo(1, 0.5)));
      athletes.picture = 'amazed';
      waitForMe.run(show(), wait(1), 'who');
      // One of them knows all about fridges.
      for (const part of [elephant, notMe]) part.run(wait(1.7), show());
    });
  }
}
