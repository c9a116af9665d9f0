import { bob, eased, isTap, levelScene, moveTo, picture, SornLevel, turnBy, wobble } from '#kit';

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
  onlyTorch: picture('onlyTorch', { x: -50, y: 125, active: false }),
  glimpse: picture('glimpse', { y: -40, active: false }),
  darkness: picture('darkness', { y: -40, opacity: 0 }),
  flat: picture('flat', { x: -60, y: 125, active: false }),
  firefly: picture({ dark: 'animal1', glowing: 'animal1_1' }, { x: 120, y: -350, active: false, life: 'float' }),
});

/** How long a finger has to lie on the lamp until it falls asleep, in seconds. */
const LULLABY_SECONDS = 1.5;
/** How long a tap makes the lamp nod off, in seconds. */
const GLIMPSE_SECONDS = 3;

/**
 * "Find the hidden firefly." Keep a finger on the lamp until it falls asleep: a firefly shows only in the dark. After a
 * tap or a pull the lamp nods off for a moment, and a touch of the bush that glows then wins too. Beside it, the torch
 * of the impostor gives out.
 */
export class LevelSorn17_241 extends SornLevel.on(scene) {
  openTouch() {
    const {
      lamplight,
      cord,
      bulb,
      bush,
      fly,
      mantis,
      mosquito,
      onlyTorch,
      lampStillOn,
      glimpse,
      darkness,
      flat,
      firefly,
    } = this;
    const dim = (share: number) => {
      if (firefly.active) return;
      darkness.opacity = 255 * share;
      bulb.picture = share > 0 ? 'drowsy' : glimpse.active ? 'asleep' : 'awake';
    };

    const find = () => {
      if (firefly.active) return;
      dim(1);
      this.right(firefly, 2);
      bulb.picture = 'asleep';
      lamplight.active = false;
      fly.picture = 'amazed';
      mantis.picture = 'amazed';
      this.after(0.6, () => {
        fly.picture = 'foundOut';
        flat.active = true;
      });
      firefly.active = true;
      firefly.picture = 'glowing';
      firefly.run(eased(moveTo({ x: 85, y: -160 }, 0.5), 'out'));
    };
    this.hold(bulb, LULLABY_SECONDS, { progress: dim }, find);
    const nodOff = () => {
      this.showBriefly(glimpse, GLIMPSE_SECONDS);
      dim(0);
      this.after(GLIMPSE_SECONDS + 0.1, () => dim(0));
    };
    this.touch(bulb, 'tap', nodOff);
    // Pulling at the lamp or its cord puts it out as well.
    this.touch(bulb, { on: 'lift', silent: true }, (touch) => !isTap(touch.event) && nodOff());
    this.touch(cord, { on: 'lift', silent: true }, nodOff);
    this.decoy(firefly);
    this.decoy(fly, () => {
      this.react(fly, 'foundOut');
      this.showBriefly(onlyTorch);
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
      if (glimpse.active) find();
      else {
        bush.run(wobble(2, 4));
        this.showBriefly(lampStillOn);
      }
    });
  }
}
