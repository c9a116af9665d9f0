import {
  animal,
  blackboard,
  bubble,
  button,
  draw,
  type Face,
  frame,
  group,
  type Pose,
  person,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

const teacher = (face: Face, pose: Pose) => person('teacher', 300, { face, pose });

export const pictures = {
  classroom: placeCard('room', { colouring: 'mint' }),
  /** Its chalk is painted over: it would promise a minus. */
  board: group(blackboard(430, 260), rect(90, 8, 'board').plain().at(113, -117)),
  bt: button(84, 84, 'amber'),
  ...states({
    teacher: teacher('smile', 'stand'),
    teacherShrugging: teacher('puzzled', 'shrug'),
    teacherAmazed: teacher('wow', 'cheer'),
    teacherFreezing: teacher('freeze', 'fold'),
  }),
  ...states({ plant: draw('🪴', 170), penguin: animal('penguin', 190, { face: 'happy' }) }),
  /** Minus 99 of them. */
  degrees: word('℃', 62, { colour: 'white' }).plain(),
  snow: frame(
    500,
    800,
    ...[
      [-205, 330],
      [-60, 370],
      [120, 350],
      [215, 60],
      [-215, 20],
      [-20, -60],
      [25, 75],
      [-215, -150],
    ].map(([x = 0, y = 0], i) => draw('❄️', i % 2 ? 46 : 66).at(x, y)),
  ),
  /** "Lovely and cool!" */
  lovely: bubble('真凉快！', 'right'),
  /** "There is a smaller one!" */
  smaller: bubble('还有更小的！', 'left'),
};
