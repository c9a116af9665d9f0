import { label, levelScene, moveBy, moveTo, picture, SornLevel, scaleTo, stir, together } from '#kit';

const scene = levelScene('上秤一看，多了一斤！怎样马上减掉？', {
  gym: picture('gym', { y: -40 }),
  scales: picture({ over: 'scales', right: 'scalesRight' }, { x: -75, y: -215 }),
  bear: picture(
    { worried: 'girl', chewing: 'girlChewing', tired: 'girlTired', glad: 'girlGlad' },
    { x: -75, y: 20, life: 'breathe' },
  ),
  jacket: picture('clothe', { x: -75, y: -52, springy: false }),
  salad: picture('prop1', { x: -165, y: -365 }),
  barbell: picture('prop2', { y: -365 }),
  skippingRope: picture('prop3', { x: 165, y: -365 }),
  difference: label('-1斤', { x: 165, y: -85, fontSize: 60, opacity: 0 }),
});

/** How far the jacket has to be pulled to come off, in units. */
const OFF = 90;

/**
 * "The scales show half a kilo too much! How to lose it at once?" Take the down jacket off: salad and exercise take
 * longer than that.
 */
export class LevelSorn5_32 extends SornLevel.on(scene) {
  openTouch() {
    const { scales, bear, jacket, salad, barbell, skippingRope, difference } = this;

    stir(bear);
    this.drag([salad, barbell, skippingRope], {
      missSound: 'click',
      missed: (_touch, prop) => this.react(bear, prop === salad ? 'chewing' : 'tired'),
    });
    const takeOff = () => {
      this.right(bear);
      jacket.run(together(moveTo({ x: 158, y: -262 }, 0.3), scaleTo({ x: 0.7, y: 0.42 }, 0.3)));
      difference.opacity = 255;
      difference.run(moveBy({ y: 150 }, 0.5));
      scales.picture = 'right';
      bear.picture = 'glad';
    };
    this.drag(jacket, {
      fits: () => Math.hypot(jacket.x - jacket.startPos.x, jacket.y - jacket.startPos.y) >= OFF,
      tap: takeOff,
      hit: takeOff,
    });
  }
}
