import { bob, counter, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('用两条直线切月亮，最多能切成几块？', {
  space: picture('space', { y: 75 }),
  moon: picture({ whole: 'icon', cut: 'icon1' }, { x: -45, y: 75, life: 'float' }),
  rabbit: picture(
    { hungry: 'rabbit', pouting: 'rabbitPouting', cheering: 'rabbitCheering' },
    { x: 150, y: 55, life: 'float' },
  ),
  notRound: picture('notRound', { x: 85, y: 215, active: false }),
  pieceCount: counter(),
});

const PIECES = 6;
/** What two cuts make of a full moon. */
const PIECES_OF_A_DISC = 4;

/** "Into how many pieces, at most, do two straight lines cut this moon?" Answer 6: each also cuts off a tip. */
export class LevelSorn17_185 extends SornLevel.on(scene) {
  openTouch() {
    const { moon, rabbit, notRound, pieceCount } = this;
    this.answer(pieceCount, PIECES, {
      delay: 3.2,
      solved: () => {
        moon.picture = 'cut';
        rabbit.picture = 'cheering';
        rabbit.run(bob(3));
      },
      missed: () => {
        this.react(rabbit, 'pouting');
        if (Number(pieceCount.value) === PIECES_OF_A_DISC) this.showBriefly(notRound);
      },
    });
  }
}
