import { bob, eased, levelScene, moveTo, picture, pulse, SornLevel, scaleTo, stir, upsideDown, wobble } from '#kit';

const scene = levelScene('太阳像火一样烤，他都热哭了，快帮他降温', {
  desert: picture('desert', { y: -40 }),
  puddle: picture('puddle', { x: -20, y: -395 }),
  sun: picture(
    { blazing: 'sun1', flaring: 'sunFlaring', doused: 'sun2' },
    { x: -20, y: 70, anchorY: 0.05, life: 'breathe' },
  ),
  boy: picture({ crying: 'boy1', panting: 'boyHot', cheering: 'boy2' }, { x: -20, y: -235, life: 'breathe' }),
  tortoise: picture({ hot: 'tortoiseHot', glad: 'tortoiseGlad' }, { x: 172, y: -225, life: 'breathe' }),
  tears: [
    picture('tear', { x: -115, y: -215 }),
    picture('tear', { x: 75, y: -255 }),
    picture('tear', { x: -135, y: -300 }),
    picture('tear', { x: 95, y: -335 }),
  ],
});

/** The heights between which the tears fall, and their speed in units a second. */
const CHEEKS = -205;
const GROUND = -380;
const FALL = 190;

/** "The sun is like a fire, and he cries with the heat. Cool him down." Turn the phone over: his tears fall on the sun. */
export class LevelSorn17_242 extends SornLevel.on(scene) {
  openTouch() {
    const { puddle, sun, boy, tortoise, tears } = this;
    stir(sun);
    stir(boy);
    this.decoy(sun, () => {
      this.react(sun, 'flaring');
      this.react(boy, 'panting');
      sun.run(pulse(2, 1.08));
    });
    this.decoy(boy, () => boy.run(wobble(3, 5)));
    this.tilt(upsideDown, { silent: true }, () => {
      this.right(sun);
      boy.picture = 'cheering';
      boy.run(bob(2, 50));
      sun.picture = 'doused';
      tortoise.picture = 'glad';
      puddle.run(scaleTo(0, 0.4));
      for (const tear of tears) {
        tear.rotation = 180;
        tear.run(eased(moveTo({ y: tear.y + 450 }, 0.5), 'in'));
      }
    });
  }

  override update(seconds: number) {
    if (this.playedResultType === 'Win') return;
    for (const tear of this.tears) tear.y = tear.y < GROUND ? CHEEKS : tear.y - FALL * seconds;
  }
}
