import { bob, isTap, levelScene, meetAlone, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('机器人没电了，怎样让它俩一起跳舞？', {
  playroom: picture('playroom', { y: -40 }),
  glows: [-114, 114].map((x) => picture('lightning', { x, y: -70, active: false, life: 'flicker' })),
  lamps: [-145, 145].map((x) => picture({ dark: 'cloud_1', lit: 'cloud_2' }, { x, y: 280, springy: false })),
  leftRobot: picture({ off: 'boy_1', charged: 'boy_3', dancing: 'robotDancing' }, { x: -114, y: -105 }),
  rightRobot: picture({ off: 'boy_2', charged: 'boy_3', dancing: 'robotDancing' }, { x: 114, y: -105 }),
  girl: picture({ waiting: 'girl', dancing: 'girlDancing', robotic: 'girlRobotic' }, { y: -335, life: 'breathe' }),
  sweet: picture('sweet', { x: 175, y: -360 }),
  remark: picture(
    { wish: 'dialogue', noSweets: 'noSweets', noPower: 'noPower', weak: 'weak', full: 'full', waitForMe: 'waitForMe' },
    { y: 95, life: 'float' },
  ),
});

/**
 * "The robots have run down. How do they dance together?" Push the two cloud lamps together, so that their light
 * charges the robots, and then press both at the same moment. The girl puts on a robot's head, and dances along.
 */
export class LevelKa12_99 extends WriteLevel.on(scene) {
  openTouch() {
    const { glows, lamps, leftRobot, rightRobot, girl, sweet, remark } = this;
    const robots = [leftRobot, rightRobot];
    let charged = false;

    for (const robot of robots)
      this.clickError({
        elementNode: robot,
        wrongCallback: () => {
          robot.runIfIdle(wobble(2));
          this.react(remark, charged ? 'waitForMe' : 'noPower');
          // A charged one starts to dance, but not alone for long.
          if (charged) this.react(robot, 'dancing', 1);
        },
      });
    this.clickError({ elementNode: girl, wrongCallback: () => this.react(girl, 'dancing', 1) });
    this.clickTarget({
      elementNode: sweet,
      singlePoint: true,
      limitedRange: 'visible',
      wrongCallback: () => this.react(remark, 'noSweets'),
    });
    for (const [i, lamp] of lamps.entries()) {
      this.clickTarget({
        elementNode: lamp,
        singlePoint: true,
        moveY: false,
        limitedRange: 'custom',
        limitedCustomArr: i === 0 ? { xMax: 0 } : { xMin: 0 },
        endType: 'crashCallback',
        moveCallback: () => {
          if (!meetAlone(lamps[0]!, lamps[1]!)) return;
          charged = true;
          lamp.isNotMove = true;
          for (const one of lamps) one.picture = 'lit';
          for (const glow of glows) glow.active = true;
          for (const robot of robots) robot.picture = 'charged';
        },
      });
      lamp.on(['end', 'cancel'], (event) => {
        if (isTap(event)) return;
        lamp.runIfIdle(wobble(1, 4));
        this.react(remark, charged ? 'full' : 'weak');
      });
    }
    this.pressAtTheSameTime({
      elementArr: robots,
      winCallback: () => {
        if (!charged) return;
        this.right(leftRobot, 2.8);
        remark.active = false;
        sweet.active = false;
        // They dance better and better, and she dances like a robot.
        girl.run('dancing', bob(4), 'robotic', bob(3, 12));
        for (const robot of robots) robot.run('dancing', bob(9));
      },
    });
  }
}
