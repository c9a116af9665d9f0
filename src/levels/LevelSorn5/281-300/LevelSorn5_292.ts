import { fadeTo, levelScene, meet, middleOf, moveTo, picture, WriteLevel } from '#kit';

const scene = levelScene('被子湿透了，怎么让它快点干？', {
  garden: picture('garden', { y: -40 }),
  sun: picture('sun', { x: 40, y: 225, opacity: 0, life: 'breathe' }),
  cloud: picture({ smug: 'cloud', laughing: 'cloudLaughing' }, { x: 40, y: 225, life: 'float' }),
  drops: picture('drops', { x: 40, y: 55, active: false, life: 'float' }),
  rope: picture('rope', { y: -75 }),
  quilt: picture({ heaped: 'quilt', hung: 'quiltHung', dry: 'quiltDry' }, { x: -90, y: -350, springy: false }),
  grandma: picture(
    { worried: 'people', complaining: 'grandmaComplaining', happy: 'grandmaHappy' },
    { x: 152, y: -235, life: 'breathe' },
  ),
});

/** Where the quilt hangs on the line. */
const ON_THE_LINE = { x: -62, y: -50 };

/**
 * "The quilt is soaked. How does it dry fast?" Drag the cloud away: the sun is behind it. To hang the quilt on
 * the line, with a swipe upwards, isn't enough.
 */
export class LevelSorn5_292 extends WriteLevel.on(scene) {
  openTouch() {
    const { sun, cloud, drops, grandma, quilt } = this;
    const hangUp = () => {
      this.offTouchEvent({ elementNode: quilt });
      quilt.picture = 'hung';
      quilt.run(moveTo(ON_THE_LINE, 0.15));
      this.react(grandma, 'complaining');
      this.clickTarget({ elementNode: quilt, limitedRange: 'default', twoFinger: true, endType: 'error' });
    };
    const letSunOut = () => {
      this.right(sun);
      cloud.run(fadeTo(0, 0.1));
      sun.run(fadeTo(255, 0.1));
      quilt.picture = 'dry';
      quilt.run(moveTo(ON_THE_LINE, 0.3));
      grandma.picture = 'happy';
    };

    this.clickError({
      elementNode: grandma,
      stopPropagation: true,
      wrongCallback: () => this.react(grandma, 'complaining'),
    });
    this.slideTarget({ elementNode: quilt, direction: 'topY', endCallback: hangUp });
    this.clickTarget({
      elementNode: cloud,
      limitedRange: 'default',
      // Whoever pushes it is right, and only has to push harder.
      endType: 'crashCallbackNotClick',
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
