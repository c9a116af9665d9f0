import { area, hopTo, levelScene, meetAlone, moveTo, picture, row, WriteLevel, wobble } from '#kit';

/** How long the friend's fit lasts, in seconds. */
const FIT = 1;

/**
 * A level with somebody who reads while walking towards an obstacle. Its question is three pictures, and the last one,
 * "careful!", belongs on the blank warning sign. A friend would call out, but never gets further than "care… care…".
 * @param seat How far above the middle of the obstacle the reader ends up, in units.
 * @param satOn The picture of the obstacle under the reader. Default: unchanged.
 */
export const warningSign = (seat: number, satOn = 'stone') => {
  const scene = levelScene('', {
    land: picture('bg', { y: -40 }),
    // The words have air around them, so these are smaller than they look.
    sign: picture(
      'mark',
      { x: 165, y: 50 },
      { board: area({ y: 16, width: 130, height: 92 }), post: area({ y: -90, width: 4, height: 80 }) },
    ),
    obstacle: picture({ bare: 'stone', satOn }, { x: 140, y: -300 }),
    reader: picture({ reading: 'girl1', startled: 'girl2', seated: 'girl3' }, { x: -55, y: -250, life: 'breathe' }),
    friend: picture(
      { worried: 'boy1', stammering: 'boy2', relieved: 'princeRelieved' },
      { x: -185, y: 50, life: 'breathe' },
    ),
    stuttered: picture('bubble', { x: -107, y: 215, active: false }),
    absorbed: picture('absorbed', { x: 95, y: -80, active: false }),
    obstacleAhead: picture('title1', { y: 430 }),
    readerMustBe: picture('title2', { y: 430 }),
    careful: picture('title3', { y: 430, life: 'sway' }),
  });

  return class extends WriteLevel.on(scene) {
    openTouch() {
      const { land, sign, obstacle, friend, reader, stuttered, absorbed, obstacleAhead, readerMustBe, careful } = this;
      let stammering = false;
      let warned = false;
      const checkResult = () => {
        if (stammering || !warned) return;
        this.right(reader);
        friend.picture = 'relieved';
        reader.picture = 'seated';
        reader.run(hopTo({ x: obstacle.x, y: obstacle.y + seat }, 0.5, { height: 60 }), () => {
          obstacle.picture = 'satOn';
        });
      };

      row([obstacleAhead, readerMustBe, careful], 0);
      this.clickError({ elementNode: land });
      const stammer = () => {
        this.react(friend, 'stammering', FIT);
        this.showBriefly(stuttered, FIT);
      };
      const readOn = () => this.showBriefly(absorbed);
      // The sign and the obstacle remind the friend of what he would write.
      for (const [thing, joke] of [
        [obstacle, stammer],
        [sign, stammer],
        [reader, readOn],
      ] as const)
        this.clickTarget({
          elementNode: thing,
          limitedRange: 'callback',
          endType: 'error',
          startCallback: () => thing.runIfIdle(wobble(1)),
          moveCallback: joke,
          wrongCallback: joke,
        });
      this.clickTarget({
        elementNode: friend,
        stopPropagation: true,
        singlePoint: true,
        endType: 'userCallback',
        endCallback: (event) => {
          if (stammering) return;
          stammering = true;
          this.wrong(event);
          stammer();
          this.react(reader, 'startled', FIT);
          this.after(FIT, () => {
            stammering = false;
            checkResult();
          });
        },
      });
      for (const words of [obstacleAhead, readerMustBe, careful])
        this.clickTarget({
          elementNode: words,
          stopPropagation: true,
          singlePoint: true,
          limitedRange: 'default',
          endType: 'userCallback',
          endCallback: () => {
            const onSign = this.isIntersectsRect([words], [this.board, this.post]);
            const warns = onSign && words === careful;
            words.run(moveTo(warns ? sign.position : words.startPos, 0.1));
            if (warns) warned = true;
            else if (onSign) {
              this.react(reader, 'startled', FIT);
              careful.runIfIdle(wobble());
            } else if (meetAlone(words, friend)) stammer();
            else if (meetAlone(words, reader)) readOn();
            checkResult();
          },
        });
    }
  };
};
