import {
  bob,
  fadeTo,
  isTap,
  levelScene,
  meet,
  moveBy,
  moveTo,
  type Point,
  picture,
  SornLevel,
  together,
  wait,
} from '#kit';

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
  umbrella: picture({ whole: 'umbrella', torn: 'umbrellaTorn' }, { x: 138, y: -300, rotation: 10 }),
  remark: picture('holes', { x: 120, y: -60, active: false }),
});

/** Where the cloud's middle must be to count as gone: it no longer hangs over her. */
const isGone = ({ x, y }: Point) => Math.abs(x) > 150 || y > 370 || y < -450;

/**
 * "Her new dress mustn't get wet. What now?" Drag the cloud off the screen: then it can rain elsewhere. It only went to
 * change, and comes back in the same dress.
 */
export class LevelSorn5_52 extends SornLevel.on(scene) {
  openTouch() {
    const { sun, lady, umbrella, remark, cloud, rain, rival, sameDress } = this;
    const pour = () => {
      this.react(cloud, 'laughing', 1);
      this.showBriefly(rain, 1);
      this.react(lady, 'wet', 1);
    };

    this.decoy(lady, 'tap', pour);
    // Wherever she is pulled, the cloud is faster.
    this.touch(lady, { on: 'lift', silent: true }, ({ event }) => !isTap(event) && pour());
    this.drag(umbrella, {
      tap: 'nothing',
      miss: 'home',
      to: lady,
      hit: () => {
        this.sendHome(umbrella);
        umbrella.picture = 'torn';
        this.showBriefly(remark);
      },
      missed: () => meet(umbrella, cloud) && this.react(cloud, 'laughing', 1),
    });
    this.drag(cloud, {
      moved: () => {
        if (!isGone(cloud)) return;
        this.right(lady, 2.4);
        const away = { x: Math.sign(cloud.x) * 200 };
        cloud.run(together(moveBy(away, 0.3), fadeTo(0, 0.3)));
        sun.active = true;
        lady.picture = 'glad';
        lady.run(bob());
        rival.active = true;
        rival.run(wait(0.9), moveTo({ x: 115 }, 0.5), () => {
          sameDress.active = true;
          lady.picture = 'shocked';
        });
      },
      tap: () => {
        this.play('click');
        pour();
      },
      miss: 'wrong',
      missSound: 'click',
      missed: pour,
    });
  }
}
