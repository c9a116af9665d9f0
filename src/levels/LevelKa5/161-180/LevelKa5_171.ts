import { hopTo, KaLevel, layer, levelScene, meet, middleOf, type Node, picture, type Touch, wait, wobble } from '#kit';

const scene = levelScene('洒了一地果汁还偷着乐，给他上一课！', {
  kitchen: picture('kitchen', { y: -40 }),
  // Mum's own juice, which she spills at the end.
  mumsPuddle: picture('urine_1', { x: 150, y: -285, scale: 0.66, active: false }),
  mum: picture(
    { cross: 'role', toasting: 'mumToasting', spilling: 'mumSpilling', mopping: 'mumMopping' },
    { x: 160, y: -75, life: 'breathe' },
  ),
  shelf: picture('shelf', { x: -40, y: 118 }),
  // The mop's place at the end is measured from here.
  floor: layer(
    {
      puddle: picture('urine_1', { x: 0, y: -140 }),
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
          pointing: 'boyPointing',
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
  yourTurn: picture('yourTurn', { x: -75, y: 5, active: false }),
});

/** Where the boy holds the mop. */
const IN_HAND = { x: -80, y: 30 };
/** Where he hands it to mum. */
const IN_MUMS_HAND = { x: 92, y: 75 };

/**
 * "He has spilt juice all over the floor, and giggles. Teach him a lesson." Drag the mop onto the puddle: who spills
 * may mop. Then mum drinks to the clean floor, and spills hers, and he hands her the mop. Presents only please him.
 */
export class LevelKa5_171 extends KaLevel.on(scene) {
  openTouch() {
    const { mumsPuddle, mum, yourTurn, puddle, shine, boy, chicken, game, car, mop } = this;
    /** What the boy does with each present. */
    const joys = new Map<Node, 'feasting' | 'gaming' | 'playing'>([
      [chicken, 'feasting'],
      [game, 'gaming'],
      [car, 'playing'],
    ]);
    const mopUp = (touch: Touch) => {
      this.right(touch, 3.2);
      this.put(mop, IN_HAND);
      puddle.active = false;
      shine.active = true;
      boy.picture = 'mopping';
      mum.picture = 'toasting';
      mum.run(wait(1.3), () => {
        mum.picture = 'spilling';
        mumsPuddle.active = true;
        boy.picture = 'gloating';
        shine.active = false;
      });
      // Who spills may mop, says the expert.
      this.after(2, () => {
        mop.run(hopTo(IN_MUMS_HAND, 0.3, { height: 40 }), () => {
          mum.picture = 'mopping';
          boy.picture = 'pointing';
          yourTurn.active = true;
        });
      });
    };
    this.drag([chicken, game, car, mop], {
      fits: () => meet(mop, puddle),
      hit: mopUp,
      missed: (_touch, thing) => {
        const joy = joys.get(thing);
        if (!joy || !meet(thing, boy)) return this.react(boy, 'rewarded');
        this.react(boy, joy);
        this.flash(thing, { active: false });
        mum.runIfIdle(wobble(2));
      },
    });
    // Scolding only amuses him.
    const scold = () => {
      this.react(boy, 'gloating');
      mum.runIfIdle(wobble(2));
    };
    this.touch([mum, puddle], 'lift', scold);
    this.drag(boy, {
      to: mop,
      by: () => middleOf(boy, 0.5),
      tap: scold,
      miss: 'home',
      missed: scold,
      hit: (touch) => {
        this.sendHome(boy, 0.2);
        mopUp(touch);
      },
    });
  }
}
