import { bob, counter, hide, lengthOf, levelScene, line, picture, RED, SornLevel, show, stretch, wait } from '#kit';

const scene = levelScene('用两条直线切月亮，最多能切成几块？', {
  space: picture('space', { y: 75 }),
  night: picture('night', { y: 75, active: false }),
  moon: picture(
    { whole: 'icon', woken: 'moonWoken', cut: 'icon1', served: 'moonServed', eaten: 'moonEaten' },
    { x: -45, y: 75, life: 'float' },
  ),
  rabbit: picture(
    {
      hungry: 'rabbit',
      pouting: 'rabbitPouting',
      cheering: 'rabbitCheering',
      chewing: 'rabbitChewing',
      startled: 'rabbitStartled',
    },
    { x: 150, y: 55, life: 'float' },
  ),
  strokes: [0, 1].map(() => line({ x: 0, y: 0 }, { x: 1, y: 0 }, { tint: RED, active: false })),
  notRound: picture('notRound', { x: 85, y: 215, active: false }),
  fiveLeft: picture('fiveLeft', { x: 105, y: 215, active: false }),
  whoWasIt: picture('whoWasIt', { x: 172, y: 215, active: false }),
  pieceCount: counter(),
});

/** The least length of a cut that a finger tries, in units. */
const SHORTEST_CUT = 40;
const PIECES = 6;
/** What two cuts make of a full moon. */
const PIECES_OF_A_DISC = 4;

/**
 * "Into how many pieces, at most, do two straight lines cut this moon?" Answer 6: each also cuts off a tip. A finger
 * may try two cuts and count.
 */
export class LevelSorn17_185 extends SornLevel.on(scene) {
  openTouch() {
    const { space, night, moon, rabbit, strokes, notRound, fiveLeft, whoWasIt, pieceCount } = this;
    this.touch(rabbit, { silent: true }, () => this.react(rabbit, 'pouting'));
    let latest = strokes[0]!;
    let earlier = strokes[1]!;
    this.touch(space, { on: 'press', silent: true }, () => {
      [latest, earlier] = [earlier, latest];
      latest.active = false;
    });
    this.touch(space, 'move', ({ x, y, way }) => {
      if (lengthOf(way) < SHORTEST_CUT) return;
      latest.active = true;
      stretch(latest, { x: x - way.x, y: y - way.y }, { x, y });
      this.react(moon, 'woken', 1);
    });
    this.answer(pieceCount, PIECES, {
      delay: 3.4,
      solved: () => {
        for (const stroke of strokes) stroke.active = false;
        // Who eats the moon sits in the dark.
        moon.run('cut', wait(1.1), 'served', wait(1.1), 'eaten');
        night.run(wait(2.2), show());
        rabbit.run(bob(3));
        rabbit.run('cheering', wait(1.1), 'chewing', wait(1.1), 'startled');
        fiveLeft.run(wait(1.1), show(), wait(1.1), hide());
        whoWasIt.run(wait(2.2), show());
      },
      missed: () => {
        this.react(rabbit, 'pouting');
        if (Number(pieceCount.value) === PIECES_OF_A_DISC) this.showBriefly(notRound);
      },
    });
  }
}
