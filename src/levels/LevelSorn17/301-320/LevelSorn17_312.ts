import { bob, hopTo, levelScene, picture, SornLevel, scaleTo, show, type Touch, together, wobble } from '#kit';

const scene = levelScene('动物运动会谁没来？把它找出来', {
  forest: picture('bg', { y: -40 }),
  fridge: picture({ shut: 'fridge', open: 'fridgeOpen' }, { x: 165, y: 60 }),
  bush: picture('bush', { x: 192, y: 15, life: 'sway' }),
  ring: picture('circle', { x: 162, y: 55, active: false }),
  giraffe: picture('giraffe', { x: 165, y: 60, scale: 0.17, active: false, life: 'shiver' }),
  neck: picture('neck', { x: -188, y: 200, life: 'sway' }),
  thicket: picture('bush', { x: -182, y: 62, scale: 1.18 }),
  canopy: picture('bush', { x: -182, y: 318, scale: 1.18 }),
  snakeHead: picture('snakeHead', { x: -150, y: 262, active: false }),
  cheers: picture('cheers', { x: -60, y: 160, active: false }),
  athletes: picture({ ready: 'icon', amazed: 'athletesAmazed' }, { y: -245, life: 'breathe' }),
  present: picture('present', { y: -20, active: false }),
  waitForMe: picture('waitForMe', { x: 110, y: 215, active: false }),
});

/** "Who hasn't come to the animals' sports day? Find it." Tap the fridge far off, or pull it out: the giraffe is still in there. The spotted neck in the trees is a snake. */
export class LevelSorn17_312 extends SornLevel.on(scene) {
  openTouch() {
    const { forest, fridge, ring, giraffe, athletes, neck, snakeHead, cheers, present, waitForMe } = this;
    this.decoy(forest, () => {
      athletes.runIfIdle(bob(2, 14));
      this.showBriefly(present);
    });
    // Not a giraffe's neck, but a spotted snake that has come to watch.
    this.decoy(neck, () => {
      neck.runIfIdle(wobble(2, 4));
      this.showBriefly(snakeHead);
      this.showBriefly(cheers);
    });
    const openFridge = (touch: Touch) => {
      ring.active = true;
      this.right(touch);
      this.put(fridge, fridge.startPos, 0.1);
      fridge.picture = 'open';
      giraffe.run(show(), together(hopTo({ x: -40, y: 75 }, 0.5, { height: 110 }), scaleTo(1, 0.5)));
      athletes.picture = 'amazed';
      snakeHead.active = true;
      waitForMe.active = true;
    };
    this.drag(fridge, {
      tap: (touch) => {
        this.play('click');
        openFridge(touch);
      },
      drop: openFridge,
    });
  }
}
