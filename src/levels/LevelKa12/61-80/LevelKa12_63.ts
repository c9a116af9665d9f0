import { bob, isTap, levelScene, offer, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('小熊的脚丫快热熟了，怎么办？', {
  bedroom: picture('bedroom', { y: -40 }),
  bed: picture('bed', { y: -65 }),
  bear: picture(
    { hot: 'people', muffled: 'bearMuffled', cool: 'bearCool' },
    { y: -55, springy: false },
    { feet: picture({ hot: 'foot_2', cool: 'foot' }, { y: -262, springy: false }) },
  ),
  quilt: picture({ spread: 'quilt', folded: 'quiltFolded' }, { y: -230, springy: false }),
  heat: picture('heat', { y: -300, life: 'float' }),
  tucked: picture('tucked', { x: 60, y: -185, active: false }),
});

/** How far up the quilt must be pulled, in units. */
const FEET_FREE = 120;
/** Where the quilt lies in the end, without covering the bear's face. */
const FOLDED_Y = -130;

/** "The bear's feet are nearly done to a turn. What now?" Pull the quilt up, until they look out at the bottom. */
export class LevelKa12_63 extends WriteLevel.on(scene) {
  openTouch() {
    const { bed, bear, feet, quilt, heat, tucked } = this;
    /** It is tucked in, so it can't be pulled off downwards or sideways. */
    const staysTuckedIn = () => {
      quilt.runIfIdle(wobble(1, 1));
      this.showBriefly(tucked);
    };
    this.clickTarget({
      elementNode: quilt,
      stopPropagation: true,
      singlePoint: true,
      moveX: false,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: quilt.y },
      endType: 'userCallback',
      moveCallback: () => {
        if (quilt.y - quilt.startPos.y <= FEET_FREE) return;
        this.right(feet, 1.5);
        quilt.isNotMove = true;
        quilt.picture = 'folded';
        quilt.y = FOLDED_Y;
        heat.active = false;
        bear.picture = 'cool';
        feet.picture = 'cool';
        feet.run(bob(3, 8));
      },
      blockedCallback: staysTuckedIn,
      endCallback: (event) => {
        if (this.gameOver || !isTap(event)) return;
        this.react(bear, 'muffled');
        offer(quilt);
      },
    });
    this.clickTarget({
      elementNode: quilt,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: ({ start, point }) => {
        if (Math.abs(point.x - start.x) > 60 && quilt.y === quilt.startPos.y) staysTuckedIn();
      },
    });
    this.clickError({ elementNode: bed, wrongCallback: () => this.react(bear, 'muffled') });
  }
}
