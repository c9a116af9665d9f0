import { bob, hopBy, KaLevel, levelScene, moveBy, picture, scaleTo, set, spell, tile, together, wait } from '#kit';

const CHARACTERS = [...'十河食桥飞急人过假墙杖寝势跳废目狗不鸡忘'];
const COLUMNS = 5;

const scene = levelScene('小猪在干什么？猜一个成语', {
  gorge: picture('bg', { y: 170 }),
  dog: picture({ barking: 'dog', meowing: 'dogMeows' }, { x: -190, y: 140, life: 'shiver' }),
  bark: picture({ woof: 'bark', meow: 'meow' }, { x: -190, y: 215, life: 'sway' }),
  hen: picture('hen', { x: 195, y: 190, life: 'float' }),
  pig: picture({ crossing: 'pig', proud: 'pigProud', stunned: 'pigStunned' }, { y: 172, life: 'breathe' }),
  thought: picture({ none: null, noBark: 'noBark', pun: 'pun' }, { x: 25, y: 294 }),
  blanks: [-200, -106, -12, 82].map((x) => tile('slot', '', { x, y: -88 })),
  reset: picture('button', { x: 196, y: -88 }),
  tiles: CHARACTERS.map((text, i) =>
    tile('box', text, { x: 98 * (i % COLUMNS) - 196, y: -186 - 84 * Math.floor(i / COLUMNS) }),
  ),
});

/**
 * "What is the pig doing? Guess the idiom." It crosses a log and does not bark: 过木不汪, which sounds like 过目不忘, "seen
 * once, never forgotten". The dog and the hen suggest 鸡飞狗跳; only after a mistake, or a tap on an animal, the pig shows
 * that it keeps from barking.
 */
export class LevelKa9_86 extends KaLevel.on(scene) {
  /** Leaves time for the dog's lesson. */
  override win() {
    super.win(2.8);
  }

  openTouch() {
    const { dog, bark, hen, pig, thought, blanks, reset, tiles } = this;
    const keepQuiet = () => {
      thought.picture = 'noBark';
      dog.runIfIdle(hopBy({}, 0.4, { height: 30, hops: 2 }));
      hen.runIfIdle(hopBy({}, 0.4, { height: 30, hops: 2 }));
    };
    this.touch([dog, hen, pig], keepQuiet);
    const clear = spell(this, {
      tiles,
      slots: blanks,
      answers: ['过目不忘'],
      shuffle: true,
      at: { x: -59, y: -88 },
      solved: () => {
        pig.picture = 'proud';
        pig.run(bob(3, 16));
        thought.picture = 'pun';
        pig.run(wait(1.4), 'stunned');
        // The dog learns not to bark.
        dog.run(wait(1.4), 'meowing', set({ life: 'breathe' }));
        dog.run(wait(1.4), together(scaleTo(1.45, 0.2), moveBy({ x: 15, y: 14 }, 0.2)), bob());
        bark.run(wait(1.4), 'meow', moveBy({ x: 14, y: 46 }, 0.2));
      },
    });
    this.touch(tiles, 'lift', () => {
      if (!this.gameOver && blanks.every(({ caption }) => caption.text)) keepQuiet();
    });
    this.touch(reset, clear);
  }
}
