import { label, levelScene, meet, middleOf, moveBy, picture, SornLevel, stir } from '#kit';

const scene = levelScene('上秤一看，多了一斤！怎样马上减掉？', {
  gym: picture('gym', { y: -40 }),
  scales: picture({ over: 'scales', right: 'scalesRight' }, { x: -75, y: -215 }),
  girl: picture(
    { worried: 'girl', chewing: 'girlChewing', tired: 'girlTired', glad: 'girlGlad' },
    { x: -75, y: 20, life: 'breathe' },
  ),
  clothe: picture('clothe', { x: -75, y: -52, springy: false }),
  prop1: picture('prop1', { x: -165, y: -365 }),
  prop2: picture('prop2', { y: -365 }),
  prop3: picture('prop3', { x: 165, y: -365 }),
  bubbleLabel: label('-1斤', { x: 165, y: -85, fontSize: 60, opacity: 0 }),
});

/**
 * "The scales show half a kilo too much! How to lose it at once?" Take the down jacket off: salad and exercise take
 * longer than that.
 */
export class LevelSorn5_32 extends SornLevel.on(scene) {
  openTouch() {
    const { scales, girl, clothe, prop1, prop2, prop3, bubbleLabel } = this;

    stir(girl);
    this.drag([prop1, prop2, prop3], {
      afterWin: false,
      missSound: 'click',
      missed: (_touch, prop) => this.react(girl, prop === prop1 ? 'chewing' : 'tired'),
    });
    this.drag(clothe, {
      afterWin: false,
      // What looks taken off is off, though a sleeve may still touch the bear.
      fits: () => !meet(middleOf(clothe, 0.5), middleOf(girl, 0.5)),
      hit: () => {
        this.right(girl);
        this.put(clothe, { x: 132, y: -222 }, 0.3);
        bubbleLabel.opacity = 255;
        bubbleLabel.run(moveBy({ y: 150 }, 0.5));
        scales.picture = 'right';
        girl.picture = 'glad';
      },
    });
  }
}
