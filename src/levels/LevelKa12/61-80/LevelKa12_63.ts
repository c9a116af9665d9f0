import { bob, distance, levelScene, picture, place, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('小熊的脚丫快捂熟了，怎么办？', {
  bedroom: picture('bedroom', { y: -40 }),
  bed: picture('bed', { y: -65 }),
  bear: picture(
    { hot: 'people', muffled: 'bearMuffled', cool: 'bearCool', asleep: 'bearAsleep' },
    { y: -55, springy: false },
    { feet: picture({ hot: 'foot_2', cool: 'foot', asleep: 'feetAsleep' }, { y: -262, springy: false }) },
  ),
  quilt: picture({ spread: 'quilt', folded: 'quiltFolded' }, { y: -230, springy: false }),
  heat: picture('heat', { y: -300, life: 'float' }),
  goodNights: [
    picture('goodNightLeft', { x: -178, y: -182, active: false }),
    picture('goodNightRight', { x: 178, y: -182, active: false }),
  ],
  tucked: picture('tucked', { x: 60, y: -185, active: false }),
});

/** How far up the quilt must be pulled, in units. */
const FEET_FREE = 120;
/** How far a finger must pull at it elsewhere until it is seen to be tucked in, in units. */
const PULLED = 40;
/** Where the quilt lies in the end, without covering the bear's face. */
const FOLDED_Y = -130;

/** "The bear's feet are nearly done to a turn. What now?" Pull the quilt up until they look out. */
export class LevelKa12_63 extends WriteLevel.on(scene) {
  openTouch() {
    const { bed, bear, feet, quilt, heat, goodNights, tucked } = this;
    const muffle = () => this.react(bear, 'muffled');
    this.clickError({ elementNode: bed, wrongCallback: muffle });
    // It is tucked in, so it can't be pulled off downwards or sideways.
    quilt.on('move', ({ start, point }) => {
      if (this.gameOver || quilt.y > quilt.startPos.y || distance(start, point) < PULLED) return;
      quilt.runIfIdle(wobble(1, 1));
      this.showBriefly(tucked);
    });
    this.clickTarget({
      elementNode: quilt,
      stopPropagation: true,
      singlePoint: true,
      moveX: false,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: quilt.y },
      endType: 'crashCallback',
      wrongCallback: muffle,
      moveCallback: () => {
        if (quilt.y - quilt.startPos.y <= FEET_FREE) return;
        this.right(feet, 2.6);
        quilt.run('folded', place({ y: FOLDED_Y }));
        for (const gone of [heat, tucked]) gone.active = false;
        bear.run('cool', wait(1.8), 'asleep');
        feet.run('cool', bob(3, 8));
        feet.run(wait(1.8), 'asleep');
        for (const [i, goodNight] of goodNights.entries()) goodNight.run(wait(0.5 + 0.5 * i), show());
      },
    });
  }
}
