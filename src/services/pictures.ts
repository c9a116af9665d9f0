/** The recipes of the share cards: the pictures that friends see in a chat, often no larger than a stamp. */
import { type Art, animal, blackboard, draw, fridge, group, oval, panel, person, place, withFace, word } from '#draw';

const [WIDTH, HEIGHT] = [500, 400];

/** A few large words for the upper edge of a card. */
const headline = (text: string): Art => group(panel(468, 96, 'lemon'), word(text, 64)).at(0, 138);

/** "How does it fit in?" An elephant and a fridge that is smaller than its head. */
const elephant = group(
  place('kitchen', WIDTH, HEIGHT, 0.36),
  animal('elephant', 256, { face: 'worry' }).flip().at(-60, -56),
  fridge(84).at(196, -118),
  headline('怎么塞进冰箱？'),
);

/** "1 + 1 = 2", marked as wrong, and a boy who no longer understands the world. */
const sum = group(
  place('room', WIDTH, HEIGHT, 0.2),
  blackboard(470, 250).at(0, 60),
  word('1+1=2', 136, { colour: 'white', weight: 1 }).at(0, 112),
  person('boy', 290, { face: 'shock', pose: 'coverEars' }).at(-130, -145),
  draw('❌', 150).at(140, -74),
);

/** "Never press this!" A finger comes down on a button that is afraid of it. */
const redButton = group(
  place('stage', WIDTH, HEIGHT, 0.5),
  withFace(group(oval(300, 160, 'crimson').at(0, -24), oval(300, 160, 'red')), 'scared', { width: 130 }).at(0, -84),
  draw('👇', 150).at(0, 50),
  headline('千万别按！'),
);

/** The recipes, by table and key. */
export const pictures: Record<string, Record<string, readonly Art[]>> = {
  shareImage: { card: [elephant, sum, redButton].map((card) => card.crop(WIDTH, HEIGHT)) },
};
