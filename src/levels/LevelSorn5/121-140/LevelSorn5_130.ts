import {
  bob,
  fingersOn,
  isTap,
  levelScene,
  meet,
  moveTo,
  picture,
  scaleTo,
  together,
  WriteLevel,
  wobble,
  worldBox,
} from '#kit';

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
    { smug: 'bubble', tickled: 'bubbleTickled', shocked: 'bubbleShocked', gone: 'bubbleGone', full: 'bubbleFull' },
    { y: -235, life: 'breathe' },
  ),
});

/** The seconds for which the bubble tells what it thinks of the fingers. */
const GIGGLE = 2.5;
/** The y above which the bubble would cover the question. */
const HIGHEST = 190;
/** Where the bubble floats once two fingers have moved it: in the sky between the two visitors. */
const IN_THE_SKY = { x: 0, y: 300 };

/**
 * "Three people are in the garden: who is the princess?" Only two are in sight: the third stands behind the bubble,
 * which one finger only tickles. Pull at it with two, and it flies off. Then tap her.
 */
export class LevelSorn5_130 extends WriteLevel.on(scene) {
  openTouch() {
    const { visitor, gardener, princess, visitorsAnswer, gardenersAnswer, bubble } = this;
    const denies = (
      person: typeof visitor | typeof gardener,
      answer: typeof visitorsAnswer | typeof gardenersAnswer,
    ) => {
      this.clickError({
        elementNode: person,
        wrongCallback: () => {
          this.react(person, 'laughing');
          this.showBriefly(answer);
        },
      });
    };
    denies(visitor, visitorsAnswer);
    denies(gardener, gardenersAnswer);
    let moved = false;
    this.clickTarget({
      elementNode: bubble,
      limitedRange: 'default',
      twoFinger: true,
      endType: 'userCallback',
      startCallback: () => {
        if (fingersOn(bubble) > 1) this.react(bubble, 'shocked', GIGGLE);
        else this.react(bubble, 'tickled', GIGGLE);
        bubble.run(wobble(3));
      },
      moveCallback: () => {
        moved = true;
        this.react(bubble, 'shocked');
        bubble.y = Math.min(bubble.y, HIGHEST);
      },
      takenCallback: () => {
        moved = false;
      },
      endCallback: (event) => {
        if (bubble.isNotMove) return;
        if (!moved) {
          if (isTap(event)) this.wrong(event, 'click');
          return;
        }
        bubble.isNotMove = true;
        bubble.picture = 'gone';
        bubble.run(together(moveTo(IN_THE_SKY, 0.5), scaleTo(0.3, 0.5)));
      },
    });
    this.clickTarget({
      elementNode: princess,
      endType: 'userCallback',
      endCallback: (event) => {
        this.play('click');
        // The edges of the round bubble cover nothing.
        if (meet(this.changeRectByScaleValue(worldBox(bubble), 0.6, 0.6), princess)) {
          this.react(bubble, 'tickled');
          this.wrong(event);
          return;
        }
        this.right(event, 2.4);
        princess.picture = 'cheering';
        princess.run(bob(2));
        visitor.picture = 'laughing';
        gardener.picture = 'laughing';
        // The bubble comes back for somebody else to hide.
        this.after(0.7, () => {
          bubble.run(together(moveTo({ x: 125, y: 95 }, 0.4), scaleTo(0.7, 0.4)), () => {
            bubble.picture = 'full';
            gardener.run(moveTo({ x: 125 }, 0.1));
            visitor.picture = 'amazed';
            bubble.run(wobble(3));
          });
        });
      },
    });
  }
}
