import { inTurn, KaLevel, levelScene, picture, scaleTo, times } from '#kit';

const scene = levelScene('大多数人的心长在哪儿？', {
  man: picture({ smiling: 'role_1', shy: 'manShy' }, { y: -20 }),
  thump: picture('thump', { x: 172, y: -112, active: false }),
  heart: picture('verb', { x: 62, y: -205, opacity: 0 }),
});

/**
 * "Where do most people have their heart?" Tap the man's chest on the right of the picture: that is his own left. The
 * heart on the other side is only sewn onto his shirt.
 */
export class LevelKa9_61 extends KaLevel.on(scene) {
  openTouch() {
    const { man, thump, heart } = this;
    this.decoy(man);
    this.touch(heart, (touch) => {
      heart.opacity = 255;
      heart.run(times(4, inTurn(scaleTo(1.25, 0.12), scaleTo(1, 0.25))));
      man.picture = 'shy';
      thump.active = true;
      this.right(touch, 1.5);
    });
  }
}
