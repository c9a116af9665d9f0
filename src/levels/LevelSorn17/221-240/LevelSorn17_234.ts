import {
  bob,
  fadeTo,
  grid,
  hopTo,
  label,
  layer,
  levelScene,
  pickInOrder,
  picture,
  SornLevel,
  shuffled,
  tile,
} from '#kit';

const IDIOMS = ['返璞归真', '时光荏苒', '助人为乐', '盲人摸象', '前赴后继', '随心所欲', '千军万马'];
const CHARACTERS = [...IDIOMS.join('')];

const scene = levelScene('成语消消乐：四个字凑一个成语', {
  answers: picture(
    'scroll',
    { y: 35, scale: 0.95, opacity: 0 },
    { list: label(IDIOMS.join('\n'), { fontSize: 62, lineHeight: 86 }) },
  ),
  board: layer({ tiles: CHARACTERS.map(() => tile({ plain: 'bt1', picked: 'bt2' }, '', { fontSize: 56 })) }, { y: 30 }),
  owl: picture(
    { waiting: 'owlWaiting', dizzy: 'owlDizzy', cheering: 'owlCheering' },
    { x: -165, y: -400, life: 'breathe' },
  ),
  slate: picture('slate', { x: 75, y: -372 }, { remark: label('还剩7个', { y: 10, fontSize: 34 }) }),
});

/** The seconds for which four picked tiles stand before they are judged, unless the player picks on. */
const JUDGING = 0.15;

/**
 * "Clear the idioms: four characters make one." Pick the characters of each idiom, in any order. The last four can't wait,
 * and line up by themselves.
 */
export class LevelSorn17_234 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    grid(this.tiles, { columns: 4, stepX: 112, stepY: 98 });
  }

  openTouch() {
    const { answers, board, tiles, owl, remark } = this;
    for (const [i, character] of shuffled(CHARACTERS).entries()) tiles[i]!.caption.text = character;

    const clearIdiom = () => {
      for (const picked of picks.things) picked.active = false;
      const rest = tiles.filter(({ active }) => active);
      owl.run(bob(1));
      if (rest.length > 4) {
        remark.text = `好！还剩${rest.length / 4}个`;
        return;
      }
      this.right(board, 2.6);
      remark.text = '它们自己来！';
      const order = IDIOMS.map((idiom) => rest.map(({ caption }) => idiom.indexOf(caption.text)));
      const places = order.find((one) => !one.includes(-1)) ?? [];
      for (const [i, tile] of rest.entries()) {
        tile.z = 1;
        tile.picture = 'picked';
        tile.run(hopTo({ x: 112 * places[i]! - 168, y: 0 }, 0.9, { height: 90, hops: 3 }), bob(1));
      }
      this.after(1.6, () => {
        for (const tile of rest) tile.active = false;
        owl.picture = 'cheering';
        remark.text = '状元就是你！';
        answers.run(fadeTo(255, 0.3));
      });
    };
    let stopWaiting = () => {};
    const judge = () => {
      const characters = picks.things.map(({ caption }) => caption.text);
      if (IDIOMS.some((idiom) => [...idiom].every((one) => characters.includes(one)))) clearIdiom();
      else {
        for (const picked of picks.things) picked.picture = 'plain';
        remark.text = `${characters.join('')}？？`;
        this.react(owl, 'dizzy', 1);
        this.wrong(board);
      }
      picks.clear();
    };
    const picks = pickInOrder(this, tiles, {
      count: 4,
      picked: (picked) => {
        picked.picture = 'picked';
      },
      full: () => {
        stopWaiting = this.after(JUDGING, judge);
      },
    });
    // Who picks on at speed loses no touch: four picked tiles are then judged at once.
    this.touch(tiles, { on: 'press', silent: true, when: () => picks.things.length === 4 }, () => {
      stopWaiting();
      judge();
    });
  }
}
