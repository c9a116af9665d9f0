import { hosts, levelScene, moveBy, type Pose, picture, pulse, SornLevel, scaleTo, stir, together, wobble } from '#kit';

const scene = levelScene('哪位美女藏了钻石？快找出来', {
  palace: picture('palace', { y: -40 }),
  diamond: picture('diamond', { y: 245, scale: 0, springy: false }),
  chandelier: picture('chandelier', { y: 370, anchorY: 1, life: 'sway' }),
  glint: picture('glint', { x: -40, y: 170, active: false }),
  ladies: [
    picture(
      { innocent: 'girl1', offended: 'girl1Offended', amazed: 'girl1Amazed' },
      { x: -165, y: -222, scale: 0.92, life: 'breathe' },
    ),
    picture(
      { innocent: 'girl2', offended: 'girl2Offended', amazed: 'girl2Amazed' },
      { y: -252, scale: 0.92, life: 'breathe' },
    ),
    picture(
      { innocent: 'girl3', offended: 'girl3Offended', amazed: 'girl3Amazed' },
      { x: 158, y: -262, scale: 0.92, life: 'breathe' },
    ),
  ],
});

/** The square of the pull that a jolt must exceed, in g². It differs because the hosts smooth the sensor's readings. */
const joltBound = () => (hosts.douyin ? 2 : hosts.kind === 'qq' ? 4 : 8);

/** The pose of a phone at its second jolt. */
function secondJolt(): Pose {
  let jolted = false;
  return ({ x, y, z }) => {
    if (x * x + y * y + z * z <= joltBound()) return false;
    const second = jolted;
    jolted = true;
    return second;
  };
}

/**
 * "Which beauty hid the diamond? Find it." Shake the phone, then tap the diamond that drops from the chandelier: none
 * of them did.
 */
export class LevelSorn5_8 extends SornLevel.on(scene) {
  openTouch() {
    const { diamond, chandelier, glint, ladies } = this;
    for (const thing of [...ladies, diamond]) stir(thing);
    this.decoy(ladies, (_touch, lady) => this.react(lady, 'offended'));
    this.touch(chandelier, { silent: true }, () => {
      chandelier.runIfIdle(wobble());
      this.showBriefly(glint, 0.6);
    });
    this.touch(diamond, (touch) => {
      this.right(touch, 2.3);
      diamond.runIfIdle(pulse(3));
      for (const lady of ladies) lady.picture = 'amazed';
    });
    this.tilt(secondJolt(), { silent: true }, () => {
      chandelier.run(wobble(4));
      diamond.run(together(moveBy({ y: -150 }, 1), scaleTo(1, 0.3)));
    });
  }
}
