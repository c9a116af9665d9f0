import { KaLevel, levelScene, picture, pulse, type Touch, wobble } from '#kit';

const scene = levelScene('大多数人的心长在哪儿？', {
  clinic: picture('clinic', { y: -40 }),
  plant: picture('plant', { x: 190, y: -335, life: 'sway' }),
  man: picture({ searching: 'role_1', tickled: 'manTickled', glad: 'manGlad' }, { x: -55, y: -90, life: 'breathe' }),
  speech: picture({ doubt: 'doubt', giggle: 'giggle', thump: 'thump' }, { x: 152, y: 205, life: 'float' }),
  heart: picture('verb', { x: -10, y: -125, opacity: 0 }),
});

/**
 * "Where do most people have their heart?" Tap the man's chest on the right of the picture: that is his own left. He
 * is feeling for it on the wrong side himself, and his hand may be led there.
 */
export class LevelKa9_61 extends KaLevel.on(scene) {
  openTouch() {
    const { plant, man, speech, heart } = this;
    const find = (touch: Touch) => {
      heart.opacity = 255;
      heart.run(pulse(5, 1.35));
      man.picture = 'glad';
      speech.picture = 'thump';
      this.right(touch, 1.5);
    };
    for (const thing of [plant, speech]) this.touch(thing, () => thing.runIfIdle(wobble()));
    this.touch(heart, find);
    this.touch(man, 'lift', (touch) => {
      if (touch.over(heart)) return find(touch);
      this.wrong(touch);
      this.react(man, 'tickled');
      this.react(speech, 'giggle');
    });
  }
}
