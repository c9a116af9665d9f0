import { answerBox, area, bob, hopTo, KaLevel, levelScene, picture, shield, show, turnBy, turnTo, wait } from '#kit';

/** The seconds from the win to the result, at which the box is emptied. */
const WIN_DELAY = 3;
/** The mud on the left, into which everybody goes who believes the sign's word. */
const MUD = { x: -160, y: -310 };

/** The sign and its post, without the farm that is seen beside the post. */
const SIGN = [
  [-225, 280],
  [225, 280],
  [225, -55],
  [60, -55],
  [60, -280],
  [-60, -280],
  [-60, -55],
  [-225, -55],
] as const;

const scene = levelScene('路牌写错了，快把它改过来', {
  farm: picture('farm', { y: -40 }),
  sign: picture('direction', { y: 65, outline: SIGN, exact: true }),
  arrow: picture('arrow', { y: 265, rotation: 180, life: 'sway' }),
  // The whole white sheet, whose edges take no text.
  sheet: area({ x: -15, y: 87, width: 304, height: 96 }),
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
  complaint: picture(
    { none: null, mud: 'complaint', reading: 'reading', dinner: 'muddyDinner', where: 'whereTo' },
    { x: -110, y: -190 },
  ),
  farmer: picture({ shy: 'farmer', lost: 'farmerLost' }, { x: -148, y: -240, active: false }),
  confession: picture({ wrote: 'confession', which: 'which' }, { x: -85, y: -55, active: false }),
});

/**
 * "The sign is wrong: correct it." The dinner is on the right, but arrow and words point left. Type "right" in place of
 * the "left", and the arrow swings round by itself. Turning the arrow alone doesn't help: the pig goes by the word.
 * Last of all, the farmer who wrote the sign comes up out of the mud.
 */
export class LevelKa9_24 extends KaLevel.on(scene) {
  openTouch() {
    const { sign, arrow, sheet, input, corrected, dinner, wallower, pig, complaint, farmer, confession } = this;
    const believeTheWord = (words: 'mud' | 'reading' | 'dinner') => {
      this.react(pig, 'muddy', 1.6);
      this.react(complaint, words, 1.6);
      pig.runIfIdle(hopTo({ x: -70 }, 0.4, { height: 70 }), wait(0.9), hopTo(pig.startPos, 0.3, { height: 40 }));
    };
    this.decoy(sign, () => believeTheWord('mud'));
    this.decoy(arrow, () => {
      arrow.runIfIdle(turnBy(-180, 0.25));
      believeTheWord('reading');
    });
    this.touch(wallower, () => wallower.runIfIdle(bob()));
    this.touch(pig, 'lift', () => believeTheWord('reading'));
    // With the dinner on the left the sign would be right, but there is only mud.
    this.drag(dinner, {
      tap: 'offer',
      miss: 'stay',
      missed: () => {
        dinner.run(hopTo(MUD, 0.2, { height: 30 }), wait(1), hopTo(dinner.startPos, 0.5, { height: 90 }));
        this.react(wallower, 'splashed', 1.6);
        believeTheWord('dinner');
      },
    });
    shield(sheet);
    input.onChange = (text) => {
      if (text === '') this.react(complaint, 'where');
      if (text !== '右' || this.gameOver) return;
      this.right(input, WIN_DELAY);
      this.after(WIN_DELAY, () => input.clear());
      corrected.active = true;
      for (const one of [arrow, pig, dinner]) one.stopRuns();
      dinner.position = dinner.startPos;
      arrow.run(turnTo(0, 0.25));
      pig.run('fed', hopTo({ x: 85, y: -365 }, 0.4, { height: 50, hops: 2 }), wait(1.5), 'amazed');
      wallower.run('fed', hopTo({ x: 10, y: -295 }, 0.6, { height: 70, hops: 2 }), wait(1.3), 'amazed');
      // He wrote the sign, and still doesn't know left from right.
      farmer.run(wait(0.6), show(), bob(), wait(0.7), 'lost');
      confession.run(wait(0.6), show(), wait(1.3), 'which');
    };
  }
}
