import { area, INK, KaLevel, levelScene, picture, RED, wobble } from '#kit';

const scene = levelScene('', {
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
  reply: picture({ none: null, bornPink: 'bornPink', upThere: 'upThere' }),
  bashful: picture('bashful', { x: 20, y: 318, active: false }),
  question: area({ y: 420, width: 260, height: 110 }),
});

/** "Dear squares, which of you blushes at a touch?" Touch the question: its word "squares" turns red. */
export class LevelKa5_163 extends KaLevel.on(scene) {
  openTouch() {
    const { squares, reply, firstLine, bashful, question } = this;
    this.drag(squares, {
      missed: (_touch, square) => {
        square.runIfIdle(wobble(2, 6));
        this.react(square, 'laughing');
        const { x, y } = square.startPos;
        reply.position = { x: 0.7 * x, y: y + 137 };
        this.react(reply, square === squares[2] ? 'bornPink' : 'upThere');
      },
    });
    this.touch(question, (touch) => {
      firstLine.tint = RED;
      this.right(touch, 2);
      firstLine.run(wobble(4, 6), wobble(4, 3));
      bashful.active = true;
      for (const square of squares) square.picture = 'laughing';
    });
  }
}
