import {
  area,
  bob,
  eased,
  hide,
  levelScene,
  type Motion,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  show,
  upsideDown,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('太阳像火一样烤，他都热哭了，快帮他降温', {
  desert: picture('desert', { y: -40 }),
  puddle: picture('puddle', { x: -20, y: -395 }),
  sun: picture(
    { blazing: 'sun1', flaring: 'sunFlaring', doused: 'sun2', snug: 'sunSnug' },
    { x: -20, y: 70, anchorY: 0.05, life: 'breathe' },
  ),
  stream: area({ x: -20, y: -305, width: 270, height: 220 }),
  boy: picture({ crying: 'boy1', panting: 'boyHot', cheering: 'boy2' }, { x: -20, y: -235, life: 'breathe' }),
  tortoise: picture(
    { hot: 'tortoiseHot', glad: 'tortoiseGlad', hidden: 'tortoiseHidden' },
    { x: 172, y: -225, life: 'breathe' },
  ),
  // The tears are small and many, so that they look like a stream and not like things to carry.
  tears: [-212, -240, -268, -296, -324, -352, -380].flatMap((y) => [
    picture('tear', { x: -58, y }),
    picture('tear', { x: 14, y: y + 12 }),
  ]),
  cloud: picture({ white: 'cloud', boiling: 'cloudBoiling' }, { x: 175, y: 235, life: 'float' }),
  slippery: picture('slippery', { x: 105, y: -20, active: false }),
  cosy: picture('cosy', { x: 115, y: 50, active: false }),
});

/** Where the sun warms itself at the boy, and where he stands then. */
const BESIDE_HIM = { x: 100, y: -290 };
const HIS_PLACE = { x: -92 };
/** The heights between which the tears fall, and their speed in units a second. */
const EYES = -200;
const GROUND = -396;
/** How far the tears spout to both sides of the face before they reach the ground. */
const SPOUT = 88;
const FALL = 190;
/** How far the tears drift sideways for each unit that they fall, when the phone lies on its side. */
const DRIFT = 0.9;
/** The height at which the tears hit the sun, and their speed on the way there in units a second. */
const SUN_FACE = 180;
const POUR = 800;

/**
 * "The sun is like a fire, and he cries with the heat. Cool him down." Turn the phone over: his tears put the sun out.
 */
export class LevelSorn17_242 extends SornLevel.on(scene) {
  /** The phone's sideways lean, from -1 (left edge down) to 1. */
  #lean = 0;

  openTouch() {
    const { puddle, sun, stream, boy, tortoise, tears, cloud, slippery, cosy } = this;
    const blaze = () => {
      this.react(sun, 'flaring');
      this.react(boy, 'panting');
    };
    this.decoy(sun, blaze);
    this.decoy(boy, () => {
      boy.run(wobble(3, 5));
      this.showBriefly(slippery);
    });
    this.touch(stream, { on: 'press', silent: true }, () => this.showBriefly(slippery));
    this.touch(tortoise, { silent: true }, () => this.react(tortoise, 'hidden'));
    this.drag(cloud, {
      tap: 'offer',
      miss: 'home',
      missed: () => {
        this.react(cloud, 'boiling');
        blaze();
      },
    });
    this.tilt(upsideDown, { silent: true }, () => {
      this.right(sun, 2.6);
      for (const tear of tears) {
        tear.rotation = 180;
        tear.run(eased(moveTo({ y: SUN_FACE }, (SUN_FACE - tear.y) / POUR), 'in'), hide());
      }
      puddle.run(scaleTo(0, 0.4));
      // The sun is so cold that it comes down to warm itself at him.
      sun.run('doused', wait(1), eased(moveTo(BESIDE_HIM, 0.5), 'in'), 'snug');
      boy.run('cheering', bob(2, 50));
      boy.run(wait(1), moveTo(HIS_PLACE, 0.4));
      tortoise.run('glad', wait(1), moveTo({ y: -365 }, 0.4));
      cosy.run(wait(1.5), show());
    });
  }

  override onAccelerometerChange(reading: Motion) {
    this.#lean = Math.max(-1, Math.min(1, reading.x));
    super.onAccelerometerChange(reading);
  }

  override update(seconds: number) {
    if (this.playedResultType === 'Win') return;
    for (const tear of this.tears) {
      tear.y -= FALL * seconds;
      if (tear.y < GROUND) tear.y += EYES - GROUND;
      const fallen = EYES - tear.y;
      const side = Math.sign(tear.startPos.x - this.boy.x);
      tear.x =
        tear.startPos.x + side * SPOUT * Math.sqrt(Math.max(0, fallen) / (EYES - GROUND)) + this.#lean * DRIFT * fallen;
    }
  }
}
