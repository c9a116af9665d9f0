import { bob, EarlySorn17Level, hopTo, levelScene, picture, scaleTo, stir, wait } from '#kit';

/** The hook in the ceiling from which the puppet hangs on a spring. */
const HOOK = { x: 0, y: 335 };
/** How far above the puppet's anchor the spring is tied to her bar, in units. */
const KNOT = 320;

const scene = levelScene('她好想跳舞，帮帮她', {
  stage: picture('stage', { y: -40 }),
  speaker: picture('audio', { x: -180, y: -250, life: 'breathe' }),
  dress: picture({ hung: 'dress', dancing: 'dressDancing' }, { x: 180, y: -215, life: 'breathe' }),
  shoes: picture('shoes', { x: 110, y: -385 }),
  spring: picture('spring', { ...HOOK, anchorY: 1 }),
  puppet: picture(
    { limp: 'boy', giddy: 'puppetGiddy', up: 'puppetUp', down: 'puppetDown', leaping: 'puppetLeaping' },
    { y: -200, anchorY: 0.25, life: 'breathe' },
  ),
  notes: [-165, 165].map((x) => picture('notes', { x, y: -20, scale: 0, life: 'float' })),
  remark: picture({ none: null, stiff: 'stiff', more: 'more', tooFew: 'tooFew', noSwing: 'noSwing' }, { y: 215 }),
});

/** How many strokes up and down set her dancing. */
const STROKES = 7;
/** Steps of the finger up to this length, in units, are no stroke. */
const TREMBLE = 3;
/** She answers a pull from this length on, in units: to a side it is a swing, up or down a hop. */
const SWING = 25;
/** Let go after a pull straight up or down of this length, in units, she goes on bouncing by herself. */
const LONG_PULL = 80;
/** Where the shoes dance, under the dress. */
const BELOW_DRESS = { x: 166, y: -322 };

/**
 * "She longs to dance. Help her." Jiggle her up and down, or pull her up or down and let go: she is a puppet on a
 * spring.
 */
export class LevelSorn17_149 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { speaker, dress, shoes, puppet, notes, remark } = this;
    const sigh = () => this.react(remark, 'stiff');
    let bouncing = false;
    const jiggle = (share: number, wearsOff = false) => {
      bouncing = share > 1 / STROKES;
      if (wearsOff) {
        for (const note of notes) if (!note.busy) note.scale = share;
        return;
      }
      puppet.picture = puppet.picture === 'up' ? 'down' : 'up';
      for (const note of notes) {
        note.stopRuns();
        note.scale = share;
      }
      if (bouncing) this.react(remark, 'more');
    };

    const dance = () => {
      this.right(puppet, 2.4);
      remark.active = false;
      this.sendHome(puppet);
      puppet.run(wait(0.2), bob(4, 45));
      puppet.picture = 'leaping';
      puppet.flip(['leaping', 'down', 'up', 'down'], { fps: 4, times: Infinity });
      for (const note of notes) {
        note.stopRuns();
        note.run(scaleTo(1, 0.2));
      }
      speaker.run(bob(4));
      speaker.life = 'hop';
      // The dress and the shoes dance along, with nobody in them.
      shoes.run(wait(0.4), hopTo(BELOW_DRESS, 0.5, { height: 110 }), bob(4, 30));
      dress.run(wait(0.9), () => {
        dress.picture = 'dancing';
        dress.x = BELOW_DRESS.x;
        dress.run(bob(4, 30));
        for (const garment of [dress, shoes]) garment.life = 'hop';
      });
    };

    for (const prop of [speaker, dress, shoes]) stir(prop);
    this.decoy([speaker, dress, shoes], 'tap');
    this.touch([speaker, dress, shoes], { on: 'press', silent: true }, sigh);
    this.drag(puppet, { within: 'middle' });
    this.touch(puppet, { on: 'move', when: () => !bouncing }, ({ way }) => {
      if (Math.abs(way.x) < Math.max(SWING, Math.abs(way.y))) return;
      puppet.picture = 'giddy';
      this.react(remark, 'noSwing', 2.5);
    });
    this.touch(puppet, { on: 'lift', silent: true }, ({ way }) => {
      if (Math.abs(way.y) >= LONG_PULL && Math.abs(way.x) < Math.abs(way.y) / 3) return dance();
      puppet.picture = 'limp';
      if (Math.abs(way.y) < Math.max(SWING, Math.abs(way.x))) return;
      this.react(remark, 'tooFew', 3);
      for (const note of notes) note.run(scaleTo(0.7, 0.2), scaleTo(0, 1.5));
    });
    this.touch(puppet, 'taken', () => {
      puppet.picture = 'limp';
    });
    this.rub(puppet, STROKES, { axis: 'y', longer: TREMBLE, progress: jiggle }, dance);
  }

  override update() {
    const { spring, puppet } = this;
    const [across, down] = [HOOK.x - puppet.x, HOOK.y - puppet.y - KNOT];
    spring.scaleY = Math.hypot(across, down) / spring.height;
    spring.rotation = (Math.atan2(across, down) * 180) / Math.PI;
  }
}
