import { KaLevel, levelScene, picture, pulse, wobble } from '#kit';

const scene = levelScene('大多数人的心长在哪儿？', {
  clinic: picture('clinic', { y: -40 }),
  plant: picture('plant', { x: 190, y: -335, life: 'sway' }),
  man: picture({ searching: 'role_1', tickled: 'manTickled', glad: 'manGlad' }, { x: -55, y: -90, life: 'breathe' }),
  speech: picture({ doubt: 'doubt', giggle: 'giggle', thump: 'thump' }, { x: 152, y: 205, life: 'float' }),
  heart: picture('verb', { x: -10, y: -125, opacity: 0 }),
});

/**
 * "Where do most people have their heart?" Tap the man's chest on the right of the picture: that is his own left. He
 * is feeling for it on the wrong side himself.
 */
export class LevelKa9_61 extends KaLevel.on(scene) {
  openTouch() {
    const { plant, man, speech, heart } = this;
    this.touch(plant, () => plant.run(wobble()));
    this.decoy(man, () => {
      this.react(man, 'tickled');
      this.react(speech, 'giggle');
    });
    this.touch(heart, (touch) => {
      heart.opacity = 255;
      heart.run(pulse(5, 1.35));
      man.picture = 'glad';
      speech.picture = 'thump';
      this.right(touch, 1.5);
    });
  }
}
