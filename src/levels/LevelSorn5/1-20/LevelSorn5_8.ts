import {
  bob,
  hosts,
  levelScene,
  moveBy,
  type Pose,
  picture,
  pulse,
  SornLevel,
  scaleTo,
  together,
  wait,
  wobble,
} from '#kit';
import { onSideways } from '../../LevelSorn17/onSideways';

const scene = levelScene('谁藏了钻石？快找出来', {
  palace: picture('palace', { y: -40 }),
  diamond: picture('diamond', { y: 245, scale: 0, springy: false }),
  chandelier: picture(
    'chandelier',
    { y: 370, anchorY: 1, life: 'sway' },
    { culprit: picture('culprit', { y: -136, active: false }) },
  ),
  remark: picture({ none: null, dizzy: 'dizzy', unshaken: 'unshaken', confession: 'confession' }, { x: 140, y: 165 }),
  glint: picture('glint', { x: -40, y: 170, active: false }),
  ladies: [
    picture(
      { innocent: 'girl1', caught: 'girl1Caught', amazed: 'girl1Amazed', feasting: 'girl1Feasting' },
      { x: -165, y: -222, scale: 0.92, life: 'breathe' },
    ),
    picture(
      { innocent: 'girl2', caught: 'girl2Caught', amazed: 'girl2Amazed', feasting: 'girl2Feasting' },
      { y: -252, scale: 0.92, life: 'breathe' },
    ),
    picture(
      { innocent: 'girl3', caught: 'girl3Caught', amazed: 'girl3Amazed', feasting: 'girl3Caught' },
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
 * "Who hid the diamond? Find it." None of the three: shake the phone, and tap the diamond that drops from the
 * chandelier. The chandelier blushes. What they hide is a carrot, a fish and a pot of honey.
 */
export class LevelSorn5_8 extends SornLevel.on(scene) {
  openTouch() {
    const { diamond, chandelier, culprit, remark, glint, ladies } = this;
    this.decoy(ladies, (_touch, lady) => this.react(lady, 'caught'));
    let [dropped, answered] = [false, false];
    const jingle = () => {
      chandelier.runIfIdle(wobble(4));
      if (dropped) return;
      this.showBriefly(glint);
      this.react(remark, answered ? 'unshaken' : 'dizzy');
      answered = true;
    };
    this.touch([chandelier, glint], { silent: true }, jingle);
    onSideways(this, jingle);
    this.tilt(secondJolt(), { silent: true }, () => {
      dropped = true;
      glint.active = false;
      chandelier.runUntouched(wobble(4));
      diamond.run(together(moveBy({ y: -150 }, 1), scaleTo(1, 0.3)));
    });
    this.touch(diamond, (touch) => {
      this.right(touch, 3.2);
      diamond.runIfIdle(pulse(3));
      culprit.active = true;
      remark.picture = 'confession';
      // Cleared of suspicion, they may show what they did hide.
      for (const [i, lady] of ladies.entries()) lady.run('amazed', wait(1.3 + 0.2 * i), 'feasting', bob(1));
    });
  }
}
