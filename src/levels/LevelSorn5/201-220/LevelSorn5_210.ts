import { levelScene, meet, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('天太黑，跟在身后的是谁？', {
  street: picture('street', { y: -40 }),
  lightning: picture('light', { x: -130, y: 65, active: false }),
  sleepyCloud: picture({ asleep: 'cloudAsleep', grumbling: 'cloudGrumbling' }, { x: -135, y: 260, life: 'breathe' }),
  cloud: picture({ calm: 'cloud', charged: 'cloudCharged' }, { x: 140, y: 220, life: 'float' }),
  woman: picture(
    { worried: 'girl', frightened: 'womanFrightened', relieved: 'womanRelieved' },
    { x: 130, y: -170, life: 'breathe' },
  ),
  man: picture({ unseen: 'man1', stumbling: 'man2', seen: 'man3' }, { x: -112, y: -180, life: 'breathe' }),
});

/** How far a push makes the man stumble, in units. */
const STUMBLE = { x: 158, y: -72 };

/**
 * "It's so dark. Who is following her?" Slide one thundercloud against the other: the lightning shows a neighbour with
 * the umbrella that she has forgotten. Pushing him only makes him stumble.
 */
export class LevelSorn5_210 extends WriteLevel.on(scene) {
  openTouch() {
    const { street, lightning, sleepyCloud, cloud, woman, man } = this;
    const home = man.position;
    let stumbling = false;
    const lookAtMan = () => {
      if (!lightning.active) return;
      this.right(man);
      man.picture = 'seen';
      woman.picture = 'relieved';
    };
    const stumble = () => {
      stumbling = true;
      man.picture = 'stumbling';
      man.position = { x: home.x + STUMBLE.x, y: home.y + STUMBLE.y };
      this.react(woman, 'frightened', 1);
      this.after(1, () => {
        man.picture = 'unseen';
        man.position = home;
        stumbling = false;
        lookAtMan();
      });
    };

    const strike = (lit: boolean) => {
      lightning.active = lit;
      cloud.picture = lit ? 'charged' : 'calm';
      if (!stumbling) lookAtMan();
    };

    // It goes back to its bed, and takes the other one along if it was pushed into that.
    this.clickTarget({
      elementNode: sleepyCloud,
      limitedRange: 'visible',
      moveY: false,
      endType: 'error',
      startCallback: () => this.react(sleepyCloud, 'grumbling'),
      wrongCallback: () => sleepyCloud.runIfIdle(wobble(2)),
    });
    sleepyCloud.on(['end', 'cancel'], () => {
      if (this.gameOver) return;
      const met = meet(cloud, sleepyCloud);
      const way = sleepyCloud.startPos.x - sleepyCloud.x;
      this.moveTargetTo(sleepyCloud);
      if (!met) return;
      this.moveTargetTo(cloud, { x: cloud.x + way, y: cloud.y });
      strike(true);
    });
    this.clickError({ elementNode: street });
    this.slideTarget({
      elementNode: man,
      wrongCallback: () => man.runIfIdle(wobble(2)),
      endCallback: (event) => {
        if (stumbling) return;
        this.wrong(event, 'click');
        stumble();
      },
    });
    this.clickTarget({
      elementNode: cloud,
      limitedRange: 'visible',
      moveY: false,
      endType: 'error',
      wrongCallback: () => cloud.runIfIdle(wobble(2)),
    });
    cloud.on(['end', 'cancel'], () => {
      if (this.gameOver) return;
      strike(meet(cloud, sleepyCloud));
    });
  }
}
