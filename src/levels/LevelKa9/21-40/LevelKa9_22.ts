import { area, bob, KaLevel, levelScene, meet, picture, scaleTo, wobble, wobbleAtTouch } from '#kit';

/** The seconds for which an arrow that has missed stays in sight. */
const MISS_SECONDS = 0.5;

const scene = levelScene('帮神射手射中靶心', {
  hills: picture('hills', { y: -40 }),
  cloud: picture('could', { x: -150, y: 270, life: 'float' }),
  smallCloud: picture('could_1', { x: -90, y: 160, life: 'float' }),
  owl: picture({ asleep: 'owl', startled: 'owlStartled', amused: 'owlAmused' }, { x: 110, y: 215, life: 'breathe' }),
  praise: picture('praise', { x: 5, y: 308, active: false }),
  archer: picture(
    { aiming: 'role', puzzled: 'archerPuzzled', proud: 'archerProud', stunned: 'archerStunned' },
    { x: -80, y: -120, life: 'breathe' },
  ),
  target: picture(
    { still: 'target', proud: 'targetProud' },
    { x: 130, y: -335 },
    { bullseye: area({ width: 70, height: 70 }) },
  ),
  boast: picture('boast', { x: 95, y: -190, active: false }),
  arrow: picture('arrowhead', { x: 150, y: -30, active: false }, { tip: area({ width: 10, height: 10 }) }),
});

/**
 * "Help the marksman hit the bullseye." Hang the target on the tree, then let him shoot: he always hits the same spot.
 * It is the target that is praised.
 */
export class LevelKa9_22 extends KaLevel.on(scene) {
  openTouch() {
    const { cloud, owl, praise, archer, target, bullseye, boast, arrow, tip } = this;
    wobbleAtTouch(cloud);
    this.touch(owl, () => this.react(owl, 'startled'));
    this.drag(target, { miss: 'stay' });
    this.touch(archer, { when: () => !arrow.active }, () => {
      arrow.active = true;
      if (meet(tip, bullseye)) {
        this.right(target, 2.6);
        this.put(target, arrow, 0.1);
        archer.picture = 'proud';
        archer.run(bob(3));
        owl.picture = 'amused';
        praise.active = true;
        // The target takes the compliment.
        this.after(1.2, () => {
          target.picture = 'proud';
          target.run(scaleTo(1.1, 0.2), wobble(2, 8));
          arrow.active = false;
          boast.active = true;
          archer.picture = 'stunned';
        });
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
