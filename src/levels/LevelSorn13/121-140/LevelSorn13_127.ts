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
  wait,
  wobble,
} from '#kit';

const scene = levelScene('裤子湿透了，怎样才能快点弄干？', {
  village: picture('village', { y: -40 }),
  sun: picture({ dozing: 'sun', yawning: 'sunYawning', splashed: 'sunSplashed' }, { x: -150, y: 265, life: 'breathe' }),
  cloud: picture('cloud', { x: -110, y: 215 }),
  slow: picture('slow', { x: -60, y: 150, active: false }),
  woman: picture(
    { waiting: 'woman', startled: 'womanStartled', drenched: 'womanDrenched', hung: 'womanHung' },
    { x: 150, y: -170, life: 'breathe' },
  ),
  myTurn: picture('myTurn', { x: 40, y: -312, active: false }),
  line: picture('line', { y: 118 }),
  hanger: picture('hanger', { x: -60, y: 85 }),
  pants: picture(
    { crying: 'pants', dizzy: 'pantsDizzy', dry: 'pantsDry' },
    { x: -60, y: -85 },
    { waterDrop: picture('waterdrop', { y: -160, life: 'float' }) },
  ),
});

/** The y at which the woman hangs on the line by her hands. */
const HUNG_Y = -62;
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
      // It had to go somewhere: now she is the one who has to dry.
      woman.run(
        'drenched',
        wobble(2, 5),
        wait(0.5),
        'hung',
        set({ life: 'sway' }),
        moveTo({ x: 130, y: HUNG_Y }, 0.3),
        () => {
          myTurn.active = true;
        },
      );
      // The water has hit the sun, and woken it.
      sun.picture = 'splashed';
      cloud.run(moveTo({ x: 150 }, 0.4));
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
