import {
  bubble,
  type Colour,
  desk,
  draw,
  type Face,
  group,
  magnifier,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  smoke,
  states,
  type Who,
  word,
} from '#draw';

const teacher = (options: PersonOptions) => person('teacher', 300, options);

/** One who sits at a desk of their own, both arms on it. */
const atDesk = (who: Who, colour: Colour, face: Face, x: number) =>
  group(
    person(who, 272, { pose: 'desk', reach: { left: [-34, -84], right: [62, -78] }, colour, face })
      .ink()
      .at(0, 52),
    desk(148, 120).ink().at(0, -100),
  ).at(x, 0);
const students = (faces: readonly [Face, Face, Face]) =>
  group(
    atDesk('girl', 'rose', faces[0], -155),
    atDesk('boy', 'blue', faces[1], 0),
    atDesk('kid', 'amber', faces[2], 155),
  );

export const pictures = {
  /** The neighbour: "What? I copied it from him!" */
  copiedToo: bubble('啊？我抄的他！', 'right'),
  onBoard: word('7×8=56', 52, { colour: 'white' }),
  classroom: placeCard('classroom', { ground: 0.5 }),
  ...states({
    teacher: teacher({ pose: 'think', face: 'puzzled' }),
    teacherDusty: group(teacher({ pose: 'coverMouth', face: 'sneeze' }).ink(), smoke(110).at(70, 60)),
    teacherTouched: teacher({ pose: 'wipe', face: 'cry' }),
    teacherTriumphant: teacher({ pose: 'point', face: 'happy' }),
  }),
  ...states({
    students: students(['calm', 'whistle', 'puzzled']),
    studentsStartled: students(['shock', 'scared', 'shock']),
  }),
  /** The sum on the arm. */
  math: word('7×8=54', 56, { colour: 'navy' }),
  ...states({
    /** A folded slip: "Answer". */
    slip: group(rect(84, 56, 'yellow', 5), rect(84, 4, 'amber').at(0, 22), word('答案', 32).at(0, -4)).ink(),
    /** "The answer: don't be nervous! Mum" */
    slipUnfolded: group(
      rect(186, 150, 'yellow', 8),
      word('答案：别紧张！', 25).at(0, 40),
      draw('❤️', 52).plain().at(-40, -18),
      word('妈妈', 32, { colour: 'red' }).at(34, -20),
    )
      .ink()
      .at(-44, 20),
  }),
  /** A blackboard eraser in its own chalk dust, with two sticks of chalk. */
  duster: group(
    ...[-62, -24, 20, 60].map((x, i) =>
      oval(54, i % 2 ? 26 : 34, 'white')
        .plain()
        .at(x, -30),
    ),
    melt(
      rect(124, 26, 'wood', 10).at(0, 20),
      rect(132, 34, 'navy', 4).at(0, -8),
      rect(132, 9, 'white', 3).at(0, -24),
    ).ink(),
    rect(44, 12, 'white', 5).turn(-14).ink().at(-40, 40),
    rect(40, 12, 'rose', 5).turn(10).ink().at(28, 40),
  ),
  magnifier: magnifier(200),
  /** His arm in the glass, with the end of the blue sleeve. */
  magnifierOverArm: magnifier(280, {
    content: group(
      rect(170, 170, 'wood'),
      rect(170, 96, 'skin').at(0, -4),
      rect(34, 120, 'blue', 8).at(-78, -4),
      word('7×8=54', 38, { colour: 'navy' }).turn(-4).at(8, -4),
    ),
  }),
  asking: bubble('卷子都写得太快…', 'left'),
  unseen: bubble('哪儿呢？我看不清…', 'left'),
  dust: bubble('阿嚏！全是粉笔灰', 'left'),
  /** What the others hide is harmless: "She is drawing me!" and "He smells of crisps!" */
  doodle: bubble('她在画我？真像！', 'left'),
  snack: bubble('他袖子里有薯片！', 'left'),
  /** "I've wronged him…" */
  sorry: bubble('呜呜，冤枉他了…', 'left'),
  /** "Seven eights are 54? Even copied it wrong!" */
  found: bubble('七八五十四？\n抄都抄错了！', 'left'),
};
