import { area, bob, INK, KaLevel, levelScene, meet, moveTo, picture, RED, row, squash, wait } from '#kit';

/** The seconds from one step of charging to the next, and the share of a battery that a step fills. */
const CHARGING = { every: 0.01, share: 0.01 };

const scene = levelScene('', {
  bench: picture('bench', { y: -40 }),
  request: picture('title_1', { y: 430 }),
  chargeWord: picture('title_2', { y: 430, tint: INK }),
  charger: area({ x: 0, y: 165, width: 440, height: 270 }),
  robot: picture(
    { asleep: 'robot', awake: 'robotAwake', hinting: 'robotHinting', amazed: 'robotAmazed', opened: 'robotOpened' },
    { x: -40, y: 210, life: 'breathe' },
  ),
  remark: picture(
    { none: null, meToo: 'meToo', full: 'full', read: 'read', batteries: 'takesBatteries' },
    { x: -60, y: 327 },
  ),
  batteries: [-160, 0, 160].map((x) => picture('battery_2', { x, y: -255, life: 'breathe' })),
  charges: [0.3, 0.22, 0.36].map((share) => picture('battery_1', { y: -11, fill: 'up', share })),
  faces: [0, 1, 2].map(() =>
    picture({ tired: 'faceTired', dizzy: 'faceDizzy', full: 'faceFull', scared: 'faceScared' }, { y: 20 }),
  ),
});

/**
 * "Quick, charge the three batteries." Touch the word "charge" in the question: a toy robot sleeps on the charger, for
 * nothing, as it runs on batteries.
 */
export class LevelKa10_4 extends KaLevel.on(scene) {
  openTouch() {
    const { request, chargeWord, charger, robot, remark, batteries, charges, faces } = this;
    let charging = false;
    row([request, chargeWord]);
    let wakings = 0;
    const wakeRobot = () => {
      wakings += 1;
      this.react(robot, wakings < 3 ? 'awake' : 'hinting');
      this.react(remark, wakings === 1 ? 'meToo' : wakings === 2 ? 'full' : 'read');
    };
    batteries.forEach((battery, i) => {
      battery.add(charges[i]!);
      battery.add(faces[i]!);
      this.drag(battery, {
        when: () => !charging,
        missed: () => {
          this.react(faces[i]!, 'dizzy');
          wakeRobot();
          if (!meet(battery, charger)) return;
          // It drinks up what the battery had left.
          charges[i]!.share = 0;
          this.react(robot, 'amazed');
        },
      });
    });
    this.touch([charger, robot], () => {
      wakeRobot();
      robot.runIfIdle(bob());
    });
    this.touch(chargeWord, { when: () => !charging }, () => {
      charging = true;
      chargeWord.tint = RED;
      const stop = this.every(CHARGING.every, () => {
        if (charges.some(({ share }) => share < 1)) {
          for (const charge of charges) charge.share = Math.min(1, charge.share + CHARGING.share);
          return;
        }
        stop();
        this.right(chargeWord, 2.6);
        for (const battery of batteries) battery.run(moveTo(battery.startPos, 0.1), bob(4, 45));
        // All the time it has sat on a charger, and runs on batteries.
        robot.run('amazed', wait(1.1), 'opened', squash());
        remark.run(wait(1.1), 'batteries');
        for (const face of faces) face.run('full', wait(1.1), 'scared');
      });
    });
  }
}
