import { levelScene, moveTo, near, picture, SornLevel } from '#kit';

const scene = levelScene('手机的按键坏了，怎么关机？', {
  bedroom: picture('bedroom', { y: -40 }),
  man: picture(
    { suffering: 'manSuffering', hopeful: 'manHopeful', hushing: 'manHushing' },
    { x: -144, y: -80, life: 'breathe' },
  ),
  desk: picture('desk', { y: -310 }),
  cable: picture('line', { x: 111, y: -292 }),
  plug: picture({ in: 'plug', pulled: 'plugPulled' }, { x: 172, y: -298 }),
  quilt: picture('hammer', { x: 152, y: -122 }),
  phone: picture(
    { ringing: 'phone1', smug: 'phoneSmug', yawning: 'phoneYawning', asleep: 'phone2' },
    { x: 55, y: -16, life: 'shiver' },
    {
      noise: picture(
        { ringing: 'ringing', taunt: 'taunt', snore: 'snore', snoring: 'snoring' },
        { y: 250, life: 'flicker' },
      ),
    },
  ),
});

/** How near to the quilt's middle the phone's has to be for it to lie in bed. They start about 140 apart. */
const IN_BED = 95;

/**
 * "The phone's buttons are broken. How do you turn it off?" Put it to bed: take the little quilt from behind it and
 * tuck it in, tap it, or lay the phone on it. Pulling the plug is no use, since the battery is still charged.
 */
export class LevelSorn17_237 extends SornLevel.on(scene) {
  openTouch() {
    const { man, cable, plug, quilt, phone, noise } = this;
    const pullPlug = () => {
      this.react(plug, 'pulled');
      this.react(phone, 'smug');
      this.react(noise, 'taunt');
    };
    const showQuilt = () => {
      quilt.z = 1;
      phone.picture = 'yawning';
      man.picture = 'hopeful';
    };
    const ringOn = () => {
      phone.picture = 'ringing';
      man.picture = 'suffering';
    };
    const fallAsleep = () => {
      quilt.active = false;
      // Nothing that charges belongs under a quilt.
      plug.picture = 'pulled';
      phone.picture = 'asleep';
      phone.life = 'breathe';
      noise.picture = 'snore';
      noise.life = 'float';
      man.picture = 'hushing';
      this.showTick(phone);
      // The peace doesn't last.
      this.after(1.1, () => {
        noise.picture = 'snoring';
        noise.y = 272;
        noise.life = 'shiver';
        man.picture = 'suffering';
      });
    };

    // The level is won at the drop, but the tick waits until the phone is tucked in.
    const tuckIn = () => {
      this.win(2.6);
      quilt.z = 1;
      this.put(phone, phone.startPos, 0.25);
      quilt.run(moveTo({ x: phone.startPos.x, y: phone.startPos.y - 90 }, 0.25), fallAsleep);
    };

    // The plug comes out as the finger comes down, so that a tap and a pull both get their answer.
    this.touch([cable, plug], { on: 'press', silent: true }, pullPlug);
    this.decoy([cable, plug]);
    this.drag(phone, { fits: () => near(phone, quilt, IN_BED), hit: tuckIn, miss: 'wrong' });
    this.drag(quilt, {
      to: phone,
      alone: true,
      picked: showQuilt,
      tap: tuckIn,
      miss: 'wrong',
      missed: ringOn,
      hit: tuckIn,
    });
    this.touch(quilt, 'taken', ringOn);
  }
}
