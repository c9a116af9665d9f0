import {
  animal,
  bubble,
  bucket,
  chest,
  draw,
  type Face,
  frame,
  group,
  nest,
  type Pose,
  person,
  placeCard,
  states,
  wateringCan,
} from '#draw';

const farmer = (face: Face, pose: Pose) => person('farmer', 470, { face, pose, without: ['hat'] });
/** Behind the front of the chest, and high in its box, so that a hat can land on it. */
const hen = (face: Face) =>
  frame(220, 430, animal('hen', 230, { face }).at(0, 92), chest(152, { open: true, only: 'front' }).at(-10, 20));

export const pictures = {
  room: placeCard('farm'),
  /** The yellow feather in its lid is the twin's. */
  cabinet: group(chest(152).ink(), draw('🪶', 60).tint('yellow').turn(112).at(42, -38)),
  cabinetOpen: chest(152, { open: true }),
  /** The hen in the chest is the chick's real mother. */
  mum: hen('whistle'),
  mumGlad: hen('love'),
  chainsaw: frame(132, 130, wateringCan(120).at(0, -24)),
  chair: bucket(130),
  ...states({
    man: farmer('puzzled', 'salute'),
    manDenying: farmer('worry', 'shrug'),
    manWorried: farmer('shy', 'coverMouth'),
    manCaught: farmer('wow', 'shrug'),
  }),
  /** The chick takes the first one it sees for its mother. */
  money: frame(
    440,
    240,
    group(animal('chick', 84, { face: 'happy' }).at(0, 24), nest(120, 40, { only: 'front' }).at(0, -14)),
    bubble('妈妈！', 'left').at(104, 70),
  ),
  // Low in its box, so that it sits on his head as any hat does.
  hat: frame(286, 168, person('farmer', 470, { only: 'hat' }).centre().at(0, -30)),
  /** Its twin: "Me too!" */
  second: animal('chick', 96, { face: 'happy' }),
  meToo: bubble('还有我呢！', 'middle'),
  /** "Who's calling for mum?" */
  notPeeping: bubble('谁在叫妈妈？', 'left'),
  /** "Not here either!" */
  notHere: bubble('这儿也没有！', 'right'),
};
