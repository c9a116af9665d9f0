import {
  bubble,
  bust,
  computer,
  draw,
  type Face,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  shelf,
  states,
  stroke,
  tv,
  word,
} from '#draw';

/** A button on its box, with a label. */
const pushButton = (label: string, pressed: boolean) =>
  group(
    rect(140, 90, 'smoke', 18).at(0, -30),
    oval(104, 56, 'stone').at(0, 2),
    group(rect(96, 40, 'yellow', 4), word(label, 32))
      .ink()
      .turn(-4)
      .at(0, -48),
    melt(rect(84, pressed ? 8 : 34, 'red').at(0, pressed ? 10 : 22), oval(84, 44, 'red').at(0, pressed ? 14 : 38)),
  );
const pupil = (face: Face, pose: 'think' | 'coverEyes' | 'cheer') => person('boy', 240, { face, pose });
const cable = (d: string) => stroke(d, 13, 'amber').ink();

export const pictures = {
  room: placeCard('livingRoom', { colouring: 'mint' }, shelf(490).at(0, 62)),
  /** Two cables of one colour, which cross three times, all of them above the pupil's head. */
  cables: group(
    cable('M-122 -150C-122 -100 64 -128 64 -74C64 -28 -64 -34 -64 12C-64 62 165 46 165 150'),
    cable('M128 -150C128 -100 -64 -128 -64 -74C-64 -28 64 -34 64 12C64 62 -165 46 -165 150'),
  ),
  ...states({
    computer1: computer(230, { content: rect(400, 300, 'night').plain() }),
    computer2: computer(230, { content: bust('teacher', 74, { face: 'happy' }).at(0, -16) }),
  }),
  tv: tv(230),
  /** "Somebody swapped the labels!" */
  mixedUp: bubble('谁把标签贴反了！', 'middle'),
  /** The monster of the film answers the roll call: "Present!" */
  present: bubble('老师，我也到！', 'right'),
  /** The star of a monster film. */
  demon: tv(230, { content: group(rect(400, 300, 'night').plain(), draw('👾', 110).tint('lime')) }),
  ...states({
    boy: pupil('puzzled', 'think'),
    boyScared: pupil('shock', 'coverEyes'),
    boyGlad: pupil('happy', 'cheer'),
  }),
  bt1_1: pushButton('电视', false),
  bt1_2: pushButton('电视', true),
  bt2_1: pushButton('电脑', false),
  bt2_2: pushButton('电脑', true),
};
