import { bob, levelScene, picture, Sorn13Level, spell, tile, wait } from '#kit';

const CHARACTERS = [...'大云宏鹏升墙展偷岭高水鸣鹰跳飞画山江非如'];
const COLUMNS = 5;

const scene = levelScene(
  { look: '观察下', tu: '图', rest: '组合成正确的成语' },
  {
    icon: picture(
      { proud: 'icon', startled: 'iconStartled', glad: 'iconHappy', launched: 'iconLaunched' },
      { y: 212, scale: 0.88, life: 'breathe' },
    ),
    slots: [-150, -50, 50, 150].map((x) => tile('bt', '', { x, y: 20 })),
    tiles: CHARACTERS.map((character, i) =>
      tile('bt', character, { x: 98 * (i % COLUMNS) - 196, y: -105 - 94 * Math.floor(i / COLUMNS) }),
    ),
  },
);

/** "Look at the picture and form the right idiom." The character that no tile has, 图, is a word of the question. */
export class LevelSorn13_64 extends Sorn13Level.on(scene) {
  /** Leaves time for the rocket to take off. */
  override win() {
    super.win(2.4);
  }

  openTouch() {
    const { tu, icon, slots, tiles } = this;
    spell(this, {
      on: 'press',
      tiles: [tu, ...tiles],
      slots,
      answers: ['大展宏图', '宏图大展'],
      shuffle: true,
      at: { x: 0, y: 20 },
      solved: () => icon.run('glad', bob(), wait(0.4), 'launched'),
    });
    this.touch(icon, { on: 'press', silent: true }, () => {
      this.react(icon, 'startled', 1);
      icon.runIfIdle(bob());
    });
  }
}
