import { bob, grid, KaLevel, layer, levelScene, picture, row, spell, tile, wobble } from '#kit';

/** The characters of five idioms. */
const CHARACTERS = [...'自强不息励精图治恭喜发财努力奋斗精益求精'];
const ANSWER = '发奋图强';

/** Where the pig stands in the end, as pink as the wall behind it. */
const BEFORE_THE_WALL = 48;

const scene = levelScene('看图猜一个谐音成语', {
  yard: picture('bg', { y: 205 }),
  pinkWall: picture('pinkWall', { x: 85, y: 210, active: false }),
  pig: picture({ painting: 'pig', splashed: 'pigSplashed', proud: 'pigProud' }, { x: -110, y: 180, life: 'breathe' }),
  duck: picture(
    { handing: 'duck', laughing: 'duckLaughing', painted: 'duckPainted' },
    { x: 192, y: 150, life: 'breathe' },
  ),
  pun: picture('pun', { x: -162, y: 215, active: false }),
  notAWall: picture('notAWall', { x: 150, y: 318, active: false }),
  rightTiles: picture('rightTiles', { x: 88, y: 325, active: false }),
  answerRow: layer({ slots: [0, 1, 2, 3].map(() => tile('box', '')) }, { x: -64, y: -18 }),
  resetButton: picture('button', { x: 198, y: -18 }),
  board: layer({ tiles: CHARACTERS.map((character) => tile('box', character)) }, { y: -268 }),
});

/**
 * "Guess the idiom that sounds like the picture." Spell 发奋图强, "work hard to grow strong": it sounds nearly like 发粉涂墙,
 * "hand out pink and paint the wall".
 */
export class LevelKa9_57 extends KaLevel.on(scene) {
  openTouch() {
    const { pinkWall, pig, duck, pun, notAWall, rightTiles, answerRow, slots, resetButton, tiles } = this;
    row(slots, 6);
    grid(tiles, { columns: 5, stepX: 100, stepY: 92 });
    const clear = spell(this, {
      tiles,
      slots,
      answers: [ANSWER],
      shuffle: true,
      at: answerRow,
      solved: () => {
        pig.picture = 'proud';
        pig.x = BEFORE_THE_WALL;
        pig.run(bob());
        pinkWall.active = true;
        pun.active = true;
        duck.run('painted', bob(2, 20));
        notAWall.active = true;
      },
    });
    this.touch(resetButton, clear);
    const splash = () => {
      this.react(pig, 'splashed');
      this.react(duck, 'laughing');
      pig.runIfIdle(wobble());
    };
    this.touch([pig, duck], splash);
    this.touch(tiles, 'lift', () => {
      const spelt = slots.map(({ caption }) => caption.text);
      if (spelt.every(Boolean)) splash();
      if ([...ANSWER].every((character) => spelt.includes(character))) this.showBriefly(rightTiles);
    });
  }
}
