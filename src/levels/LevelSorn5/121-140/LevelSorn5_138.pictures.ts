import { animal, bubble, draw, type Face, group, person, placeCard, rect, states, word } from '#draw';

const HEIGHT = 560;
const head = (face: Face) => person('fox', HEIGHT, { face, only: 'head' });
const body = person('fox', HEIGHT, { only: 'body', clothes: 'shirt', colour: 'blue' });

/** A crib with an answer on it. */
const crib = (answer: string, angle: number) =>
  group(rect(86, 50, 'lemon', 4), word(answer, 26))
    .ink()
    .turn(angle);
const [chestX, chestY] = body.spot('chest');

export const pictures = {
  /** The hen with her exercise book. */
  copier: group(animal('hen', 190, { face: 'worry' }).ink(), draw('📝', 92).at(-62, -34)).hovering(),
  /** "Don't move, I haven't finished copying!" */
  waitForMe: bubble('别动，我还没抄完！', 'right'),
  classroom: placeCard('classroom', { ground: 0.3 }),
  ...states({ girl1: head('smug'), foxWhistling: head('whistle'), foxCaught: head('shock') }),
  girl2: group(
    body,
    crib('1+1=2', -8).at(chestX, chestY),
    crib('ABCD', 10).at(chestX - 6, chestY - 58),
    crib('3×3=9', -4).at(chestX + 4, chestY - 118),
  ),
  /** The hen in the fox's bag: "I'm its deskmate, not its lunch!" */
  ...states({
    bag: draw('🎒', 126),
    bagOpen: group(
      animal('hen', 100, { face: 'pout' }).at(4, 72).ink(),
      draw('🎒', 126).ink(),
      bubble('我是同桌，\n不是午饭！', 'left').at(130, 160),
    ),
  }),
  table: group(
    rect(400, 450, 'tan', 10).at(0, -115),
    rect(330, 330, 'wood', 8).at(0, -100),
    rect(450, 40, 'wood', 12).at(0, 130),
    group(rect(120, 70, 'white', 4), word('100分', 34, { colour: 'red' })).at(0, -30),
  ).boxed({ left: -225, right: 225, bottom: -340, top: 340 }),
};
