import {
  KaLevel,
  layer,
  levelScene,
  meet,
  type Node,
  outlinesMeet,
  picture,
  show,
  type Touch,
  wait,
  wobble,
} from '#kit';

/** The outline of the puddle, without the corners beside that. */
const PUDDLE = [
  [-150, 0],
  [-100, 32],
  [100, 32],
  [150, 0],
  [100, -35],
  [-100, -35],
] as const;

const scene = levelScene('洒了一地果汁还偷着乐，给他上一课！', {
  kitchen: picture('kitchen', { y: -40 }),
  mum: picture({ cross: 'role', toasting: 'mumToasting' }, { x: 160, y: -75, life: 'breathe' }),
  shelf: picture('shelf', { x: -40, y: 118 }),
  // The mop's place at the end is measured from here.
  floor: layer(
    {
      puddle: picture('urine_1', { x: 0, y: -140, outline: PUDDLE }),
      shine: picture('light', { x: 70, y: -120, active: false, life: 'flicker' }),
      boy: picture(
        {
          giggling: 'boy',
          rewarded: 'boyRewarded',
          feasting: 'boyFeasting',
          gaming: 'boyGaming',
          playing: 'boyPlaying',
          mopping: 'boyMopping',
          gloating: 'boyGloating',
          guarding: 'boyGuarding',
        },
        { x: 8, y: 10, life: 'breathe' },
      ),
      chicken: picture('chicken', { x: -170, y: 412 }),
      game: picture('game', { x: -40, y: 407 }),
      car: picture('car', { x: 85, y: 404 }),
      mop: picture('strip', { x: -205, y: 112 }),
    },
    { y: -232 },
  ),
  careful: picture('careful', { x: -75, y: 5, active: false }),
});

/** Where the boy holds the mop. */
const IN_HAND = { x: -80, y: 30 };

/**
 * "He has spilt juice all over the floor, and giggles. Teach him a lesson." Drag the mop onto the puddle: who spills
 * may mop. Once the floor is clean, nobody guards it better than he. Presents only please him.
 */
export class LevelKa5_171 extends KaLevel.on(scene) {
  openTouch() {
    const { mum, careful, puddle, shine, boy, chicken, game, car, mop } = this;
    /** What the boy does with each present. */
    const joys = new Map<Node, 'feasting' | 'gaming' | 'playing'>([
      [chicken, 'feasting'],
      [game, 'gaming'],
      [car, 'playing'],
    ]);
    const mopUp = (touch: Touch) => {
      this.right(touch, 2.8);
      this.put(mop, IN_HAND);
      puddle.active = false;
      shine.active = true;
      boy.run('mopping', wait(1.4), 'guarding');
      // Mum comes with a glass of juice.
      mum.run(wait(0.8), 'toasting');
      careful.run(wait(1.4), show());
    };
    this.drag([chicken, game, car, mop], {
      fits: () => outlinesMeet(mop, puddle),
      hit: mopUp,
      missed: (_touch, thing) => {
        const joy = joys.get(thing);
        if (!joy || !meet(thing, boy)) return this.react(boy, 'rewarded');
        this.react(boy, joy);
        this.flash(thing, { opacity: 0 });
        mum.runIfIdle(wobble(2));
      },
    });
    // Scolding only amuses him.
    this.touch([mum, puddle, boy], 'lift', () => {
      this.react(boy, 'gloating');
      mum.runIfIdle(wobble(2));
    });
  }
}
