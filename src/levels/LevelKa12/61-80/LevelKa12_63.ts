import { bob, isTap, levelScene, offer, picture, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('小熊的脚丫快热熟了，怎么办？', {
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
const FEET_FREE = 80;
/** How far the quilt must be pulled aside at its lower half, in units. */
const ASIDE = 60;
/** Where the quilt lies in the end, without covering the bear's face. */
const FOLDED_Y = -130;

/**
 * "The bear's feet are nearly done to a turn. What now?" Pull the quilt up, or aside at its lower end, until they look
 * out.
 */
export class LevelKa12_63 extends WriteLevel.on(scene) {
  openTouch() {
    const { bed, bear, feet, quilt, heat, goodNights, tucked } = this;
    const uncover = () => {
      this.right(feet, 2.6);
      quilt.isNotMove = true;
      quilt.picture = 'folded';
      quilt.y = FOLDED_Y;
      heat.active = false;
      tucked.active = false;
      bear.picture = 'cool';
      feet.picture = 'cool';
      feet.run(bob(3, 8));
      for (const [i, goodNight] of goodNights.entries()) goodNight.run(wait(0.5 + 0.5 * i), show());
      this.after(1.8, () => {
        bear.picture = 'asleep';
        feet.picture = 'asleep';
      });
    };
    /** It is tucked in, so it can't be pulled off downwards, or sideways under his chin. */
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
        if (quilt.y - quilt.startPos.y > FEET_FREE) uncover();
      },
      endCallback: (event) => {
        if (!isTap(event)) return;
        this.wrong(event, 'click');
        offer(quilt);
        this.react(bear, 'muffled');
      },
      blockedCallback: staysTuckedIn,
    });
    this.clickTarget({
      elementNode: quilt,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: ({ start, point }) => {
        if (Math.abs(point.x - start.x) <= ASIDE) return;
        if (this.node.fromWorld(start).y < quilt.startPos.y) uncover();
        else if (quilt.y === quilt.startPos.y) staysTuckedIn();
      },
    });
    this.clickError({ elementNode: bed, wrongCallback: () => this.react(bear, 'muffled') });
  }
}
