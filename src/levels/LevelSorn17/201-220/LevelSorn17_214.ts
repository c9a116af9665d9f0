import {
  counter,
  hide,
  levelScene,
  moveTo,
  type Node,
  picture,
  SornLevel,
  scaleTo,
  show,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('小明1分钟能剪5个指甲，5分钟能给自己剪几个？', {
  bedroom: picture('bedroom', { y: 75 }),
  boy: picture({ calm: 'icon', shocked: 'boyShocked', sly: 'boySly', proud: 'boyProud' }, { y: 45, springy: false }),
  hands: [-1, 1].map((side) =>
    picture(
      { long: 'hand', clipped: 'handClipped' },
      { x: 172 * side, y: 75, scaleX: side, anchorY: 0.1, life: 'sway' },
    ),
  ),
  feet: [-1, 1].map((side) =>
    picture(
      { socked: 'footSocked', long: 'foot', clipped: 'footClipped' },
      { x: 135 * side, y: -175, scaleX: side, anchorY: 0.1, life: 'sway' },
    ),
  ),
  socks: [-1, 1].map((side) => picture('sock', { x: 135 * side, y: -130, scaleX: side, active: false })),
  clippers: picture('clippers', { y: -170 }),
  fives: [
    picture('five', { x: -178, y: 130, scale: 0 }),
    picture('five', { x: 178, y: 130, scale: 0 }),
    picture('five', { x: -135, y: -135, scale: 0 }),
    picture('five', { x: 135, y: -135, scale: 0 }),
  ],
  clippings: picture('clippings', { y: 360, active: false }),
  remark: picture({ none: null, tooMany: 'tooMany', tooFew: 'tooFew', done: 'done' }, { y: 300 }),
  nailCount: counter(),
});

const NAILS = 20;

/**
 * "He clips 5 nails a minute. How many of his own can he clip in 5 minutes?" Answer 20: he has no more, toes included.
 */
export class LevelSorn17_214 extends SornLevel.on(scene) {
  openTouch() {
    const { boy, hands, feet, socks, clippers, fives, clippings, remark, nailCount } = this;
    /** Lets the sock fly off a foot that still has one. */
    const bare = (limb: Node) => {
      for (const [i, foot] of feet.entries()) {
        if (foot !== limb || foot.picture !== 'socked') continue;
        foot.picture = 'long';
        const sock = socks[i]!;
        sock.active = true;
        sock.run(together(moveTo({ x: 360 * sock.scaleX, y: 260 }, 0.7), turnBy(540, 0.7)), hide());
      }
    };
    const countThemUp = () => {
      for (const foot of feet) bare(foot);
      for (const [i, five] of fives.entries()) {
        five.stopRuns();
        five.run(wait(0.15 * i), scaleTo(1, 0.15));
      }
      for (const limb of [...hands, ...feet]) limb.picture = 'clipped';
      remark.picture = 'done';
      // What was clipped has to come down somewhere.
      clippings.run(wait(0.9), show(), moveTo({ y: 205 }, 0.3));
      boy.run('proud', wait(1.2), 'shocked');
    };
    const object = () => {
      const over = Number(nailCount.value) > NAILS;
      this.react(remark, over ? 'tooMany' : 'tooFew');
      this.react(boy, over ? 'shocked' : 'sly');
      if (!over) for (const foot of feet) foot.run(wobble(3));
    };

    this.touch(boy, { silent: true }, () => this.react(boy, 'sly'));
    this.touch([...hands, ...feet], { silent: true }, (_touch, limb) => {
      bare(limb);
      limb.run(wobble());
    });
    // Whoever clips some nails sees how many there are.
    const limbs: Node[] = [...hands, ...feet];
    this.drag(clippers, {
      to: limbs,
      tap: 'offer',
      miss: 'home',
      hit: (_touch, _clippers, limb) => {
        const five = fives[limbs.indexOf(limb)]!;
        bare(limb);
        this.sendHome(clippers, 0.2);
        five.runIfIdle(scaleTo(1, 0.15), wait(1.2), scaleTo(0, 0.15));
        this.react(boy, 'sly', 1.2);
      },
    });
    this.answer(nailCount, NAILS, { delay: 2.3, solved: countThemUp, missed: object });
  }
}
