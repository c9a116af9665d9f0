import { hide, levelScene, moveTo, near, picture, SornLevel, set, wait } from '#kit';

const scene = levelScene('手机的按键坏了，怎么关机？', {
  bedroom: picture('bedroom', { y: -40 }),
  man: picture({ suffering: 'manSuffering', hushing: 'manHushing' }, { x: -144, y: -80, life: 'breathe' }),
  desk: picture('desk', { y: -310 }),
  cable: picture('line', { x: 111, y: -292 }),
  plug: picture({ in: 'plug', pulled: 'plugPulled' }, { x: 172, y: -298 }),
  quilt: picture('hammer', { x: 152, y: -122 }),
  phone: picture(
    { ringing: 'phone1', smug: 'phoneSmug', yawning: 'phoneYawning', asleep: 'phone2' },
    { x: 55, y: -16, life: 'shiver' },
    {
      noise: picture(
        { ringing: 'ringing', awake: 'awake', cold: 'cold', sleepTalk: 'sleepTalk' },
        { y: 250, life: 'flicker' },
      ),
    },
  ),
});

/** How far the phone may be dragged from the middle of the card, so that it stays inside and its bedding in sight. */
const ROOM = { x: 105, y: 220 };
/** Within so many units of its bedding, the phone has been laid on it. */
const ON_BEDDING = 100;
/** How long the phone takes to be tucked in. */
const TUCK_SECONDS = 0.25;

/**
 * "The phone's buttons are broken. How do you turn it off?" Put it to bed: drag the little quilt from behind it onto
 * it. Pulling the plug is no use, since the battery is still charged.
 */
export class LevelSorn17_237 extends SornLevel.on(scene) {
  openTouch() {
    const { bedroom, man, cable, plug, quilt, phone, noise } = this;
    this.decoy([cable, plug], () => {
      this.react(plug, 'pulled');
      this.react(phone, 'smug');
      this.react(noise, 'awake');
    });
    this.drag(phone, {
      within: ({ x, y }) => Math.abs(x) <= ROOM.x && Math.abs(y - bedroom.y) <= ROOM.y,
      miss: 'wrong',
      missed: () => {
        if (!near(phone, quilt, ON_BEDDING)) return;
        this.react(phone, 'yawning');
        this.react(noise, 'cold');
      },
    });
    this.drag(quilt, {
      to: phone,
      alone: true,
      miss: 'wrong',
      picked: () => {
        quilt.z = 1;
        this.react(phone, 'yawning', 0.5);
      },
      // The level is won at the drop, but the tick waits until the phone is tucked in.
      hit: () => {
        this.win(2.3);
        this.put(phone, phone.startPos, TUCK_SECONDS);
        quilt.run(moveTo({ x: phone.startPos.x, y: phone.startPos.y - 90 }, TUCK_SECONDS), hide());
        phone.run(wait(TUCK_SECONDS), 'asleep', set({ life: 'breathe' }), () => this.showTick(phone));
        noise.run(wait(TUCK_SECONDS), 'sleepTalk', set({ life: 'float' }));
        man.run(wait(TUCK_SECONDS), 'hushing');
        // Nothing that charges belongs under a quilt.
        plug.run(wait(TUCK_SECONDS), 'pulled');
      },
    });
  }
}
