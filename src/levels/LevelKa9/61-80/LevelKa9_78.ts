import { bob, eased, KaLevel, levelScene, meet, middleOf, moveTo, picture, set, show, wait, wobble } from '#kit';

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

/** The share of the mountain's width, about its middle, that chooses a monkey where it overlaps several. */
const PEAK = 0.2;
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

    this.touch(cloud, () => cloud.runIfIdle(wobble()));
    const tease = () => {
      for (const monkey of monkeys) this.react(monkey, 'teasing', 0.8);
    };
    this.decoy(monkeys, tease);
    this.drag(mountain, {
      to: monkeys,
      missed: tease,
      hit: (touch, _mountain, outermost) => {
        this.right(touch, 3);
        const chosen = monkeys.find((monkey) => meet(monkey, middleOf(mountain, PEAK, 1))) ?? outermost;
        const x = chosen.x * INWARD;
        chosen.x = x;
        mountain.run(set({ life: undefined }), eased(moveTo({ x, y: LANDED_Y }, 0.15), 'in'));
        // The long wait passes in a moment.
        for (const monkey of monkeys) {
          monkey.z = 1;
          if (monkey === chosen) monkey.run('trapped', wait(1.5), 'oldTrapped');
          else monkey.run('laughing', bob(4), wait(0.3), 'old');
        }
        cryForHelp.run(set({ x, active: true }), wait(1.5), 'jam');
        cloud.run(wait(1.5), set({ life: undefined }));
        years.run(wait(1.5), show());
      },
    });
  }
}
