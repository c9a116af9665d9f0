import { bob, levelScene, moveTo, picture, Sorn13Level, spell, tile, wait } from '#kit';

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

/**
 * "Look at the picture and form the right idiom." The character that no tile has, 图, is a word of the question, or the
 * plan itself.
 */
export class LevelSorn13_64 extends Sorn13Level.on(scene) {
  /** Leaves time for the rocket to take off. */
  override win() {
    super.win(2.4);
  }

  openTouch() {
    const { tu, icon, slots, tiles } = this;
    const rejoice = () => {
      icon.run('glad', moveTo(icon.startPos, 0.2), bob(), wait(0.2), 'launched');
    };
    spell(this, {
      on: 'press',
      tiles: [tu, ...tiles],
      slots,
      answers: ['大展宏图', '宏图大展'],
      shuffle: true,
      at: { x: 0, y: 20 },
      solved: rejoice,
    });
    // The plan is a 图 itself: after the other three it may fill the gap.
    const complete = () => slots.map(({ caption }) => caption.text).join('') === '大展宏';
    const fillIn = () => {
      slots[3]!.caption.text = '图';
      this.right({ x: 0, y: 20 });
      rejoice();
    };
    const hold = () => {
      this.react(icon, 'startled', 1);
      icon.runIfIdle(bob());
    };
    icon.z = 1;
    this.drag(icon, {
      to: slots,
      fits: complete,
      tap: () => (complete() ? fillIn() : hold()),
      miss: 'home',
      missed: hold,
      hit: fillIn,
    });
  }
}
