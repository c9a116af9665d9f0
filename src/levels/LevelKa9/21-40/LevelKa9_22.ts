import { area, bob, KaLevel, levelScene, meet, picture, wobble } from '#kit';

/** The seconds for which an arrow that has missed stays in sight. */
const MISS_SECONDS = 0.5;

const scene = levelScene('帮神射手射中靶心', {
  hills: picture('hills', { y: -40 }),
  cloud: picture('could', { x: -150, y: 270, life: 'float' }),
  smallCloud: picture('could_1', { x: -90, y: 160, life: 'float' }),
  owl: picture({ asleep: 'owl', startled: 'owlStartled', amused: 'owlAmused' }, { x: 110, y: 215, life: 'breathe' }),
  praise: picture('praise', { x: 5, y: 308, active: false }),
  archer: picture(
    { aiming: 'role', puzzled: 'archerPuzzled', proud: 'archerProud' },
    { x: -120, y: -120, life: 'breathe' },
  ),
  target: picture('target', { x: 130, y: -335 }, { bullseye: area({ width: 90, height: 90 }) }),
  arrow: picture('arrowhead', { x: 150, y: -30, active: false }, { tip: area({ width: 30, height: 30 }) }),
});

/** "Help the marksman hit the bullseye." Hang the target on the tree, then let him shoot: he always hits the same spot. */
export class LevelKa9_22 extends KaLevel.on(scene) {
  openTouch() {
    const { owl, praise, archer, target, bullseye, arrow, tip } = this;
    this.drag(target, { miss: 'stay' });
    this.touch(archer, { when: () => !arrow.active }, () => {
      arrow.active = true;
      if (meet(tip, bullseye)) {
        this.right(target, 1.55);
        this.put(target, arrow, 0.1);
        archer.picture = 'proud';
        archer.run(bob(3));
        owl.picture = 'amused';
        praise.active = true;
        return;
      }
      this.wrong(target);
      arrow.runIfIdle(wobble());
      this.react(archer, 'puzzled');
      this.react(owl, 'startled');
      owl.runIfIdle(bob(1, 50));
      this.after(MISS_SECONDS, () => {
        arrow.active = false;
      });
    });
  }
}
