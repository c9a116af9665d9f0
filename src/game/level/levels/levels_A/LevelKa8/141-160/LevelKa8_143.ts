import { fadeTo, hopBy, KaLevel, levelScene, moveBy, picture, together } from '#kit';

const scene = levelScene('怎样让他看起来更聪明？', {
  man: picture({ puzzled: 'role', clever: 'manClever' }, { y: -20 }),
  hair: picture('hair', { y: 53 }),
});

/** An upward step of the finger sweeps the hair off if it is longer than this, in units. */
const SWIPE_STEP = 8;

/**
 * "How can he look cleverer?" Swipe his hair up and off, and he looks like the professor on the wall: the Chinese for
 * "extremely clever" can be read as "clever and bald on top".
 */
export class LevelKa8_143 extends KaLevel.on(scene) {
  openTouch() {
    const { man, hair } = this;
    this.decoy(man);
    this.swipe(hair, 'up', SWIPE_STEP, (touch) => {
      man.picture = 'clever';
      hair.run(together(moveBy({ x: 60, y: 260 }, 0.5), fadeTo(0, 0.5)));
      this.right(touch, 1.5);
    });
    // A slow pull only lifts the hair for a moment, to show that it is loose.
    this.touch(hair, 'move', ({ step }) => {
      if (step.y > 0 && !hair.busy) hair.run(hopBy({}, 0.35, { height: 40, hops: 1 }));
    });
  }
}
