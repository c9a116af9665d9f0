import { bob, fingersOn, levelScene, meet, moveTo, picture, scaleTo, together, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('花园里的三个人，谁是公主？', {
  garden: picture('garden', { y: -40 }),
  visitor: picture(
    { smiling: 'girl1', laughing: 'auntieLaughing', amazed: 'auntieAmazed' },
    { x: -150, y: 95, life: 'breathe' },
  ),
  gardener: picture({ smiling: 'girl2', laughing: 'farmerLaughing' }, { x: 150, y: 95, life: 'breathe' }),
  princess: picture({ calm: 'girl3', cheering: 'princessCheering' }, { y: -235 }),
  visitorsAnswer: picture('notMe', { x: 0, y: 215, active: false }),
  gardenersAnswer: picture('notMeEither', { x: 0, y: 215, active: false }),
  bubble: picture(
    { smug: 'bubble', tickled: 'tickled', shocked: 'shocked', inTheWay: 'inTheWay', aside: 'aside', full: 'full' },
    { y: -235, life: 'breathe', emptyCorners: { upper: [58, 76], lower: [58, 76] } },
  ),
});

/** The seconds for which the bubble tells what it thinks of the fingers. */
const GIGGLE = 2.5;
/** The y above which the bubble would cover the question. */
const HIGHEST = 190;

/**
 * "Three people are in the garden: who is the princess?" Only two are in sight: the third stands behind the bubble,
 * which one finger only tickles. Drag it off her with two, then tap her.
 */
export class LevelSorn5_130 extends WriteLevel.on(scene) {
  openTouch() {
    const { visitor, gardener, princess, visitorsAnswer, gardenersAnswer, bubble } = this;
    for (const [person, answer] of [
      [visitor, visitorsAnswer],
      [gardener, gardenersAnswer],
    ] as const)
      this.clickError({
        elementNode: person,
        wrongCallback: () => {
          this.react(person, 'laughing');
          this.showBriefly(answer);
        },
      });
    this.clickTarget({
      elementNode: bubble,
      limitedRange: 'custom',
      limitedCustomArr: { yMax: HIGHEST },
      twoFinger: true,
      endType: 'error',
      startCallback: () => {
        this.react(bubble, fingersOn(bubble) > 1 ? 'shocked' : 'tickled', GIGGLE);
        bubble.run(wobble(3));
      },
      moveCallback: () => this.react(bubble, meet(bubble, princess) ? 'inTheWay' : 'aside'),
    });
    this.clickTarget({
      elementNode: princess,
      endType: 'userCallback',
      endCallback: (event) => {
        this.play('click');
        if (meet(bubble, princess)) {
          this.react(bubble, 'inTheWay');
          this.wrong(event);
          return;
        }
        this.right(event, 2.4);
        princess.run('cheering', bob(2));
        gardener.run('laughing', wait(1.1), moveTo({ x: 125 }, 0.1));
        visitor.run('laughing', wait(1.1), 'amazed');
        // The bubble has found somebody else to hide.
        const overGardener = together(moveTo({ x: 125, y: 95 }, 0.4), scaleTo(0.9, 0.4));
        bubble.run('shocked', wait(0.7), overGardener, 'full', wobble(3));
      },
    });
  }
}
