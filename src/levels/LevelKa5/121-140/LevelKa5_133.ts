import {
  area,
  bob,
  KaLevel,
  layer,
  levelScene,
  moveBy,
  moveTo,
  picture,
  show,
  stir,
  type Touch,
  wait,
  wobble,
} from '#kit';

/** The bull and the cow, without the corners, where the farm is seen. */
const CATTLE = [
  [-90, -182],
  [-150, -60],
  [-215, 40],
  [-215, 110],
  [-165, 182],
  [75, 182],
  [110, 90],
  [215, -10],
  [215, -182],
] as const;

const scene = levelScene('给牛挤一桶奶吧', {
  farm: picture('farm', { y: -40 }),
  bull: picture(
    { proud: 'cow_1', snorting: 'bullSnorting', leaving: 'bullLeaving' },
    { x: 0, y: -110, life: 'breathe', outline: CATTLE, exact: true },
  ),
  next: layer(
    {
      cow: picture(
        { waiting: 'cow_2', happy: 'cowHappy' },
        { x: 0, y: -110, life: 'breathe', outline: CATTLE, exact: true },
      ),
    },
    { x: 760 },
  ),
  // Through the handle one touches what stands behind.
  bucket: picture('barrel', { x: 70, y: -335 }, { pail: area({ y: -30, width: 137, height: 122 }) }),
  milk: picture('cow_milk', { x: 70, y: -335, active: false }),
  sipper: picture('sipper', { y: -40, active: false }),
});

/** The single step of the finger to the left that a quick stroke must exceed, in units. */
const QUICK = 10;

/**
 * "Milk it." Send the bull away with a quick stroke to the left: the next in the queue is the cow. He had queued for
 * the milk, and comes back with a straw.
 */
export class LevelKa5_133 extends KaLevel.on(scene) {
  openTouch() {
    const { bull, next, cow, bucket, pail, milk, sipper } = this;
    const isHere = () => bull.picture !== 'leaving';
    stir(bull, 30);
    this.swipe(bull, 'left', QUICK, () => {
      if (!isHere()) return;
      bull.run('leaving', moveBy({ x: -1000 }, 2));
      next.run(moveTo({ x: 0, y: 0 }, 2));
    });
    this.decoy(bull, { on: 'lift', when: isHere }, () => this.react(bull, 'snorting'));
    const fill = (touch: Touch) => {
      this.right(touch, 2.6);
      bucket.active = false;
      milk.active = true;
      cow.picture = 'happy';
      sipper.run(wait(1), show(), bob(2, 8));
    };
    this.touch(cow, fill);
    // The bucket may also be brought to her.
    this.touch(pail, 'lift', (touch) => {
      if (touch.over(cow)) return fill(touch);
      bucket.runIfIdle(wobble());
      if (isHere()) this.react(bull, 'snorting');
    });
  }
}
