import { draw, type Face, type Pose, person, phone, picnicCloth, placeCard, states } from '#draw';

const beauty = (face: Face, pose: Pose, dressed = true) =>
  person('singer', 350, { face, pose, ...(dressed && { hat: 'straw', extra: ['sunglasses'] }) });
const admirer = (face: Face, pose: Pose) => person('dad', 350, { face, pose });

export const pictures = {
  beach: placeCard(
    'beach',
    { ground: 0.5, colouring: 'evening' },
    picnicCloth(220, 110, { colour: 'cyan' }).at(0, -320),
  ),
  ...states({
    girl1: beauty('calm', 'fold'),
    girlPosing: beauty('happy', 'hips'),
    girl2: beauty('shock', 'sideRun', false),
  }),
  ...states({
    boy1: admirer('shy', 'wave'),
    boySad: admirer('sad', 'stand'),
    boy2: person('dad', 350, { face: 'happy', pose: 'sideRun', hold: phone(60) }),
  }),
  phone: phone(130),
  hat: draw('👒', 130).turn(24),
  glasses: draw('🕶️', 100).turn(-16),
};
