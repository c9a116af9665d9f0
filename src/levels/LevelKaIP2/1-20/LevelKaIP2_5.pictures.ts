import {
  animal,
  bubble,
  bucket,
  chest,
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

export const pictures = {
  room: placeCard('farm'),
  cabinet: chest(152),
  cabinetOpen: chest(152, { open: true }),
  chainsaw: wateringCan(120),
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
    bubble('妈妈！', 'right').at(-125, 70),
  ),
  hat: person('farmer', 470, { only: 'hat' }).centre(),
  /** "Not here either!" */
  notHere: bubble('这儿也没有！', 'right'),
};
