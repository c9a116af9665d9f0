import {
  area,
  bob,
  EarlySorn17Level,
  hopTo,
  levelScene,
  offer,
  picture,
  place,
  scaleTo,
  set,
  shaken,
  wait,
} from '#kit';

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
    // The spring is a handle, too.
    { grip: area({ y: 441, width: 120, height: 198 }) },
  ),
  notes: [-165, 165].map((x) => picture('notes', { x, y: -20, scale: 0, life: 'float' })),
  remark: picture(
    { none: null, stiff: 'stiff', tooFew: 'tooFew', noSwing: 'noSwing', phone: 'phoneDances', encore: 'encore' },
    { x: -142, y: 35 },
  ),
});

/** How many strokes up and down set her dancing. */
const STROKES = 7;
/** Steps of the finger up to this length, in units, are no stroke. */
const TREMBLE = 3;
/** A pull to a side sets her swinging from this length on, in units. */
const SWING = 25;
/** Where the shoes dance, under the dress. */
const BELOW_DRESS = { x: 166, y: -322 };

/** "She longs to dance. Help her." Jiggle her up and down until she dances by herself: she is a puppet on a spring. */
export class LevelSorn17_149 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { speaker, dress, shoes, puppet, grip, notes, remark } = this;
    const jiggle = (share: number, wearsOff = false) => {
      for (const note of notes) note.scale = Math.sqrt(share);
      if (wearsOff) {
        puppet.picture = 'limp';
        if (remark.picture === 'none') this.react(remark, 'tooFew', 3);
      } else puppet.picture = puppet.picture === 'up' ? 'down' : 'up';
    };
    const dance = () => {
      this.right(puppet, 2.4);
      this.sendHome(puppet);
      puppet.run(wait(0.2), bob(4, 45));
      puppet.picture = 'leaping';
      puppet.flip(['leaping', 'down', 'up', 'down'], { fps: 4, times: Infinity });
      for (const note of notes) note.run(scaleTo(1, 0.2));
      remark.run(wait(1.2), 'encore', place({ x: -172, y: -112 }));
      speaker.run(set({ life: 'hop' }), bob(4));
      // The dress and the shoes dance along, with nobody in them.
      shoes.run(wait(0.4), hopTo(BELOW_DRESS, 0.5, { height: 110 }), set({ life: 'hop' }), bob(4, 30));
      dress.run(wait(0.9), 'dancing', place({ x: BELOW_DRESS.x }), set({ life: 'hop' }), bob(4, 30));
    };

    this.decoy([speaker, dress, shoes], 'tap', () => this.react(remark, 'stiff'));
    this.tilt(shaken({ progress: () => this.react(remark, 'phone') }), () => {});
    this.touch(grip, { on: 'press', silent: true, pass: true }, () => {});
    this.drag(puppet, {
      within: 'middle',
      tap: (touch) => {
        if (!touch.over(grip)) this.wrong(touch, 'click');
        offer(puppet);
      },
    });
    this.touch(puppet, 'move', ({ way }) => {
      if (Math.abs(way.x) < Math.max(SWING, Math.abs(way.y))) return;
      this.react(puppet, 'giddy', 1);
      this.react(remark, 'noSwing');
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
