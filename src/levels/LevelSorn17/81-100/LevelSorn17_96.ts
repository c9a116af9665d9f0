import {
  bob,
  EarlySorn17Level,
  levelScene,
  meet,
  middleOf,
  type Node,
  picture,
  row,
  set,
  show,
  wait,
  wobble,
} from '#kit';

const looks = (junk: string) => ({ shut: 'box1', junk, gold: 'box2' });

const scene = levelScene('', {
  seabed: picture('seabed', { y: -40 }),
  bubbles: picture('bubbles', { x: -160, y: 220, life: 'float' }),
  shark: picture(
    { hoping: 'shark', disgusted: 'sharkDisgusted', rich: 'sharkRich', biting: 'sharkBiting', gappy: 'sharkGappy' },
    { x: 60, y: 185, life: 'float' },
  ),
  chests: [
    picture(looks('boxBoot'), { x: -122, y: -312 }),
    picture(looks('boxSock'), { x: 122, y: -312 }),
    picture(looks('boxDuck'), { y: -55 }),
  ],
  gleam: picture('gleam', { active: false, life: 'flicker' }),
  realGold: picture('realGold', { x: 10, y: 310, active: false }),
  question: picture({ asked: 'text1', solved: 'solved' }, { y: 430 }),
  coins: picture('text2', { y: 430 }),
});

/** How far above a chest's middle the word comes to lie, so that the chest's front stays free to be tapped. */
const LID = 78;

/**
 * "Make a chest open on gold coins." Drag the word "金币" onto a chest, then tap it: only what goes in can come out. The
 * shark bites a coin to see whether it is real.
 */
export class LevelSorn17_96 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { shark, chests, gleam, realGold, question, coins } = this;
    const filled = new Set<Node>();
    row([question, coins], -20);

    this.drag(coins, {
      to: chests,
      by: () => middleOf(coins, 0.6), // without the empty margin, which makes the word easy to take
      // On a lid the word takes the taps that are meant for the chest, which then calls attention to itself.
      tap: () => {
        if (filled.size === 0) coins.runIfIdle(bob());
        for (const chest of filled) if (meet(coins, chest)) chest.runIfIdle(wobble(3, 4));
      },
      hit: (_touch, _coins, target) => {
        const chest = chests.find((one) => one === target)!;
        filled.add(chest);
        this.put(coins, { x: chest.x, y: chest.y + LID });
        chest.run(wobble(3, 4));
        gleam.position = { x: chest.x + 40, y: chest.y - 15 };
        gleam.active = true;
      },
    });
    this.touch(shark, { on: 'lift', silent: true }, () => shark.runIfIdle(bob()));
    this.touch(chests, (touch, chest) => {
      if (!filled.has(chest)) {
        this.wrong(touch);
        this.react(chest, 'junk');
        this.react(shark, 'disgusted');
        return;
      }
      this.right(touch, 2.8);
      coins.active = false;
      question.run('solved', set({ x: 0 }));
      chest.picture = 'gold';
      gleam.position = { x: chest.x + 50, y: chest.y + 70 };
      shark.run('rich', bob(), wait(0.3), 'biting', wait(0.6), 'gappy', wobble());
      realGold.run(wait(1.4), show());
    });
  }
}
