import { area, bob, KaLevel, layer, levelScene, meet, moveTo, picture, stir, type Touch, wait, wobble } from '#kit';

const scene = levelScene('给牛挤一桶奶吧', {
  farm: picture('farm', { y: -40 }),
  bull: picture(
    { proud: 'cow_1', snorting: 'bullSnorting', leaving: 'bullLeaving' },
    { x: 0, y: -110, life: 'breathe' },
  ),
  ear: picture({ waiting: 'ear', polite: 'earPolite' }, { y: -40, springy: false }),
  edge: area({ x: 230, y: -60, width: 60, height: 260 }),
  next: layer(
    { cow: picture({ waiting: 'cow_2', happy: 'cowHappy' }, { x: 0, y: -110, life: 'breathe' }) },
    { x: 760 },
  ),
  bucket: picture('barrel', { x: 70, y: -335 }),
  milk: picture('cow_milk', { x: 70, y: -335, active: false }),
  sipper: picture('sipper', { y: -40, active: false }),
  remark: picture('remark', { x: 130, y: 150, active: false }),
});

/**
 * The single step of the finger to the side that a quick stroke must exceed, and the whole way of a slow one, in units.
 */
const QUICK = 10;
const SLOW = 90;

/**
 * "Milk it." Send the bull away, to either side: the next in the queue is the cow. He had queued for the milk, and
 * comes back with a straw.
 */
export class LevelKa5_133 extends KaLevel.on(scene) {
  openTouch() {
    const { bull, ear, edge, next, cow, bucket, milk, sipper, remark } = this;
    let gone = false;
    const fill = (touch: Touch) => {
      this.right(touch, 2.6);
      bucket.active = false;
      milk.active = true;
      cow.picture = 'happy';
      sipper.run(wait(1), () => {
        sipper.active = true;
        sipper.run(bob(2, 8));
      });
    };
    stir(bull, 30);
    this.touch(edge, { when: () => !gone }, () => {
      this.react(ear, 'polite');
      this.showBriefly(remark);
    });
    // Once the cow stands over the bucket, it belongs to her target.
    this.touch(bucket, (touch) => {
      if (meet(cow, bucket)) return fill(touch);
      bucket.runIfIdle(wobble());
      if (!gone) this.react(bull, 'snorting');
    });
    this.touch(bull, { on: 'move', when: () => !gone }, ({ step, way }) => {
      if (Math.abs(step.x) <= QUICK && Math.abs(way.x) < SLOW) return;
      const side = Math.sign(way.x);
      gone = true;
      ear.active = false;
      remark.active = false;
      bull.picture = 'leaving';
      // It is drawn heading left.
      bull.scaleX = -side;
      bull.run(moveTo({ x: bull.startPos.x + side * 1000 }, 2));
      next.run(moveTo({ x: 0, y: 0 }, 2));
    });
    this.touch(bull, { on: 'lift', when: () => !gone }, (touch) => {
      this.wrong(touch);
      this.react(bull, 'snorting');
    });
    this.touch(cow, fill);
  }
}
