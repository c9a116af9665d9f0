import {
  bob,
  eased,
  hide,
  levelScene,
  type Motion,
  meet,
  middleOf,
  moveTo,
  picture,
  pulse,
  SornLevel,
  scaleTo,
  stir,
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
  boy: picture(
    { crying: 'boy1', panting: 'boyHot', cheering: 'boy2', frozen: 'boyFrozen' },
    { x: -20, y: -235, life: 'breathe' },
  ),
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
  remark: picture({ none: null, slippery: 'slippery', wrongWay: 'wrongWay', cosy: 'cosy' }, { x: 105, y: -20 }),
});

/** Where the sun warms itself at the boy, and where he stands then. */
const BESIDE_HIM = { x: 85, y: -290 };
const HIS_PLACE = { x: -100 };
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
 * "The sun is like a fire, and he cries with the heat. Cool him down." Turn the phone over, so that his tears fall on
 * the sun, or carry the sun below them.
 */
export class LevelSorn17_242 extends SornLevel.on(scene) {
  /** The phone's sideways lean, from -1 (left edge down) to 1. */
  #lean = 0;

  openTouch() {
    const { puddle, sun, boy, tortoise, tears, cloud, remark } = this;
    const coolDown = () => {
      this.right(sun, 2.6);
      // Now the sun is cold, and comes down to warm itself at him.
      this.after(1, () => {
        boy.run(moveTo(HIS_PLACE, 0.4));
        tortoise.run(moveTo({ y: -365 }, 0.4));
        sun.run(eased(moveTo(BESIDE_HIM, 0.5), 'in'), () => {
          sun.picture = 'snug';
          boy.picture = 'frozen';
          boy.life = 'shiver';
          tortoise.picture = 'hidden';
          remark.position = { x: 115, y: 50 };
          remark.picture = 'cosy';
        });
      });
      boy.picture = 'cheering';
      boy.run(bob(2, 50));
      sun.picture = 'doused';
      tortoise.picture = 'glad';
      puddle.run(scaleTo(0, 0.4));
    };
    stir(boy);
    this.drag(sun, {
      tap: (touch) => {
        this.wrong(touch, 'click');
        this.react(sun, 'flaring');
        this.react(boy, 'panting');
        sun.run(pulse(2, 1.08));
      },
      to: puddle,
      hit: () => {
        coolDown();
        for (const tear of tears) tear.active = false;
        sun.run(wait(0.3), moveTo(sun.startPos, 0.5));
      },
      miss: 'home',
      missed: () => this.react(remark, 'wrongWay'),
    });
    this.decoy(boy, () => boy.run(wobble(3, 5)));
    this.touch(boy, 'move', () => this.react(remark, 'slippery'));
    this.drag(cloud, {
      tap: 'nothing',
      miss: 'home',
      moved: () => {
        if (!meet(middleOf(cloud, 0.5), sun)) return;
        this.react(cloud, 'boiling', 1.2);
        this.react(sun, 'flaring', 1.2);
        this.react(remark, 'wrongWay');
      },
      missed: () => {
        this.react(cloud, 'boiling', 1.2);
        this.react(sun, 'flaring', 1.2);
      },
    });
    this.tilt(upsideDown, { silent: true }, () => {
      coolDown();
      for (const tear of tears) {
        tear.rotation = 180;
        tear.run(eased(moveTo({ y: SUN_FACE }, (SUN_FACE - tear.y) / POUR), 'in'), hide());
      }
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
