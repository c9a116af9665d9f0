import { area, bob, hide, levelScene, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('小铁睡过头了，怎么叫醒她？', {
  bedroom: picture('bedroom', { y: -40 }),
  bed: picture('bed', { y: -60 }),
  doll: picture({ still: 'doll', drowsy: 'dollDrowsy' }, { x: 168, y: 95, rotation: 12 }),
  robot: picture(
    { asleep: 'girl1', drowsy: 'robotDrowsy', shivering: 'robotShivering', awake: 'girl2' },
    { x: -20, y: 30, life: 'breathe' },
    { charge: picture('charge', { y: -121, fill: 'up', share: 0 }) },
  ),
  powerButton: area({ x: -20, y: -80, width: 120, height: 120 }),
  quilt: picture('quilt', { y: -270 }),
  snoring: picture('snoring', { x: 120, y: 225, life: 'float' }),
  saving: picture('saving', { x: -135, y: 272, active: false }),
  greeting: picture('greeting', { x: 118, y: 222, active: false, life: 'float' }),
});

/** The seconds for which the button has to be held. */
const HOLD = 1.5;

/**
 * "Xiao Tie overslept. How do you wake her?" Hold the power button on her chest: she is a robot, and a tap only makes
 * her yawn.
 */
export class LevelSorn5_103 extends SornLevel.on(scene) {
  openTouch() {
    const { bed, doll, robot, charge, powerButton, quilt, snoring, saving, greeting } = this;
    this.decoy(bed, () => {
      robot.runIfIdle(wobble(2, 4));
      this.showBriefly(saving);
    });
    this.drag(quilt, {
      axis: 'y',
      within: ({ y }) => y <= quilt.startPos.y,
      tap: 'drop',
      miss: 'wrong',
      missSound: 'click',
      missed: () => {
        this.react(robot, 'shivering');
        this.showBriefly(saving);
        // She pulls it up again.
        this.after(0.6, () => this.sendHome(quilt));
      },
    });
    this.decoy(powerButton, 'tap', () => {
      this.react(robot, 'drowsy', 1);
      robot.runIfIdle(wobble(1, 3));
      this.flash(charge, { share: 0.4 }, 0.25);
    });
    const light = (share: number) => {
      charge.share = share;
    };
    this.hold(powerButton, HOLD, { progress: light }, () => {
      this.right(robot, 2.8);
      charge.share = 1;
      robot.run('awake', wobble(1, 3));
      snoring.run(hide());
      // Her teddy bear is a robot as well, and a sleepyhead.
      doll.run('drowsy', wait(0.4), bob(2));
      greeting.run(show());
    });
  }
}
