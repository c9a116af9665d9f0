import {
  bubble,
  draw,
  type Face,
  group,
  musicNotes,
  type Pose,
  person,
  phone,
  picnicCloth,
  placeCard,
  states,
  zzz,
} from '#draw';

const dancer = (face: Face, pose: Pose, dressed = true) =>
  person('singer', 350, { face, pose, ...(dressed && { hat: 'straw', extra: ['sunglasses'] }) });
const admirer = (face: Face, pose: Pose) => person('dad', 350, { face, pose });

export const pictures = {
  beach: placeCard(
    'beach',
    { ground: 0.5, colouring: 'evening' },
    picnicCloth(220, 110, { colour: 'cyan' }).at(0, -320),
  ),
  ...states({
    girl1: dancer('calm', 'fold'),
    girlPosing: dancer('happy', 'hips'),
    girl2: dancer('happy', 'sideRun', false),
  }),
  ...states({
    boy1: admirer('smile', 'wave'),
    boySad: admirer('sad', 'stand'),
    boy2: person('dad', 350, { face: 'happy', pose: 'sideRun', hold: phone(60) }),
  }),
  phone: phone(130, { content: draw('🎵', 44) }),
  tune: musicNotes(50),
  music: musicNotes(90, { count: 3 }),
  ...states({
    crab: group(draw('🦀', 84).ink(), zzz(40).at(40, 48)),
    crabDancing: group(draw('🦀', 84).ink(), musicNotes(44).at(76, 20)),
  }),
  /** "Hands off, the hat is my trademark!" */
  notMyHat: bubble('别拽，这是我的招牌帽！', 'left'),
  hat: person('singer', 165, { hat: 'straw', only: 'hat' }),
  /** "I'm the real dance queen!" */
  newQueen: bubble('我才是舞后！', 'right'),
  glasses: draw('🕶️', 60),
};
