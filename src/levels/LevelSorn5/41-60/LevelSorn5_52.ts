import {
  bob,
  fadeTo,
  levelScene,
  meet,
  moveBy,
  moveTo,
  type Point,
  picture,
  SornLevel,
  show,
  together,
  wait,
} from '#kit';

/** The umbrella as it is seen, without the skirt beside its stick. */
const UMBRELLA = [
  [-115, 45],
  [-65, 115],
  [65, 115],
  [115, 45],
  [115, 5],
  [30, 5],
  [30, -130],
  [-30, -130],
  [-30, 5],
  [-115, 5],
] as const;

const scene = levelScene('新裙子可不能淋湿，怎么办？', {
  street: picture('street', { y: -40 }),
  sun: picture('sun', { x: -150, y: 240, active: false, life: 'breathe' }),
  lady: picture(
    { worried: 'girl', wet: 'girlWet', glad: 'girlGlad', shocked: 'girlShocked' },
    { x: -30, y: -215, life: 'breathe' },
  ),
  cloud: picture(
    { sly: 'cloud', laughing: 'cloudLaughs' },
    { x: 0, y: 150, life: 'float' },
    {
      rain: picture('rain', { y: -230, active: false }),
    },
  ),
  rival: picture('rival', { x: 420, y: 125, active: false, life: 'float' }),
  sameDress: picture('sameDress', { x: 110, y: 310, active: false }),
  umbrella: picture(
    { whole: 'umbrella', torn: 'umbrellaTorn' },
    { x: 138, y: -300, rotation: 10, outline: UMBRELLA, exact: true },
  ),
});

/** A finger so near to the edge of the screen, in units, can carry the cloud no further. */
const EDGE = 10;

/**
 * "Her new dress mustn't get wet. What now?" Drag the cloud off the screen: then it can rain elsewhere. It only went to
 * change, and comes back in the same dress.
 */
export class LevelSorn5_52 extends SornLevel.on(scene) {
  openTouch() {
    const { sun, lady, umbrella, cloud, rain, rival, sameDress } = this;
    const isOut = ({ x, y }: Point, edge = 0) =>
      Math.abs(x) > this.node.width / 2 - edge || Math.abs(y) > this.node.height / 2 - edge;
    const laugh = () => this.react(cloud, 'laughing', 1);
    const pour = () => {
      laugh();
      this.showBriefly(rain, 1);
      this.react(lady, 'wet', 1);
    };

    this.decoy(lady, 'tap', pour);
    this.drag(umbrella, {
      tap: 'offer',
      miss: 'home',
      to: lady,
      hit: () => {
        this.sendHome(umbrella);
        umbrella.picture = 'torn';
        laugh();
      },
      missed: () => meet(umbrella, cloud) && laugh(),
    });
    this.drag(cloud, {
      moved: (touch) => {
        if (!isOut(cloud) && !isOut(touch, EDGE)) return;
        this.right(lady, 2.4);
        cloud.run(together(moveBy({ x: Math.sign(cloud.x) * 200 }, 0.3), fadeTo(0, 0.3)));
        sun.active = true;
        lady.run('glad', bob());
        lady.run(wait(1.4), 'shocked');
        rival.run(show(), wait(0.9), moveTo({ x: 115 }, 0.5));
        sameDress.run(wait(1.4), show());
      },
      tap: 'drop',
      miss: 'wrong',
      missSound: 'click',
      missed: pour,
    });
  }
}
