import { hopTo, levelScene, picture, SornLevel, scaleTo, show, spell, tile, wait, wobble } from '#kit';

const TILES_IN_A_ROW = 5;

const scene = levelScene('羊来了！猜一种水果', {
  farm: picture('farm', { y: 160 }),
  tufts: [-45, -118, -190].map((x) => picture('grass', { x, y: -25, anchorY: 0, life: 'sway' })),
  strawberry: picture({ ripe: 'strawberry', scared: 'strawberryScared' }, { x: 140, y: -25, anchorY: 0, scale: 0 }),
  sheep: picture(
    { hungry: 'sheep', puzzled: 'sheepPuzzled', chewing: 'sheepChewing' },
    { x: 115, y: 72, life: 'breathe' },
  ),
  allGone: picture('allGone', { x: -100, y: 225, active: false }),
  surname: picture('surname', { x: 150, y: 185, active: false }),
  slots: [-60, 60].map((x) => tile('line', '', { x, y: -135, fontSize: 60 })),
  tiles: [...'芒瓜菠草西榴莓果萝莲'].map((text, i) =>
    tile('frame', text, { x: 100 * (i % TILES_IN_A_ROW) - 200, y: i < TILES_IN_A_ROW ? -270 : -375 }),
  ),
});

/** "The sheep has come! Guess a fruit." Spell 草莓, strawberry: it sounds like 草没, "the grass is gone". */
export class LevelSorn17_278 extends SornLevel.on(scene) {
  /** Leaves time for the ending. */
  override win() {
    super.win(2.6);
  }

  openTouch() {
    const { tufts, strawberry, sheep, allGone, surname, slots, tiles } = this;
    const graze = () => {
      const toGrass = hopTo({ x: -110 }, 0.6, { height: 24, hops: 3 });
      sheep.run('chewing', toGrass, wait(0.8), 'hungry', hopTo({ x: -50 }, 0.4, { height: 24 }));
      for (const [i, tuft] of tufts.entries()) tuft.run(wait(0.2 * i), scaleTo(0, 0.15));
      allGone.run(wait(0.6), show());
      strawberry.run(wait(0.6), scaleTo(1, 0.2), wait(0.6), 'scared', wobble(3, 6));
      surname.run(wait(1.4), show());
    };

    this.touch(sheep, { on: 'lift', silent: true }, () => {
      this.react(sheep, 'chewing', 1);
      for (const tuft of tufts) tuft.runIfIdle(wobble(2, 6));
    });
    spell(this, { on: 'release', tiles, slots, answers: ['草莓'], reuse: true, clearSeconds: 0.3, solved: graze });
    this.touch(tiles, { silent: true }, () => {
      if (slots.every(({ caption }) => caption.text !== '')) this.react(sheep, 'puzzled');
    });
  }
}
