import {
  area,
  KaLevel,
  levelScene,
  middleOf,
  picture,
  pulse,
  scaleTo,
  set,
  show,
  type Touch,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('大多数人的心长在哪儿？', {
  clinic: picture('clinic', { y: -40 }),
  plant: picture('plant', { x: 190, y: -335, life: 'sway' }),
  man: picture(
    { knowing: 'role_1', tickled: 'manTickled', phoning: 'manPhoning', amused: 'manAmused' },
    { x: -55, y: -90, life: 'breathe' },
  ),
  // His phone rings in it, just as a heart beats.
  pocket: picture('pocket', { x: -100, y: -122, life: 'shiver' }),
  wrongSide: area({ x: -105, y: -110, width: 110, height: 150 }),
  speech: picture(
    { quiz: 'quiz', giggle: 'giggle', buzz: 'buzz', busy: 'busy' },
    { x: 152, y: 205, life: 'float', emptyCorners: { lowerLeft: [40, 60] } },
  ),
  stomach: picture('stomach', { x: -78, y: -225, scale: 0 }),
  dinner: picture('dinner', { x: 95, y: -288, active: false }),
  heart: picture('verb', { x: 12, y: -125, opacity: 0 }),
});

/** The x of the heart once it is found. */
const BESIDE_POCKET = 26;

/**
 * "Where do most people have their heart?" Tap the man's chest on the right of the picture: that is his own left. What
 * beats in the heart-shaped pocket on the other side is his phone. The pocket can be moved over, too.
 */
export class LevelKa9_61 extends KaLevel.on(scene) {
  openTouch() {
    const { plant, man, pocket, wrongSide, speech, heart, stomach, dinner } = this;
    this.touch([plant, speech], (_touch, thing) => thing.runIfIdle(wobble()));
    const answer = (phone: boolean) => {
      this.react(man, phone ? 'phoning' : 'tickled');
      this.react(speech, phone ? 'buzz' : 'giggle');
    };
    this.decoy(man, (touch) => answer(touch.over(wrongSide)));
    const find = (touch: Touch) => {
      this.sendHome(pocket);
      this.right(touch, 2.8);
      heart.run(set({ opacity: 255, x: BESIDE_POCKET, scale: 1.25 }), pulse(5, 1.35));
      man.picture = 'amused';
      speech.run('busy', set({ x: 166, y: 4 }));
      // The heart isn't the only one at work in there.
      stomach.run(wait(1.3), scaleTo(1, 0.25));
      dinner.run(wait(1.55), show());
    };
    this.touch(heart, find);
    this.drag(pocket, {
      to: heart,
      by: () => middleOf(pocket, 0.1),
      hit: find,
      missed: () => answer(true),
      tap: 'drop',
    });
  }
}
