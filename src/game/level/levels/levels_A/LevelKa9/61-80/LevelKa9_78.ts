import { KaLevel, levelScene, meet, middleOf, type Node, picture } from '#kit';

const scene = levelScene('哪只猴子与众不同？', {
  hills: picture('hills', { y: -20 }),
  monkeys: [-140, 0, 140].map((x) =>
    picture({ standing: 'orang_utan_1', trapped: 'orang_utan_2', laughing: 'monkeyLaughing' }, { x, y: -225 }),
  ),
  mountain: picture('mountain', { y: 130 }),
  cryForHelp: picture('cryForHelp', { active: false }),
});

/** The shares of their widths, about their middles, with which the mountain and a monkey have to overlap. */
const CORE_SHARE = { mountain: 0.3, monkey: 0.5 };

/**
 * "Which monkey is not like the others?" Drop the mountain on any of them: all three are alike until one lies under
 * it, as the Monkey King of the old tale did for 500 years.
 */
export class LevelKa9_78 extends KaLevel.on(scene) {
  openTouch() {
    const { monkeys, mountain, cryForHelp } = this;
    const isUnderMountain = (monkey: Node) =>
      meet(middleOf(monkey, CORE_SHARE.monkey, 1), middleOf(mountain, CORE_SHARE.mountain, 1));
    this.decoy(monkeys);
    this.drag(mountain, {
      drop: (touch) => {
        const chosen = monkeys.find(isUnderMountain);
        if (!chosen) return this.reject(touch, mountain);
        for (const monkey of monkeys) {
          monkey.picture = monkey === chosen ? 'trapped' : 'laughing';
          monkey.z = 1;
        }
        this.put(mountain, { x: chosen.x, y: -172 });
        cryForHelp.position = { x: chosen.x, y: -24 };
        cryForHelp.active = true;
        this.right(touch, 1.55);
      },
    });
  }
}
