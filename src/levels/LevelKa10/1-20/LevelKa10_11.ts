import { KaLevel, levelScene, moveBy, picture } from '#kit';

const scene = levelScene('魔法失灵了，让帽子从台上消失', {
  stage: picture('stage', { y: -40 }),
  confetti: picture('confetti', { y: 170, active: false, life: 'float' }),
  magician: picture(
    { conjuring: 'role', puzzled: 'magicianPuzzled', amazed: 'magicianAmazed' },
    { x: 25, y: -40, life: 'breathe' },
  ),
  table: picture('table', { y: -345 }),
  rabbit: picture({ startled: 'rabbit', pleased: 'rabbitPleased' }, { y: -190, life: 'breathe' }),
  hat: picture('hat', { y: -180 }),
  frog: picture('frog', { x: -85, y: -22, active: false }),
  wand: picture('wand', { x: 182, y: 135, rotation: 12, life: 'sway' }),
});

/** The y of the hat above which it is out over the stage's upper edge, and below which it is out over the lower. */
const OUT = { above: 330, below: -380 };

/**
 * "The magic has failed: make the hat vanish from the stage." Drag it out of the picture, over any edge: what has left
 * the screen is gone.
 */
export class LevelKa10_11 extends KaLevel.on(scene) {
  openTouch() {
    const { magician, rabbit, hat, frog, wand, confetti } = this;
    let leaving = false;
    /** The way out of the screen over the edge that the hat crosses, if it crosses one. */
    const wayOut = () => {
      if (Math.abs(hat.x) > (this.node.width - hat.width) / 2) return { x: Math.sign(hat.x) * hat.width };
      if (hat.y < OUT.above && hat.y > OUT.below) return undefined;
      return { y: Math.sign(hat.y) * (this.node.height + hat.height) * 0.5 - hat.y };
    };
    const conjureFrog = () => {
      this.showBriefly(frog, 1.2);
      this.react(magician, 'puzzled', 1.2);
    };
    this.decoy(magician, conjureFrog);
    this.drag(wand, {
      drop: () => {
        conjureFrog();
        this.sendHome(wand, 0.2);
      },
    });
    this.drag(hat, {
      when: () => !leaving,
      moved: () => {
        const way = wayOut();
        if (!way) return;
        leaving = true;
        hat.run(moveBy(way, 0.5), () => {
          wand.active = false;
          confetti.active = true;
          magician.picture = 'amazed';
          rabbit.picture = 'pleased';
          this.right(magician, 1.5);
        });
      },
      missed: () => this.react(magician, 'puzzled', 1.2),
    });
  }
}
