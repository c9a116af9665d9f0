import { blackboard, bubble, button, draw, type Face, group, type Pose, person, placeCard, rect, states } from '#draw';

const teacher = (face: Face, pose: Pose) => person('teacher', 300, { face, pose });

export const pictures = {
  classroom: placeCard('room', { colouring: 'mint' }, draw('🪴', 170).at(150, -125)),
  /** Its chalk is painted over: it would promise a minus. */
  board: group(blackboard(430, 260), rect(90, 8, 'board').plain().at(113, -117)),
  bt: button(84, 84, 'amber'),
  ...states({
    teacher: teacher('smile', 'stand'),
    teacherShrugging: teacher('puzzled', 'shrug'),
    teacherAmazed: teacher('wow', 'cheer'),
  }),
  /** "There is a smaller one!" */
  smaller: bubble('还有更小的！', 'left'),
};
