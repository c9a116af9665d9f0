import {
  bob,
  eased,
  KaLevel,
  levelScene,
  meet,
  middleOf,
  moveTo,
  type Node,
  picture,
  stir,
  type Touch,
  wobble,
} from '#kit';

const scene = levelScene('哪只猴子与众不同？', {
  desert: picture('desert', { y: -40 }),
  cloud: picture('cloud', { y: 100, life: 'float' }),
  monkeys: [-155, 0, 155].map((x) =>
    picture(
      {
        sitting: 'orang_utan_1',
        teasing: 'monkeyTeasing',
        trapped: 'orang_utan_2',
        laughing: 'monkeyLaughing',
        old: 'monkeyOld',
        oldTrapped: 'oldTrapped',
      },
      { x, y: -300, life: 'breathe' },
    ),
  ),
  mountain: picture('mountain', { y: 200, life: 'float' }),
  years: picture('years', { y: 98, active: false }),
  cryForHelp: picture({ master: 'cryForHelp', jam: 'jam' }, { y: -75, active: false }),
});

/** The shares of their widths, about their middles, with which the mountain and a monkey have to overlap. */
const CORE_SHARE = { mountain: 0.4, monkey: 0.55 };
/** The mountain's y once it rests on a monkey. */
const LANDED_Y = -240;
/** The share of a monkey's x at which the mountain lands on it, so that it stays within the frame. */
const INWARD = 0.88;

/**
 * "Which monkey is not like the others?" Drop the mountain on any of them: all three are alike until one lies under it,
 * as the Monkey King of the old tale did for 500 years.
 */
export class LevelKa9_78 extends KaLevel.on(scene) {
  openTouch() {
    const { cloud, monkeys, mountain, cryForHelp, years } = this;
    const isUnderMountain = (monkey: Node) =>
      meet(middleOf(monkey, CORE_SHARE.monkey, 1), middleOf(mountain, CORE_SHARE.mountain, 1));

    const trap = (chosen: (typeof monkeys)[number], touch: Touch) => {
      for (const monkey of monkeys) {
        monkey.picture = monkey === chosen ? 'trapped' : 'laughing';
        monkey.z = 1;
        if (monkey !== chosen) monkey.run(bob(4));
      }
      mountain.life = undefined;
      const x = chosen.x * INWARD;
      chosen.x = x;
      mountain.run(eased(moveTo({ x, y: LANDED_Y }, 0.15), 'in'));
      cryForHelp.x = x;
      cryForHelp.active = true;
      this.right(touch, 3);
      // The long wait passes in a moment.
      this.after(1.5, () => {
        years.active = true;
        cloud.life = undefined;
        for (const monkey of monkeys) monkey.picture = monkey === chosen ? 'oldTrapped' : 'old';
        cryForHelp.picture = 'jam';
      });
    };

    stir(cloud);
    const tease = () => {
      for (const monkey of monkeys) this.react(monkey, 'teasing', 0.8);
    };
    this.decoy(monkeys, 'tap', tease);
    // A monkey may also go up to the mountain, and comes down with it.
    this.drag(monkeys, {
      to: mountain,
      tap: 'nothing',
      miss: 'home',
      missed: tease,
      hit: (touch, monkey) => {
        this.sendHome(monkey);
        trap(monkey, touch);
      },
    });
    this.drag(mountain, {
      drop: (touch) => {
        const chosen = monkeys.find(isUnderMountain);
        if (chosen) {
          trap(chosen, touch);
          return;
        }
        this.reject(touch, mountain);
        mountain.run(wobble(1));
      },
    });
  }
}
