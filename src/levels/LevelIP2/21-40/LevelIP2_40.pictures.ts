import {
  type AnimalOptions,
  animal,
  bubble,
  type Colour,
  fill,
  group,
  melt,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  umbrella,
  word,
} from '#draw';

const pony = (options: AnimalOptions) => animal('pony', 190, { colour: 'tan', second: 'bark', ...options });
const snow = (x: number, y: number, size: number) =>
  oval(size, size * 0.6, 'white')
    .ink()
    .at(x, y);

const question = word('快挡住那个大雪球！', 38);
const board = (colour: Colour, nails: Colour) =>
  melt(rect(372, 76, colour, 12), ...[-170, 170].map((x) => oval(12, 12, nails).at(x, 0)));

export const pictures = {
  snow: placeCard('snow', { ground: 0.4 }),
  mountain: group(
    fill('M-215 200L-40 -130Q20 -215 90 -150L215 200Z', 'lilac', 14).ink(),
    fill('M-106 -4L-40 -130Q20 -215 90 -150L140 -10L92 -40L46 4L0 -40L-54 12Z', 'white', 10).plain(),
    // Snowdrifts round its foot.
    fill('M-225 214Q-190 150 -110 178Q-40 140 30 176Q100 140 150 176Q200 160 225 214Z', 'snow', 8).plain(),
  ),
  ...states({
    rarity: pony({ face: 'scared' }),
    ponySnowed: group(pony({ face: 'freeze' }).ink(), snow(-54, 76, 110), snow(0, -74, 196)).at(0, 11),
    ponyHappy: pony({ face: 'happy' }),
  }),
  ...states({
    stone: group(
      oval(130, 130, 'white').ink(),
      stroke('M-30 -34Q0 -50 28 -36M-44 12Q-30 40 0 44M20 6Q34 4 36 -10', 6, 'lilac').plain(),
    ),
    /** Burst open: only its lower half still holds the penguin. */
    stoneOpen: group(
      animal('penguin', 190, { face: 'pout' }).ink().at(0, 40),
      snow(0, 138, 84),
      fill('M-84 -14L-56 -34L-28 -12L0 -32L28 -12L56 -34L84 -14C84 86 -84 86 -84 -14Z', 'white').ink().at(0, -20),
    ),
  }),
  /** "Who has blocked the road? I was still rolling!" */
  whoBlocks: bubble('谁堵的路？我还没滚够！', 'middle'),
  /** The question, on a board as pale as the page: "Quick, block the snowball!" */
  title: group(board('#FBE3BC', '#E3BC86').plain(), question),
  titleBoard: group(board('tan', 'wood').ink(), question),
  umbrella: umbrella(190, 176, { colour: 'red', second: 'lemon' }),
  /** The sound of the umbrella on the board: "Knock!" */
  knock: word('咚！', 58, { colour: 'crimson' }),
  /** "My legs are stuck in the snow!" */
  stuck: bubble('腿陷在雪里，跑不动', 'left'),
};
