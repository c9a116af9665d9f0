import { levelScene, moveTo, picture, SornLevel, together, turnTo } from '#kit';

const scene = levelScene('手机的按键坏了，怎么关机？', {
  office: picture('office', { y: -40 }),
  man: picture(
    { suffering: 'manSuffering', hopeful: 'manHopeful', atPeace: 'manAtPeace' },
    { x: -144, y: -80, life: 'breathe' },
  ),
  desk: picture('desk', { y: -310 }),
  cable: picture('line', { x: 111, y: -292 }),
  plug: picture({ in: 'plug', pulled: 'plugPulled' }, { x: 172, y: -298 }),
  hammer: picture('hammer', { x: 155, y: -62 }),
  phone: picture(
    { ringing: 'phone1', smug: 'phoneSmug', scared: 'phoneScared', broken: 'phone2' },
    { x: 55, y: -16, life: 'shiver' },
    {
      noise: picture({ ringing: 'ringing', taunt: 'taunt', stars: 'stars' }, { y: 250, life: 'flicker' }),
    },
  ),
});

/**
 * "The phone's buttons are broken. How do you turn it off?" Take the hammer from behind it and drop it on the phone:
 * pulling the plug is no use, since the battery is still charged.
 */
export class LevelSorn17_237 extends SornLevel.on(scene) {
  openTouch() {
    const { man, cable, plug, hammer, phone, noise } = this;
    const pullPlug = () => {
      this.react(plug, 'pulled');
      this.react(phone, 'smug');
      this.react(noise, 'taunt');
    };
    const threatenPhone = () => {
      hammer.z = 1;
      phone.picture = 'scared';
      man.picture = 'hopeful';
    };
    const calmDown = () => {
      phone.picture = 'ringing';
      man.picture = 'suffering';
    };
    const breakPhone = () => {
      phone.picture = 'broken';
      phone.life = undefined;
      noise.picture = 'stars';
      man.picture = 'atPeace';
      this.showTick(phone);
      hammer.run(together(moveTo({ x: -70, y: -355 }, 0.25), turnTo(-70, 0.25)));
    };

    // The plug comes out as the finger comes down, so that a tap and a pull both get their answer.
    this.touch([cable, plug], { on: 'press', silent: true }, pullPlug);
    this.decoy([cable, plug]);
    this.drag(phone, { miss: 'wrong' });
    this.drag(hammer, {
      to: phone,
      alone: true,
      picked: threatenPhone,
      tap: (touch) => {
        calmDown();
        this.wrong(touch, 'click');
      },
      miss: 'wrong',
      missed: calmDown,
      hit: () => {
        // The level is won at the drop, but the tick waits for the blow.
        this.win();
        hammer.run(moveTo(phone.position, 0.1), turnTo(-24, 0.2), turnTo(0, 0.2), breakPhone);
      },
    });
    this.touch(hammer, 'taken', calmDown);
  }
}
