import {
  animal,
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
  withFace,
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
const pupil = (face: Face, pose: 'think' | 'coverEyes' | 'cheer') => person('boy', 178, { face, pose });
/** The computer, with the teacher of the online lesson. */
const lesson = (face: Face) => computer(158, { content: bust('teacher', 52, { face }).at(0, -12) });
const dinosaur = animal('dinosaur', 165, { face: 'happy' });
const cable = (d: string) => stroke(d, 13, 'amber').ink();

export const pictures = {
  room: placeCard('livingRoom', { colouring: 'mint' }, shelf(490).at(0, 152)),
  /** Three cables of one colour. Each pair crosses once, so that the outer two change sides. */
  cables: group(
    cable('M0 -135C0 -90 -165 -95 -165 -45C-165 -10 -165 0 -165 30C-165 90 0 80 0 135'),
    cable('M165 -135C165 -90 165 -80 165 -45C165 10 0 -20 0 30C0 85 -165 80 -165 135'),
    cable('M-165 -135C-165 -90 0 -95 0 -45C0 10 165 -20 165 30V135'),
  ),
  ...states({
    computer1: computer(158, { content: rect(400, 300, 'night').plain() }),
    computer2: lesson('happy'),
    teacherStartled: lesson('shock'),
  }),
  tv: tv(158),
  toaster: group(
    melt(rect(132, 92, 'red', 24), rect(110, 10, 'night', 5).at(0, 36)).ink(),
    rect(16, 26, 'silver', 5).ink().at(70, 6),
    oval(22, 22, 'white').ink().at(38, -18),
  ),
  toast: withFace(melt(rect(74, 74, 'tan', 16), oval(86, 38, 'tan').at(0, 28)), 'happy', { width: 52 }),
  /** "Somebody swapped the labels!" */
  mixedUp: bubble('谁把标签贴反了！', 'left'),
  /** "I only make breakfast!" */
  breakfast: bubble('叮！我只管早饭！', 'right'),
  newcomer: group(
    dinosaur.ink(),
    draw('🎒', 84)
      .flip()
      .ink()
      .at(...dinosaur.spot('back')),
  ),
  /** The teacher: "Oh, a new pupil?" */
  whoIsThis: bubble('咦，来了个插班生？', 'left'),
  /** The star of a monster film. */
  demon: tv(158, { content: group(rect(400, 300, 'night').plain(), animal('dinosaur', 88, { face: 'wink' })) }),
  ...states({
    boy: pupil('puzzled', 'think'),
    boyScared: pupil('shock', 'coverEyes'),
    boyGlad: pupil('happy', 'cheer'),
  }),
  ...states({ bt1_1: pushButton('面包机', false), bt1_2: pushButton('面包机', true) }),
  ...states({ bt2_1: pushButton('电脑', false), bt2_2: pushButton('电脑', true) }),
  ...states({ bt3_1: pushButton('电视', false), bt3_2: pushButton('电视', true) }),
};
