import { forgetSlowly, levelScene, meet, picture, Sorn13Level, Strokes } from '#kit';

const scene = levelScene('裤子湿透了，怎样才能快点弄干？', {
  village: picture('village', { y: -40 }),
  sun: picture({ dozing: 'sun', yawning: 'sunYawning' }, { x: -150, y: 265, life: 'breathe' }),
  cloud: picture('cloud', { x: -110, y: 215 }),
  slow: picture('slow', { x: -60, y: 150, active: false }),
  woman: picture({ waiting: 'woman', glad: 'womanHappy' }, { x: 150, y: -170, life: 'breathe' }),
  line: picture('line', { y: 118 }),
  hanger: picture('hanger', { x: -60, y: 85 }),
  pants: picture(
    { crying: 'pants', dizzy: 'pantsDizzy', dry: 'pantsDry' },
    { x: -60, y: -85 },
    { waterDrop: picture('waterdrop', { y: -160, life: 'float' }) },
  ),
});

/** The first movement and six changes of direction. */
const STROKES = 7;

/** "The trousers are soaked. How do they dry quickly?" Shake them to and fro: the sun would take all day. */
export class LevelSorn13_127 extends Sorn13Level.on(scene) {
  openTouch() {
    const { sun, cloud, slow, woman, hanger, pants, waterDrop } = this;
    const strokes = new Strokes();
    const yawn = () => {
      this.react(sun, 'yawning');
      this.showBriefly(slow);
    };
    const shakeOff = (share: number) => {
      waterDrop.opacity = 255 * (1 - share);
      waterDrop.scale = 1 + share;
      pants.picture = share > 0.3 ? 'dizzy' : 'crying';
    };
    this.drag(cloud, { axis: 'x', within: 'middle', miss: 'wrong', missed: yawn });
    this.decoy(sun, yawn);
    this.decoy(hanger);
    this.drag(pants, {
      within: 'middle',
      oneFinger: true,
      moved: (touch) => {
        if (!strokes.add(touch.event)) return;
        shakeOff(Math.min(1, strokes.count / STROKES));
        if (strokes.count < STROKES) return;
        this.right(pants);
        waterDrop.active = false;
        pants.picture = 'dry';
        this.put(pants, pants.startPos);
        woman.picture = 'glad';
      },
      miss: 'home',
      missed: () => meet(pants, sun) && yawn(),
    });
    forgetSlowly(this, pants, strokes, STROKES, shakeOff);
  }
}
