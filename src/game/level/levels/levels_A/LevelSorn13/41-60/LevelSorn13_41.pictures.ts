import { blackboard, bubble, button, draw, type Face, type Pose, person, placeCard, states } from '#draw';

const teacher = (face: Face, pose: Pose) => person('teacher', 300, { face, pose });

export const pictures = {
  classroom: placeCard('room', { colouring: 'mint' }, draw('🪴', 170).at(150, -125)),
  board: blackboard(430, 260),
  bt: button(84, 84, 'amber'),
  ...states({
    teacher: teacher('smile', 'stand'),
    teacherShrugging: teacher('puzzled', 'shrug'),
    teacherAmazed: teacher('wow', 'cheer'),
  }),
  /** "There is a smaller one!" */
  smaller: bubble('还有更小的！', 'left'),
};
