import { blink, bob, eased, levelScene, moveTo, picture, SornLevel, show, turnBy, wait, wobble } from '#kit';

const scene = levelScene('找出藏起来的萤火虫', {
  garden: picture('garden', { y: -40 }),
  lamplight: picture('lamplight', { y: 165, life: 'breathe' }),
  cord: picture('cord', { y: 326 }),
  bulb: picture({ awake: 'bulb', drowsy: 'bulbDrowsy', asleep: 'bulbAsleep' }, { y: 195, springy: false }),
  bush: picture('bush', { x: 130, y: -360, life: 'breathe' }),
  fly: picture({ posing: 'animal2', foundOut: 'flyFoundOut', amazed: 'flyAmazed' }, { x: -135, y: -15, life: 'float' }),
  mantis: picture(
    { calm: 'animal3', cross: 'mantisCross', amazed: 'mantisAmazed' },
    { x: -115, y: -295, life: 'breathe' },
  ),
  mosquito: picture({ flying: 'animal4', dizzy: 'mosquitoDizzy' }, { x: 132, y: 20, life: 'float' }),
  lampStillOn: picture('lampStillOn', { x: 95, y: -235, active: false }),
  darkness: picture('darkness', { y: -40, opacity: 0 }),
  remark: picture({ none: null, onlyTorch: 'onlyTorch', flat: 'flat' }, { x: -130, y: 98 }),
  firefly: picture({ dark: 'animal1', glowing: 'animal1_1' }, { x: 120, y: -350, active: false, life: 'float' }),
});

/** How long a finger has to lie on the lamp until it falls asleep, in seconds. */
const LULLABY_SECONDS = 1.5;

/**
 * "Find the hidden firefly." Keep a finger on the lamp until it falls asleep: a firefly shows only in the dark. Beside
 * it, the torch of the impostor gives out.
 */
export class LevelSorn17_241 extends SornLevel.on(scene) {
  openTouch() {
    const { lamplight, bulb, bush, fly, mantis, mosquito, lampStillOn, darkness, remark, firefly } = this;
    const dim = (share: number) => {
      darkness.opacity = 255 * share;
      bulb.picture = share > 0 ? 'drowsy' : 'awake';
    };
    this.hold(bulb, LULLABY_SECONDS, { progress: dim }, () => {
      this.right(firefly, 2);
      lamplight.active = false;
      bulb.picture = 'asleep';
      mantis.picture = 'amazed';
      fly.run('amazed', wait(0.6), 'foundOut');
      remark.run(wait(0.6), 'flat');
      firefly.run(show(), 'glowing', eased(moveTo({ x: 85, y: -160 }, 0.5), 'out'));
    });
    this.decoy(bulb, 'tap', () => {
      lamplight.runIfIdle(blink(3, 0.4));
      // Once `dim` has woken it up.
      this.after(0, () => this.react(bulb, 'drowsy', 1.2));
    });
    this.decoy(fly, () => {
      this.react(fly, 'foundOut');
      this.react(remark, 'onlyTorch');
    });
    this.decoy(mantis, () => {
      this.react(mantis, 'cross');
      mantis.run(bob());
    });
    this.decoy(mosquito, () => {
      this.react(mosquito, 'dizzy');
      mosquito.run(turnBy(360, 0.5));
    });
    this.touch(bush, { silent: true }, () => {
      bush.run(wobble(2, 4));
      this.showBriefly(lampStillOn);
    });
  }
}
