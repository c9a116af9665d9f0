import {
  area,
  bob,
  hide,
  hopBy,
  hopTo,
  label,
  levelScene,
  moveBy,
  picture,
  SornLevel,
  scaleTo,
  set,
  show,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const answer = (caption: string, x: number, y: number) =>
  picture('button', { x, y }, { caption: label(caption, { y: 3, fontSize: 36 }) });

const scene = levelScene('婚戒弄丢了，身后却多出一只“手”，怎么办？', {
  kitchen: picture('kitchen', { y: 60 }),
  glove: picture(
    'hand',
    { x: 160, y: -228, anchorY: 0, life: 'breathe' },
    {
      veil: picture('veil', { x: 0, y: 440, active: false }),
      heartbreak: picture({ broken: 'heartbreak', mended: 'heart' }, { x: 0, y: 370, active: false }),
    },
  ),
  washer: picture(
    { worried: 'girl', puzzled: 'washerPuzzled', sad: 'washerSad', glad: 'washerGlad' },
    { x: -120, y: 112, life: 'breathe' },
    { reach: area({ y: 10, width: 180, height: 240 }) },
  ),
  ringFound: picture('ringFound', { x: 0, y: 30, active: false, life: 'sway' }),
  basin: picture('basin', { x: -70, y: -102 }),
  duck: picture('duck', { x: -60, y: -20, life: 'float' }),
  bubbles: picture('bubbles', { x: 15, y: 190, life: 'float' }),
  ring: picture({ worn: 'ring1', held: 'ring2' }, { x: 188, y: 196 }),
  glint: picture('glint', { x: 205, y: 222, active: false, life: 'flicker' }),
  remark: picture(
    { none: null, waves: 'waves', myRing: 'myRing', idle: 'idle', stuck: 'stuck', alike: 'alike' },
    { x: -70, y: 262 },
  ),
  nobody: picture('nobody', { x: -70, y: 150, active: false }),
  found: picture('found', { x: -80, y: 300, active: false }),
  jilted: picture('jilted', { x: 60, y: 310, active: false }),
  marryMe: picture('marryMe', { x: 60, y: -90, active: false }),
  answers: [
    answer('A 热情挥手', -126, -325),
    answer('B 拔腿就跑', 126, -325),
    answer('C 请它洗碗', -126, -430),
    answer('D 躲起来装死', 126, -430),
  ],
});

/** How far the man ducks, in units. */
const DUCKS_BY = 170;

/**
 * "You have lost your wedding ring, and as you wash up there is one hand too many behind you. What do you do?" Drag its
 * ring to the man at the basin. The hand is his own rubber glove on a mop, and the ring came off with it. Taking him to
 * the ring does the same. The thin band glints after a wrong answer. The glove had thought that it was engaged.
 */
export class LevelSorn17_219 extends SornLevel.on(scene) {
  openTouch() {
    const { glove, washer, reach, duck, ring, ringFound, remark, found, jilted, heartbreak, glint } = this;
    const { nobody, answers, veil, marryMe } = this;
    const [wave, run, washUp] = answers;
    const find = () => {
      this.right(undefined, 3.4);
      ring.active = false;
      washer.picture = 'glad';
      ringFound.run(show(), wait(2), moveBy({ y: 70 }, 0.2));
      found.run(show(), wait(1.1), hide());
      jilted.run(wait(1.1), show(), wait(0.9), hide());
      // The rubber duck has long been in love with the rubber glove.
      const climb = together(hopTo({ x: 70, y: 15 }, 0.4, { height: 80 }), scaleTo({ x: -1.5, y: 1.5 }, 0.4));
      duck.run(wait(2), set({ z: 1 }), climb);
      marryMe.run(wait(2.4), show());
      veil.run(wait(2.4), show());
      heartbreak.run(wait(1.1), show(), wait(1.3), 'mended');
      glove.run(wait(1.1), turnTo(0, 0.2), wait(1.1), bob(2, 16));
    };
    this.decoy(answers, (_touch, chosen) => {
      this.react(washer, chosen === run ? 'sad' : 'puzzled');
      this.after(0.8, () => this.showBriefly(glint, 1.2));
      if (chosen === wave) {
        this.react(remark, 'waves');
        glove.run(wobble(4, 14));
      } else if (chosen === run) {
        this.react(remark, 'myRing');
        washer.runIfIdle(hopBy({ x: -45 }, 0.4, { height: 30, hops: 2 }), wait(0.3), moveBy({ x: 45 }, 0.4));
      } else if (chosen === washUp) {
        this.react(remark, 'idle');
        duck.run(bob(2, 60));
      } else {
        // He ducks behind the basin.
        washer.runIfIdle(moveBy({ y: -DUCKS_BY }, 0.2), wait(1.4), moveBy({ y: DUCKS_BY }, 0.3));
        this.showBriefly(nobody, 1.5);
        duck.run(bob());
      }
    });
    this.touch([glove, washer], { silent: true }, () => {
      glove.runIfIdle(wobble(2, 6));
      this.react(washer, 'puzzled');
    });
    this.touch(glove, 'move', () => this.react(remark, 'stuck'));
    // The glove itself stays on its mop, but who pulls it to him pulls the ring off.
    this.touch(glove, { on: 'lift', silent: true }, (touch) => touch.over(reach) && find());
    this.drag(ring, {
      to: reach,
      orBring: washer,
      tap: 'drop',
      oneFinger: true,
      picked: () => {
        this.play('click');
        ring.picture = 'held';
      },
      miss: 'home',
      missed: () => {
        ring.picture = 'worn';
        this.react(remark, 'alike');
      },
      hit: find,
    });
    this.touch(ring, 'taken', () => {
      ring.picture = 'worn';
    });
  }
}
