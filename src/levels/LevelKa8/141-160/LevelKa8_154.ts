import {
  bob,
  counter,
  hopTo,
  KaLevel,
  levelScene,
  meet,
  moveTo,
  picture,
  randomInt,
  scaleTo,
  show,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('骰子会变脸，它身上一共有几个点？', {
  stage: picture('bg', { y: 75 }),
  magician: picture(
    { bowing: 'magician', laughing: 'magicianLaughing', amazed: 'magicianAmazed' },
    { x: -115, y: 65, life: 'breathe' },
  ),
  tableTop: picture('tableTop', { y: -128 }),
  die: picture(
    { six: 'dialect_6', one: 'dialect_1', two: 'dialect_2', three: 'dialect_3', four: 'dialect_4', five: 'dialect_5' },
    { x: 125, y: -65 },
  ),
  rabbit: picture({ startled: 'rabbit', conjuring: 'rabbitConjuring' }, { x: 130, y: 5, active: false }),
  hat: picture('hat', { x: 125, y: -50 }),
  wand: picture('wand', { x: -120, y: -125 }),
  remark: picture({ none: null, again: 'again', notMe: 'notMe', myTurn: 'myTurn' }, { x: -95, y: 235 }),
  allFaces: picture('allFaces', { y: -163, active: false }),
  input: counter(),
});

/** The pips of all six faces. */
const ALL_PIPS = 21;
/** The units by which the hat is lifted, and the seconds of each of its moves. */
const LIFT = { height: 150, seconds: 0.5 };
/** The height of the hat above the rabbit. */
const ABOVE_EARS = 215;

/**
 * "This die can change its face. How many pips does it have in all?" Answer 21. The magician's hat shows one face at a
 * time, but a die has all six. In the end the hat gives away who changes them, and the rabbit conjures the magician out
 * of it.
 */
export class LevelKa8_154 extends KaLevel.on(scene) {
  openTouch() {
    const { magician, wand, die, rabbit, hat, remark, allFaces, input } = this;
    const faces = ['one', 'two', 'three', 'four', 'five', 'six'] as const;
    const changeFace = () => {
      die.picture = faces.filter((face) => face !== die.picture)[randomInt(0, 4)]!;
    };
    const conjure = () =>
      hat.runIfIdle(
        moveTo(hat.startPos, LIFT.seconds),
        changeFace,
        moveTo({ y: hat.startPos.y + LIFT.height }, LIFT.seconds),
      );
    this.touch([hat, die], conjure);
    this.drag(wand, {
      tap: 'nothing',
      miss: 'home',
      missed: () => {
        if (meet(wand, hat) || meet(wand, die)) conjure();
      },
    });
    const laugh = () => {
      this.react(magician, 'laughing');
      magician.runIfIdle(bob(2, 12));
    };
    this.touch(magician, laugh);
    this.answer(input, ALL_PIPS, {
      delay: 3,
      solved: () => {
        for (const prop of [die, wand]) prop.active = false;
        allFaces.active = true;
        // The rabbit has watched him often enough.
        rabbit.run(
          show(),
          wait(LIFT.seconds),
          bob(2, 12),
          wait(0.5),
          'conjuring',
          hopTo({ x: -115, y: 45 }, 0.4, { height: 60 }),
          scaleTo(1.15, 0.1),
        );
        hat.stopRuns();
        hat.run(
          moveTo({ y: ABOVE_EARS }, LIFT.seconds),
          wait(1.1),
          together(moveTo({ y: -22 }, 0.3), turnTo(180, 0.3)),
        );
        magician.run('amazed', wait(1.6), together(moveTo({ x: hat.x, y: 85 }, 0.3), scaleTo(0.62, 0.3)));
        remark.run('notMe', wait(1.6), 'myTurn');
      },
      missed: () => {
        laugh();
        this.react(remark, 'again');
      },
    });
  }
}
