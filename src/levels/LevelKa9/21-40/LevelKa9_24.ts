import { answerBox, bob, hopTo, KaLevel, levelScene, picture, shield, turnBy, wait, wobble } from '#kit';

/** The seconds from the win to the result, at which the box is emptied. */
const WIN_DELAY = 3;
/** The mud on the left, into which everybody goes who believes the sign's word. */
const MUD = { x: -160, y: -310 };
/** Left of this, in units from the middle, the dinner lands in the mud. */
const LEFT = 0;

/** The word alone, or written beside the one that stands there. */
const CORRECTIONS = ['右', '左右', '右左'];

const scene = levelScene('路牌出错了，快把它改对', {
  farm: picture('farm', { y: -40 }),
  sign: picture('direction', { y: 65 }),
  arrow: picture('arrow', { y: 265, rotation: 180, life: 'sway' }),
  input: answerBox({ x: -15, y: 87, start: '左', ok: false }),
  corrected: picture('corrected', { x: -15, y: 87, active: false }),
  dinner: picture('dinner', { x: 155, y: -290 }),
  wallower: picture(
    { muddy: 'wallower', splashed: 'wallowerSplashed', fed: 'wallowerFed', amazed: 'wallowerAmazed' },
    { ...MUD, life: 'breathe' },
  ),
  pig: picture(
    { lost: 'pig', muddy: 'pigMuddy', fed: 'pigFed', amazed: 'pigAmazed' },
    { x: 15, y: -355, life: 'breathe' },
  ),
  complaint: picture({ none: null, mud: 'complaint', reading: 'reading', dinner: 'muddyDinner' }, { x: -110, y: -190 }),
  farmer: picture({ shy: 'farmer', lost: 'farmerLost' }, { x: -148, y: -240, active: false }),
  confession: picture({ wrote: 'confession', which: 'which' }, { x: -85, y: -55, active: false }),
});

/**
 * "The sign is wrong: correct it." The dinner is on the right, but arrow and words point left. Type "right" over or
 * beside the "left", and the arrow swings round by itself. Turning the arrow alone doesn't help: the pig goes by the
 * word. Last of all, the farmer who wrote the sign comes up out of the mud.
 */
export class LevelKa9_24 extends KaLevel.on(scene) {
  openTouch() {
    const { sign, arrow, input, corrected, dinner, wallower, pig, complaint, farmer, confession } = this;
    const believeTheWord = (words: 'mud' | 'reading' | 'dinner') => {
      this.react(pig, 'muddy', 1.6);
      this.react(complaint, words, 1.6);
      pig.runIfIdle(
        hopTo({ x: -70, y: -350 }, 0.4, { height: 70 }),
        wait(0.9),
        hopTo(pig.startPos, 0.3, { height: 40 }),
      );
    };
    this.decoy(sign, () => believeTheWord('mud'));

    let pointsRight = false;
    const turnArrow = () => {
      pointsRight = !pointsRight;
      arrow.run(turnBy(180, 0.25));
    };
    this.touch(arrow, { when: () => !arrow.busy }, () => {
      turnArrow();
      believeTheWord('reading');
    });
    // With the dinner on the left the sign would be right, but there is only mud.
    this.drag(dinner, {
      tap: 'nothing',
      miss: 'stay',
      missed: () => {
        if (dinner.x < LEFT) {
          dinner.run(hopTo(MUD, 0.2, { height: 30 }), wait(1), hopTo(dinner.startPos, 0.5, { height: 90 }));
          this.react(wallower, 'splashed', 1.6);
          believeTheWord('dinner');
        } else this.put(dinner, dinner.startPos, 0.3);
      },
    });
    shield(input);
    input.onChange = (text) => {
      if (!CORRECTIONS.includes(text) || this.gameOver) return;
      this.right(input, WIN_DELAY);
      corrected.active = true;
      if (!pointsRight) turnArrow();
      pig.picture = 'fed';
      wallower.picture = 'fed';
      pig.stopRuns();
      dinner.stopRuns();
      dinner.position = dinner.startPos;
      pig.run(hopTo({ x: 85, y: -365 }, 0.4, { height: 50, hops: 2 }), () => dinner.run(wobble(3)));
      wallower.run(hopTo({ x: 10, y: -295 }, 0.6, { height: 70, hops: 2 }), () => {
        farmer.active = true;
        farmer.run(bob());
        confession.active = true;
      });
      // He still doesn't know left from right.
      this.after(1.9, () => {
        farmer.picture = 'lost';
        confession.picture = 'which';
        pig.picture = 'amazed';
        wallower.picture = 'amazed';
      });
      this.after(WIN_DELAY, () => input.clear());
    };
  }
}
