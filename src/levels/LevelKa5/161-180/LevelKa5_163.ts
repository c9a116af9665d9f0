import { area, eased, forever, INK, inTurn, KaLevel, levelScene, moveTo, picture, RED, wait, wobble } from '#kit';

const scene = levelScene('', {
  // The stage can hide them.
  firstLine: picture('title_1', { y: 444, tint: INK }),
  secondLine: picture('title_2', { y: 396 }),
  stage: picture('stage', { y: -40 }),
  squares: [
    picture({ calm: 'square_1', laughing: 'square1Laughing' }, { x: -104, y: -118, life: 'breathe' }),
    picture({ calm: 'square_2', laughing: 'square2Laughing' }, { x: 104, y: -118, life: 'breathe' }),
    picture({ calm: 'square_3', laughing: 'square3Laughing' }, { x: 0, y: 88, life: 'breathe' }),
    picture({ calm: 'square_4', laughing: 'square4Laughing' }, { x: -104, y: -324, life: 'breathe' }),
    picture({ calm: 'square_5', laughing: 'square5Laughing' }, { x: 104, y: -324, life: 'breathe' }),
  ],
  bornPink: picture('bornPink', { x: 60, y: 225, active: false }),
  upThere: picture('upThere', { x: 60, y: 225, active: false }),
  bashful: picture('bashful', { x: 20, y: 318, active: false }),
  question: area({ y: 420, width: 320, height: 110 }),
});

/** "Dear squares, which of you blushes at a touch?" Touch the question: its word "squares" turns red. */
export class LevelKa5_163 extends KaLevel.on(scene) {
  openTouch() {
    const { squares, bornPink, upThere, firstLine, secondLine, bashful, question } = this;
    const pink = squares[2];
    this.drag(squares, {
      missed: (_touch, square) => {
        square.runIfIdle(wobble(2, 6));
        this.react(square, 'laughing');
        bornPink.active = false;
        upThere.active = false;
        const answer = square === pink ? bornPink : upThere;
        const { x, y } = square.startPos;
        answer.position = { x: 0.7 * x, y: y + 137 };
        this.showBriefly(answer, 2);
      },
    });
    this.touch(question, (touch) => {
      firstLine.tint = RED;
      this.right(touch, 2.4);
      // The words squirm, and duck behind the stage as far as they can.
      firstLine.run(
        wobble(4, 6),
        () => {
          secondLine.run(moveTo({ y: 440 }, 0.3));
        },
        eased(moveTo({ y: 383 }, 0.3), 'in'),
        forever(inTurn(wobble(1, 2), wait(0.6))),
      );
      bornPink.active = false;
      upThere.active = false;
      bashful.active = true;
      for (const square of squares) square.picture = 'laughing';
    });
  }
}
