import { bob, hide, levelScene, meet, middleOf, picture, SornLevel, show, stir, upsideDown, wait, wobble } from '#kit';

const scene = levelScene(
  { tall: '排队：大高个站', leftWord: '左', short: '，小不点站', rightWord: '右' },
  {
    classroom: picture('classroom', { y: -40 }),
    // The anchor lies low, which keeps the tick off the faces.
    people: picture(
      { smug: 'people', stubborn: 'peopleStubborn', pleased: 'peoplePleased', served: 'peopleServed' },
      { y: -292, anchorY: 0.2, scale: 0.95, life: 'breathe' },
    ),
    refusal: picture('refusal', { x: -90, y: 85, active: false }),
    wordsToo: picture('wordsToo', { x: -90, y: 85, active: false }),
    triumph: picture('triumph', { x: -90, y: 85, active: false }),
    lastOne: picture('lastOne', { x: 140, y: 105, active: false }),
  },
);

/**
 * The box of a movable word, in units. It takes in the comma beside it: one character alone is too small for a finger.
 */
const WORD_BOX = { width: 150, height: 80 };

/** "Line up: the tall on the left, the short on the right." Swap "左" and "右" in the question: the people won't move. */
export class LevelSorn17_304 extends SornLevel.on(scene) {
  openTouch() {
    const { leftWord, rightWord, people, refusal, wordsToo, triumph, lastOne } = this;
    const words = [leftWord, rightWord];
    for (const word of words) {
      word.z = 1;
      Object.assign(word, WORD_BOX);
    }

    stir(people);
    this.decoy(people, () => {
      people.runIfIdle(wobble(2, 1.5));
      this.react(people, 'stubborn');
      this.showBriefly(refusal);
    });
    const answerTurnedPhone = () => {
      if (this.gameOver) return;
      this.tilt(upsideDown, { silent: true }, () => {
        people.runIfIdle(wobble(3, 3));
        this.react(people, 'stubborn');
        refusal.active = false;
        this.showBriefly(wordsToo, 3);
        this.after(3, answerTurnedPhone);
      });
    };
    answerTurnedPhone();
    this.drag(words, {
      fits: () => meet(middleOf(leftWord, 0.4, 0.6), middleOf(rightWord, 0.4, 0.6)),
      oneFinger: true,
      tap: 'nothing',
      miss: 'home',
      hit: () => {
        this.put(leftWord, rightWord.startPos);
        this.put(rightWord, leftWord.startPos);
        this.right(people, 2.6);
        // It's a queue for ice cream, and its end is on the right.
        people.run('pleased', bob(), wait(0.6), 'served');
        triumph.run(show(), wait(1.2), hide());
        lastOne.run(wait(1.2), show());
      },
    });
  }
}
