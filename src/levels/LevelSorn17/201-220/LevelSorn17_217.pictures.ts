import {
  animal,
  bubble,
  bust,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  placeCard,
  ring,
  sparkles,
  states,
  stroke,
} from '#draw';

const driver = (face: Face) => bust('santa', 250, { face });

const bare = driver('smile');
const [left, right] = [bare.spot('leftEye'), bare.spot('rightEye')];
const [, eyesY] = bare.spot('eyes');

const santa = (face: Face) =>
  group(
    driver(face).ink(),
    melt(ring(100, 100, 8, 'gold').at(...left), ring(100, 100, 8, 'gold').at(...right)).ink('ink', 2),
  ).at(0, -eyesY);

/** A lump of snow. */
const lump = (width: number) =>
  melt(
    oval(width, width * 0.72, 'snow'),
    oval(width * 0.6, width * 0.6, 'snow').at(-width * 0.14, width * 0.16),
    oval(width * 0.5, width * 0.5, 'snow').at(width * 0.2, -width * 0.18),
  ).ink('seaDeep', 2.5);

/** A dog that has tied two twigs to its head, for the journey. They can slip, by `angle`. */
function reindeer(face: Face, angle: number) {
  const dog = animal('dog', 170, { face });
  const [x, y] = dog.spot('head');
  const twig = stroke('M0 0Q14 -34 34 -64M12 -30Q34 -34 44 -30M22 -46Q12 -62 8 -74', 8, 'bark').ink();
  return group(
    dog,
    group(twig.at(26, 40), twig.flip().at(-26, 40))
      .turn(angle)
      .at(x, y + 15),
  );
}

export const pictures = {
  night: placeCard('snow', { colouring: 'night' }),
  ...states({
    santa: santa('sad'),
    santaSneezing: santa('sneeze'),
    santaCheered: santa('happy'),
    santaGlad: santa('shock'),
  }),
  snow: group(lump(86).at(left[0], 0), lump(86).flip().at(right[0], 0)),
  clump: lump(42),
  sack: group(draw('🎁', 120).turn(12).at(10, 60), draw('🎁', 90).tint('green').turn(-14).at(0, 150)),
  wiper: melt(stroke('M84 66L8 2', 8, 'coal'), stroke('M-72 30L76 -22', 13, 'coal')).ink('white', 3),
  /** The frame of a windscreen, without any glass. */
  windscreen: group(stroke('M-146 70L-124 -50Q-121 -62 -108 -62H108Q121 -62 124 -50L146 70', 16, 'gold').ink()),
  sleigh: group(
    stroke('M-170 90V130M140 90V130M220 132H-190Q-236 128 -228 86', 14, 'gold').ink(),
    melt(
      fill('M-210 -90Q-150 -100 -130 -40H130Q150 -110 226 -110Q236 90 140 96H-130Q-200 80 -210 -90Z', 'crimson', 6),
      stroke('M-150 20Q0 60 170 10', 8, 'gold'),
    ).ink(),
  ),
  ...states({
    reindeer: reindeer('smile', 0),
    reindeerUnmasked: reindeer('shy', 24),
  }),
  sparkles: sparkles(90),
  /** "Ha ha! There's no glass, that's my beard!" */
  beard: bubble('哈哈！没玻璃，\n那是我的胡子！', 'right'),
  /** "Achoo! I still can't see." */
  blind: bubble('阿嚏！还是看不见！', 'right'),
  /** "A little brighter. Don't stop!" */
  brighter: bubble('亮一点了，别停！', 'right'),
  /** "Woof! I'm a stand-in." */
  standIn: bubble('汪，我是替班的！', 'topLeft'),
  /** "Hang on, you're no reindeer!" */
  clear: bubble('等等，你不是驯鹿！', 'right'),
};
