import {
  bubble,
  desk,
  type Face,
  frame,
  group,
  line,
  melt,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

const SIZE = 40;

/** A test with full marks, and nothing on the line for the name. */
const testPaper = melt(
  rect(330, 250, 'white', 8),
  word('语文试卷', 34).at(-50, 85),
  word('100', 52, { colour: 'red' }).turn(-10).at(105, 82),
  word('姓名：', 36).at(-85, 18),
  line(
    [
      [-35, -6],
      [130, -6],
    ],
    4,
    'ink',
  ),
  ...[-48, -74, -100].map((y) =>
    line(
      [
        [-135, y],
        [135, y],
      ],
      7,
      'smoke',
    ),
  ),
).ink();

const teacher = (options: PersonOptions) => person('teacher', 370, options);
const pupil = (face: Face) => person('boy', 260, { face, pose: face === 'happy' ? 'cheer' : 'shrug' });

export const pictures = {
  icon: placeCard(
    'classroom',
    { colouring: 'mint' },
    testPaper.at(0, 205),
    group(desk(150, 110), melt(rect(70, 62, 'orange', 18), rect(46, 26, 'amber', 8).at(0, -10)).at(0, 84)).at(20, -215),
  ),
  // The question, with a gap for the word that has gone missing.
  text1: frame(500, 60, word('谁看见', SIZE).at(-166, 0), word('了？找到点一下', SIZE).at(92, 0)),
  text2: frame(100, 80, word('名字', SIZE, { colour: 'white' })),
  signature: word('名字', 46, { colour: 'red' }),
  ...states({
    teacherAsking: teacher({ face: 'puzzled', pose: 'hips' }),
    teacherFloored: teacher({ face: 'dizzy', pose: 'startle' }),
    teacherSpeechless: teacher({ face: 'bored', pose: 'hips' }),
  }),
  ...states({ pupilWorried: pupil('worry'), pupilCrying: pupil('cry'), pupilCheering: pupil('happy') }),
  /** "Full marks, and for nothing!" */
  notHere: bubble('一百分白考啦！', 'right'),
  /** "Yes: surname Ming, first name Zi!" */
  surname: bubble('对，我姓“名”！', 'right'),
  /** "So that's what you're called?" */
  really: bubble('你就叫这个？', 'left'),
};
