import { bob, counter, levelScene, picture, SornLevel, spinAway, wobble } from '#kit';

const scene = levelScene('照这个规律，切4刀能得到几块饼？', {
  examples: picture('icon', { y: 255 }),
  pancake: picture('cutUp', { x: -88, y: -55 }),
  lid: picture('lid', { x: -88, y: -55, life: 'breathe' }),
  cook: picture(
    { smug: 'cook', puzzled: 'cookPuzzled', cheering: 'cookCheering' },
    { x: 160, y: -60, life: 'breathe' },
  ),
  pieceCount: counter(),
});

const PIECES = 11;

/** "By this pattern, how many pieces do four cuts give?" Answer 11: each cut adds one piece more than the last did. */
export class LevelSorn17_248 extends SornLevel.on(scene) {
  openTouch() {
    const { lid, cook, pieceCount } = this;
    this.answer(pieceCount, PIECES, {
      solved: () => {
        lid.run(spinAway({ x: 160, y: 110 }, 0.5));
        cook.picture = 'cheering';
        cook.run(bob());
      },
      missed: () => {
        this.react(cook, 'puzzled');
        lid.run(wobble(3));
      },
    });
  }
}
