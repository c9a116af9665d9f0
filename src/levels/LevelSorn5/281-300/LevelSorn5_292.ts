import { fadeTo, levelScene, moveTo, picture, set, show, WriteLevel, wait } from '#kit';

const scene = levelScene('被子湿透了，怎么让它快点干？', {
  garden: picture('garden', { y: -40 }),
  sun: picture('sun', { x: 40, y: 225, opacity: 0, life: 'breathe' }),
  cloud: picture(
    { smug: 'cloud', laughing: 'cloudLaughing', hung: 'cloudHung', shrunk: 'cloudShrunk' },
    { x: 40, y: 225, life: 'float' },
  ),
  drops: picture('drops', { x: 40, y: 55, active: false, life: 'float' }),
  rope: picture('rope', { y: -75 }),
  quilt: picture({ heaped: 'quilt', hung: 'quiltHung', dry: 'quiltDry' }, { x: -90, y: -350, springy: false }),
  meToo: picture({ drying: 'meToo', shrunk: 'iShrank' }, { x: 160, y: 100, active: false }),
  grandma: picture(
    { worried: 'people', complaining: 'grandmaComplaining', happy: 'grandmaHappy' },
    { x: 152, y: -235, life: 'breathe' },
  ),
});

/** Where the quilt hangs on the line. */
const ON_THE_LINE = { x: -62, y: -50 };
/** Where the cloud hangs in the end, and where grandma makes room for it. */
const BESIDE_IT = { x: 166, y: -5 };
const BELOW_THE_LINE = { x: 120, y: -270 };

/**
 * "The quilt is soaked. How does it dry fast?" Drag the cloud off the screen: the sun is behind it. Soaked itself, it
 * ends up on the line, too, and shrinks. To hang the quilt on the line, with a swipe upwards, isn't enough.
 */
export class LevelSorn5_292 extends WriteLevel.on(scene) {
  openTouch() {
    const { sun, cloud, drops, grandma, quilt, meToo } = this;
    const hangUp = () => {
      this.offTouchEvent({ elementNode: quilt });
      quilt.picture = 'hung';
      quilt.run(moveTo(ON_THE_LINE, 0.15));
      this.react(grandma, 'complaining');
      this.clickTarget({ elementNode: quilt, limitedRange: 'default', twoFinger: true, endType: 'error' });
    };
    this.clickError({
      elementNode: grandma,
      stopPropagation: true,
      wrongCallback: () => this.react(grandma, 'complaining'),
    });
    this.slideTarget({
      elementNode: quilt,
      direction: 'topY',
      endCallback: hangUp,
      wrongCallback: () => this.react(grandma, 'complaining'),
    });
    this.clickTarget({
      elementNode: cloud,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => this.isOutScreen({ elementNode: cloud }),
      endCallback: () => {
        this.right(sun, 2.9);
        sun.run(fadeTo(255, 0.1));
        quilt.run('dry', moveTo(ON_THE_LINE, 0.3));
        grandma.run('happy', moveTo(BELOW_THE_LINE, 0.3));
        // Clouds aren't meant to be dried.
        const hangs = set({ ...BESIDE_IT, z: 1, opacity: 255, life: 'breathe' });
        cloud.run(fadeTo(0, 0.1), wait(0.6), 'hung', hangs, wait(1), 'shrunk');
        meToo.run(wait(0.7), show(), wait(1), 'shrunk');
      },
      // It laughs till it cries.
      wrongCallback: () => {
        this.react(cloud, 'laughing');
        this.showBriefly(drops);
      },
    });
  }
}
