import {
  animal,
  barbell,
  bubble,
  draw,
  type Face,
  group,
  type PersonOptions,
  person,
  placeCard,
  rect,
  sparkles,
  states,
  word,
} from '#draw';

const bear = (options: PersonOptions) => person('bear', 480, { clothes: 'trunks', colour: 'navy', ...options });
/** He holds his paw up in the glove, which is a part of its own. */
const boxer = (face: Face) => bear({ face, pose: 'hips', reach: { left: [-92, -50] } });
const mouse = (height: number, face: Face) => animal('mouse', height, { face, pose: 'sit' }).flip();

export const pictures = {
  gym: placeCard('gym', { ground: 0.36, colouring: 'pink' }, rect(120, 14, 'wood', 5).at(-165, 110)),
  ...states({
    girl1: boxer('sly'),
    bearLaughing: boxer('happy'),
    /** "The air is lovely up here!" */
    bearTaller: group(
      group(boxer('happy').ink(), draw('🥊', 130).ink().at(-95, -5)).scale(1, 1.35).at(0, 84),
      bubble('上面空气\n真好！', 'right').at(-190, 390),
    ),
    /** "No glove? That'll hurt my paw!" */
    bearBare: group(
      bear({ face: 'scared', pose: 'wring' }).ink(),
      bubble('没手套？\n手会疼的！', 'right').at(-90, 295),
    ),
    girl2: bear({ face: 'shock', pose: 'run' }),
  }),
  /** The scoreboard, when the bear has run away. */
  score: group(rect(150, 96, 'navy', 8).ink(), word('1:0', 64, { colour: 'lemon' })),
  /** The bear's only boxing glove. */
  glove: draw('🥊', 130),
  man1: mouse(130, 'worry'),
  mouseTrembling: mouse(130, 'scared'),
  barbell: barbell(170, 'purple'),
  /** Under the barbell. */
  mouseFlat: group(mouse(130, 'dizzy').scale(1.3, 0.6).ink(), barbell(190, 'purple').ink().at(0, 62)),
  /** With the bear's glove on its forepaw, and the cup beside it. */
  mouseBoxing: group(
    mouse(210, 'happy').ink(),
    draw('🥊', 120).turn(24).ink().at(106, 0),
    draw('🏆', 84).ink().at(-128, -62),
  ),
  /** It has picked up the glove that the bear lost. */
  man2: group(
    mouse(350, 'happy').ink(),
    draw('🥊', 150).turn(24).ink().at(150, -10),
    draw('🏆', 110).ink().at(-170, -118),
  ),
  /** A magic potion of growth, behind the speech bubble. */
  syringe: group(draw('🧪', 120).turn(-45).ink(), sparkles(60).at(-36, 30)),
  /** "Come on, dare to box with me?" */
  bubble: bubble('敢跟我\n比拳击吗？', 'right'),
};
