import {
  bob,
  fadeTo,
  grid,
  hide,
  hopBy,
  hopTo,
  label,
  layer,
  levelScene,
  pickInOrder,
  picture,
  place,
  SornLevel,
  show,
  shuffled,
  tile,
  wait,
} from '#kit';

/** The idioms, each with what the owl says when it is cleared. */
const REMARKS = {
  返璞归真: '学问归零？不要！',
  时光荏苒: '我又老了一秒！',
  助人为乐: '那帮我挠挠背？',
  盲人摸象: '大象说：好痒！',
  前赴后继: '别挤，排好队！',
  随心所欲: '那我先睡会儿！',
  千军万马: '谁来喂草呀？',
};
const IDIOMS = Object.keys(REMARKS) as (keyof typeof REMARKS)[];
const CHARACTERS = [...IDIOMS.join('')];

/** The x from which an idiom's animals trot over the board to the other side, in units. */
const OFF_STAGE = 560;

const scene = levelScene('成语消消乐：四个字凑一个成语', {
  answers: picture(
    'scroll',
    { y: 35, scale: 0.95, opacity: 0 },
    { list: label(IDIOMS.join('\n'), { fontSize: 62, lineHeight: 86 }) },
  ),
  board: layer({ tiles: CHARACTERS.map(() => tile({ plain: 'bt1', picked: 'bt2' }, '', { fontSize: 56 })) }, { y: 30 }),
  owl: picture(
    { waiting: 'owlWaiting', dizzy: 'owlDizzy', cheering: 'owlCheering', napping: 'owlNapping' },
    { x: -165, y: -400, life: 'breathe' },
  ),
  herd: picture({ elephant: 'elephant', horses: 'horses' }, { x: OFF_STAGE, y: -40, active: false }),
  slate: picture(
    'slate',
    { x: 75, y: -385 },
    { remark: label('来，考考你！', { y: 27, fontSize: 32 }), progress: label('还剩7个', { y: -7, fontSize: 28 }) },
  ),
});

/** As soon as only so many idioms are left, their tiles line up by themselves. */
const IMPATIENT = 2;
/** The seconds for which four picked tiles stand before they are judged. */
const JUDGING = 0.15;

/**
 * "Clear the idioms: four characters make one." Pick the characters of each idiom, in any order. The elephant and the
 * horses of two idioms trot past.
 */
export class LevelSorn17_234 extends SornLevel.on(scene) {
  override onLoad() {
    super.onLoad();
    grid(this.tiles, { columns: 4, stepX: 112, stepY: 98 });
  }

  openTouch() {
    const { answers, board, tiles, owl, herd, remark, progress } = this;
    for (const [i, character] of shuffled(CHARACTERS).entries()) tiles[i]!.caption.text = character;

    /** The animals of an idiom trot over the board. */
    const parade = (animals: 'elephant' | 'horses') => {
      herd.picture = animals;
      herd.runAs(
        'parade',
        place({ x: OFF_STAGE, y: -40 }),
        show(),
        hopBy({ x: -2 * OFF_STAGE }, 1.8, { height: 40, hops: 6 }),
        hide(),
      );
    };
    /** The last tiles can't wait, and line up in the middle, an idiom in each row. */
    const lineUp = (rest: typeof tiles) => {
      const loose = new Set(rest);
      const left = IDIOMS.filter((idiom) =>
        [...idiom].every((one) => rest.some(({ caption }) => caption.text === one)),
      );
      for (const [row, idiom] of left.entries())
        for (const [column, character] of [...idiom].entries()) {
          const tile = [...loose].find(({ caption }) => caption.text === character)!;
          loose.delete(tile);
          tile.run(hopTo({ x: 112 * column - 168, y: 49 - 98 * row }, 0.9, { height: 90, hops: 3 }));
        }
    };
    const clearIdiom = (idiom: keyof typeof REMARKS) => {
      for (const picked of picks.things) picked.active = false;
      const rest = tiles.filter(({ active }) => active);
      remark.text = REMARKS[idiom];
      progress.text = `还剩${rest.length / 4}个`;
      owl.run(bob(1));
      if (idiom === '盲人摸象') parade('elephant');
      if (idiom === '千军万马') parade('horses');
      if (idiom === '随心所欲') this.react(owl, 'napping', 2.5);
      if (rest.length === 4 * IMPATIENT) {
        remark.text = '自己排好队了！';
        lineUp(rest);
      }
      // Wave upon wave, the tiles press forward.
      else if (idiom === '前赴后继')
        for (const [i, tile] of rest.entries()) tile.run(wait(0.05 * i), hopBy({}, 0.35, { height: 45 }));
      if (rest.length > 0) return;
      this.right(board, 2);
      herd.runAs('parade', hide());
      answers.run(fadeTo(255, 0.3));
      owl.picture = 'cheering';
      remark.text = '状元就是你！';
      progress.text = '其实我只认得六个';
    };
    const judge = () => {
      const characters = picks.things.map(({ caption }) => caption.text);
      const found = IDIOMS.find((idiom) => [...idiom].every((one) => characters.includes(one)));
      if (found) clearIdiom(found);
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
      full: () => this.after(JUDGING, judge),
    });
  }
}
