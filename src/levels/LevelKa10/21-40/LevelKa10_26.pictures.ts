/*
 * Draws a classroom quiz: a blackboard, four answer buttons, a teacher and a pupil. Small builders
 * take the letter, answer or face that varies, so the states of one figure differ only in that.
 */
import {
  blackboard,
  bubble,
  button,
  type Face,
  group,
  melt,
  oval,
  person,
  placeCard,
  states,
  withFace,
  word,
} from '#draw';

/**
 * The letter on the disc and the answer beside it are set apart on purpose: the button lettered C
 * carries the answer D, and the one lettered D carries O. The riddle rests on this mismatch.
 */
const option = (letter: string, answer: string) =>
  group(
    button(225, 100, 'white'),
    melt(oval(66, 66, 'blue'), word(letter, 48, { colour: 'white' })).at(-62, 4),
    word(answer, 44).at(36, 4),
  );
const board = (last: string) =>
  group(
    blackboard(440, 230),
    word('下一个字母是什么', 30, { colour: 'white' }).at(0, 62),
    word(`A  B  C  ${last}`, 70, { colour: 'lemon' }).at(0, -14),
  );
const teacher = (face: Face) => person('teacher', 330, { face, pose: face === 'sad' ? 'coverEyes' : 'give' });
/**
 * Only smug and wow have a pose of their own; a dizzy pupil falls through to think.
 */
const pupil = (face: Face) =>
  person('boy', 240, { face, pose: face === 'smug' ? 'wave' : face === 'wow' ? 'cheer' : 'think' });

export const pictures = {
  classroom: placeCard('classroom', { ground: 0.5 }),
  ...states({ board: board('？'), boardSolved: board('D') }),
  button_1: option('A', '字母B'),
  button_2: option('B', '字母E'),
  button_3: option('D', '字母O'),
  /** "But I am D!" */
  optionDCrying: group(
    button(225, 100, 'white'),
    word('我才是D！', 28).at(42, 4),
    withFace(oval(84, 84, 'blue'), 'cry')
      .ink()
      .at(-70, 6),
  ),
  button_4: option('C', '字母D'),
  ...states({ teacher: teacher('wink'), teacherDespairing: teacher('sad'), teacherHappy: teacher('happy') }),
  ...states({ pupil: pupil('smug'), pupilDizzy: pupil('dizzy'), pupilAmazed: pupil('wow') }),
  sigh: bubble('送分题啊！', 'left'),
  praise: bubble('答案是D，\n所以选C！', 'left'),
};
