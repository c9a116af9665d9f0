import {
  bob,
  distance,
  fadeTo,
  levelScene,
  meet,
  middleOf,
  moveBy,
  moveTo,
  type Point,
  picture,
  scaleTo,
  together,
  WriteLevel,
  wait,
} from '#kit';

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
  meToo: picture({ meToo: 'meToo', shrunk: 'iShrank' }, { x: 160, y: 100, active: false }),
  grandma: picture(
    { worried: 'people', complaining: 'grandmaComplaining', happy: 'grandmaHappy', shocked: 'grandmaShocked' },
    { x: 152, y: -235, life: 'breathe' },
  ),
});

/** Where the quilt hangs on the line. */
const ON_THE_LINE = { x: -62, y: -50 };
/** Where the cloud hangs in the end, and where grandma makes room for it. */
const BESIDE_IT = { x: 166, y: -5 };
const BELOW_THE_LINE = { x: 120, y: -270 };
/** How far a finger has to rub the cloud to and fro until it gives up, in units. */
const RUBBED_AWAY = 300;

/**
 * "The quilt is soaked. How does it dry fast?" Drag or rub the cloud away: the sun is behind it. Soaked itself, it ends
 * up on the line, too. To hang the quilt on the line, with a swipe upwards, isn't enough.
 */
export class LevelSorn5_292 extends WriteLevel.on(scene) {
  openTouch() {
    const { sun, cloud, drops, grandma, quilt, meToo } = this;
    let rubbed = 0;
    let before: Point = cloud.startPos;
    const hangUp = () => {
      this.offTouchEvent({ elementNode: quilt });
      quilt.picture = 'hung';
      quilt.run(moveTo(ON_THE_LINE, 0.15));
      this.react(grandma, 'complaining');
      this.clickTarget({ elementNode: quilt, limitedRange: 'default', twoFinger: true, endType: 'error' });
    };
    const letSunOut = () => {
      this.right(sun, 2.9);
      cloud.isNotMove = true;
      cloud.run(fadeTo(0, 0.1), wait(0.6), () => {
        cloud.picture = 'hung';
        cloud.position = BESIDE_IT;
        cloud.life = undefined;
        cloud.z = 1;
        cloud.opacity = 255;
        meToo.active = true;
        // Clouds aren't meant to be dried.
        this.after(1, () => {
          cloud.picture = 'shrunk';
          meToo.picture = 'shrunk';
          // Nor was the quilt.
          quilt.run(together(scaleTo(0.42, 0.25), moveBy({ y: 62 }, 0.25)));
          grandma.picture = 'shocked';
          grandma.run(bob());
        });
      });
      sun.run(fadeTo(255, 0.1));
      quilt.picture = 'dry';
      quilt.run(moveTo(ON_THE_LINE, 0.3));
      grandma.picture = 'happy';
      grandma.run(moveTo(BELOW_THE_LINE, 0.3));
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
      moveCallback: () => {
        rubbed += distance(cloud, before);
        before = { x: cloud.x, y: cloud.y };
        if (rubbed > RUBBED_AWAY) letSunOut();
      },
      endType: 'crashCallback',
      crashResultFun: () => this.isOutScreen({ elementNode: cloud }) || !meet(cloud, middleOf(sun, 0.5)),
      endCallback: letSunOut,
      crashOtherEndCallback: () => {
        // It laughs till it cries.
        this.react(cloud, 'laughing');
        this.showBriefly(drops);
      },
    });
  }
}
