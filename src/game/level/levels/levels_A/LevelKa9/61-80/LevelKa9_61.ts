import { inTurn, KaLevel, levelScene, picture, scaleTo, times } from '#kit';

const scene = levelScene('大多数人的心长在哪儿？', {
  role_1: picture(['role_1', 'shy'], { y: -20 }),
  beats: picture('beats', { x: 172, y: -112, active: false }),
  verb: picture('verb', { x: 62, y: -205, opacity: 0 }),
});

/** On his own left. The heart on his shirt is only sewn on. */
export class LevelKa9_61 extends KaLevel.on(scene) {
  openTouch() {
    const { role_1, beats, verb } = this;
    this.decoy(role_1);
    this.touch(verb, (touch) => {
      verb.opacity = 255;
      verb.run(times(4, inTurn(scaleTo(1.25, 0.12), scaleTo(1, 0.25))));
      role_1.picture = 'shy';
      beats.active = true;
      this.right(touch, 1.5);
    });
  }
}
