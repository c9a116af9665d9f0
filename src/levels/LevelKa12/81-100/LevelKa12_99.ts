import { bob, levelScene, meetAlone, picture, WriteLevel, wobble } from '#kit';

const robotLooks = { charged: 'boy_3', dancing: 'robotDancing' } as const;

const scene = levelScene('机器人没电了，怎样让它俩一起跳舞？', {
  desert: picture('desert', { y: -40 }),
  flashes: [-125, 125].map((x) => picture('lightning', { x, y: 170, active: false, life: 'flicker' })),
  clouds: [-145, 145].map((x) => picture({ white: 'cloud_1', stormy: 'cloud_2' }, { x, y: 295, life: 'breathe' })),
  leftRobot: picture({ off: 'boy_1', ...robotLooks }, { x: -125, y: -55 }),
  rightRobot: picture({ off: 'boy_2', ...robotLooks }, { x: 125, y: -55 }),
  girl: picture('girl', { x: 82, y: -342, life: 'breathe' }),
  sweet: picture('sweet', { x: 200, y: -372 }),
  remark: picture(
    { wish: 'dialogue', noSweets: 'noSweets', noPower: 'noPower', startTogether: 'startTogether' },
    { x: -110, y: -290, life: 'float' },
  ),
});

/**
 * "The robots have run down. How do they dance together?" Push the two clouds together, so that lightning charges the robots,
 * and then press both at the same moment.
 */
export class LevelKa12_99 extends WriteLevel.on(scene) {
  openTouch() {
    const { flashes, clouds, leftRobot, rightRobot, girl, sweet, remark } = this;
    const robots = [leftRobot, rightRobot];
    let charged = false;

    for (const robot of robots)
      this.clickError({
        elementNode: robot,
        wrongCallback: () => {
          this.react(remark, charged ? 'startTogether' : 'noPower');
          robot.runIfIdle(wobble(2));
        },
      });
    this.clickError({ elementNode: girl });
    this.clickTarget({
      elementNode: sweet,
      singlePoint: true,
      limitedRange: 'visible',
      wrongCallback: () => this.react(remark, 'noSweets'),
    });
    for (const [i, cloud] of clouds.entries())
      this.clickTarget({
        elementNode: cloud,
        singlePoint: true,
        moveY: false,
        limitedRange: 'custom',
        limitedCustomArr: i === 0 ? { xMax: 0 } : { xMin: 0 },
        endType: 'crashCallback',
        moveCallback: () => {
          if (this.gameOver || !meetAlone(clouds[0]!, clouds[1]!)) return;
          charged = true;
          for (const [j, one] of clouds.entries()) {
            one.isNotMove = true;
            one.picture = 'stormy';
            this.moveTargetTo(one, { x: j === 0 ? -90 : 90, y: one.y });
          }
          for (const flash of flashes) flash.active = true;
          for (const robot of robots) robot.picture = 'charged';
        },
      });
    this.pressAtTheSameTime({
      elementArr: robots,
      winCallback: () => {
        if (!charged) return;
        this.right(leftRobot, 1.5);
        for (const robot of robots) {
          robot.picture = 'dancing';
          robot.run(bob(4));
        }
      },
    });
  }
}
