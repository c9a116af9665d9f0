import { button, eased, inOutline, levelScene, moveTo, on, picture, SornLevel, show, wait } from '#kit';

/** The y of the middle of the three boxes of matches. */
const ROW = -130;

/**
 * The part of a match of this length that can be picked: its box without the corners, where it meets its neighbours.
 */
const outline = (length: number) => {
  const end = length / 2;
  return [
    [-12, end],
    [12, end],
    [28, end - 16],
    [28, 16 - end],
    [12, -end],
    [-12, -end],
    [-28, 16 - end],
    [-28, end - 16],
  ] as const;
};
const upright = (x: number) => picture('matchLong', { x, y: ROW, outline: outline(210) });
const level = (x: number, y: number) => picture('match', { x, y: ROW + y, rotation: 90, outline: outline(112) });

const scene = levelScene('点掉6根火柴，让它变成“十”', {
  study: picture('study', { y: 25 }),
  teacher: picture(
    { waiting: 'teacher', puzzled: 'teacherPuzzled', delighted: 'teacherDelighted', embarrassed: 'teacherEmbarrassed' },
    { x: 115, y: 182, life: 'breathe' },
  ),
  colleague: picture('colleague', { x: -130, y: -120, active: false }),
  board: picture('board', { y: ROW - 14 }),
  remark: picture({ none: null, hello: 'hello', english: 'english', ten: 'ten' }, { x: -115, y: 205, life: 'float' }),
  myLesson: picture('myLesson', { x: -110, y: 322, active: false }),
  letters: [
    picture('matchLong', { x: 170, y: ROW, rotation: -24, outline: outline(210) }),
    level(0, 0),
    ...[-170, -56, 114, 226].map(upright),
    level(-170, 116),
    level(0, 116),
    level(0, -116),
  ],
  spare: [upright(-226), upright(-114), level(-170, -116), upright(56), level(170, 116), level(170, -116)],
  reset: button('重置', { y: -400 }),
});

/**
 * "Tap away six matches to make ten." Leave the letters T, E and N: she teaches English. Then it turns out to be the
 * lesson of her colleague, who teaches maths.
 */
export class LevelSorn17_165 extends SornLevel.on(scene) {
  openTouch() {
    const { teacher, colleague, remark, myLesson, letters, spare, reset } = this;
    const matches = [...letters, ...spare];
    const gone = () => matches.filter((match) => match.opacity === 0);
    let misspeltBefore = false;
    const watch = () => {
      const misspelt = gone().length >= spare.length;
      teacher.picture = misspelt ? 'puzzled' : 'waiting';
      // Unasked, she speaks only after a wrong try.
      misspeltBefore ||= misspelt;
      if (misspeltBefore) remark.picture = misspelt ? 'english' : 'hello';
    };

    this.touch(teacher, { on: 'press', silent: true }, () => this.react(remark, 'hello'));
    this.touch(matches, { on: 'press', silent: true }, (touch, nearest) => {
      // Where two matches meet, the finger may get the other one.
      const match = [nearest, ...matches].find((one) => inOutline(one, touch));
      if (!match) return this.wrong(touch, 'click');
      match.opacity = 255 - match.opacity;
      if (gone().length !== spare.length || spare.some(({ opacity }) => opacity > 0)) return watch();
      this.right(undefined, 2.6);
      teacher.run('delighted', wait(0.8), 'embarrassed');
      remark.run('ten', wait(0.8), 'none');
      colleague.run(wait(0.8), show(), eased(moveTo({ y: 150 }, 0.3), 'out'), on(myLesson, show()));
      reset.active = false;
    });
    this.touch(reset, () => {
      for (const match of matches) match.opacity = 255;
      watch();
    });
  }
}
