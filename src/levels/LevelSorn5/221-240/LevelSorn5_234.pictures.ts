import {
  animal,
  brickWall,
  bubble,
  cardLayer,
  draw,
  type Face,
  group,
  person,
  placeCard,
  speedLines,
  states,
  tree,
} from '#draw';

const reporter = (face: Face) => person('dad', 340, { face, hat: 'cap', pose: face === 'shock' ? 'sideRun' : 'carry' });
const lizard = draw('🦎', 110);

export const pictures = {
  yard: placeCard('garden', { ground: 0.45 }),
  tree: cardLayer(tree(780, { look: 'tall', leaves: 'green' }).at(-140, 10)),
  /** The lizard, as green as the leaves. */
  lizard: lizard.tint('#0A9A52').plain(),
  ...states({
    girl1: person('singer', 370, { face: 'worry', hat: '👒', extra: ['sunglasses'] }),
    girl2: group(
      person('singer', 370, { face: 'happy', extra: ['sunglasses'] }).ink(),
      draw('🐤', 76).at(0, 212),
      draw('👒', 120).at(0, 300),
    ),
    /** Now it's her turn to take a picture. */
    girlSnaps: person('singer', 370, {
      face: 'happy',
      hat: '👒',
      extra: ['sunglasses'],
      pose: 'carry',
      hold: draw('📷️', 110),
      look: 'left',
    }),
  }),
  ...states({
    man1: group(reporter('smug').ink(), draw('📷️', 80).at(0, 5)),
    /** He takes to his heels, with the lizard on his cap. */
    man2: group(reporter('shock').flip().ink(), speedLines(70, 110).at(125, -20), lizard.turn(-60).at(-4, 178)).at(
      -9,
      0,
    ),
  }),
  glare: draw('✨', 80),
  ...states({
    tiger: animal('tiger', 150, { pose: 'sit', face: 'angry', open: true }),
    tigerPosing: animal('tiger', 150, { pose: 'sit', face: 'wink' }),
  }),
  /** "A tiger? Front page!" */
  frontPage: bubble('老虎？上头条！', 'left'),
  wall: brickWall(290, 190),
  /** "Missed me! One more picture." */
  dodge: bubble('没碰着，再来一张', 'left'),
};
