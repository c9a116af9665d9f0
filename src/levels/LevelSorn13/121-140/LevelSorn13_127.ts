import {
  forgetStrokes,
  levelScene,
  meet,
  moveTo,
  picture,
  Sorn13Level,
  Strokes,
  set,
  shaken,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('裤子湿透了，怎样才能快点弄干？', {
  village: picture('village', { y: -40 }),
  sun: picture(
    { dozing: 'sun', yawning: 'sunYawning', splashed: 'sunSplashed', hung: 'sunHung' },
    { x: -150, y: 265, life: 'breathe' },
  ),
  cloud: picture('cloud', { x: -110, y: 215 }),
  slow: picture('slow', { x: -60, y: 150, active: false }),
  woman: picture(
    { waiting: 'woman', startled: 'womanStartled', glad: 'womanGlad' },
    { x: 150, y: -230, life: 'breathe' },
  ),
  myTurn: picture('myTurn', { x: 128, y: 205, active: false }),
  line: picture('line', { y: 118 }),
  hanger: picture('hanger', { x: -60, y: 85 }),
  pants: picture(
    { crying: 'pants', dizzy: 'pantsDizzy', dry: 'pantsDry' },
    { x: -60, y: -85 },
    { waterDrop: picture('waterdrop', { y: -160, life: 'float' }) },
  ),
});

/** Where the sun hangs on the line by two pegs. */
const ON_LINE = { x: 150, y: 48 };
/** The first movement and six turns. */
const STROKES = 7;

/**
 * "The trousers are soaked. How do they dry quickly?" Shake them to and fro, or the phone: the sun would take all day.
 */
export class LevelSorn13_127 extends Sorn13Level.on(scene) {
  openTouch() {
    const { sun, cloud, slow, woman, hanger, pants, waterDrop, myTurn } = this;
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
    const dry = () => {
      this.right(pants, 2.6);
      waterDrop.active = false;
      pants.picture = 'dry';
      this.put(pants, pants.startPos);
      woman.picture = 'glad';
      // The water has hit the lazy sun: now it has to dry itself.
      sun.run('splashed', wobble(2, 5), wait(0.5), 'hung', set({ z: 1 }), moveTo(ON_LINE, 0.3));
      myTurn.run(wait(1.3), show());
    };
    this.drag(cloud, { axis: 'x', within: 'middle', miss: 'wrong', missed: yawn });
    this.decoy(sun, yawn);
    this.decoy(hanger);
    this.drag(pants, {
      within: 'middle',
      oneFinger: true,
      moved: (touch) => {
        if (!strokes.add(touch.event)) return;
        shakeOff(strokes.count / STROKES);
        if (strokes.count === STROKES) dry();
      },
      miss: 'home',
      missed: () => {
        if (meet(pants, sun)) yawn();
        else this.react(woman, 'startled');
      },
    });
    const jolted = (share: number) => {
      pants.runIfIdle(wobble(1));
      shakeOff(share);
    };
    this.tilt(shaken({ progress: jolted }), dry);
    forgetStrokes(this, pants, strokes, STROKES, shakeOff);
  }
}
