import {
  bubble,
  type Colour,
  frame,
  group,
  hearts,
  melt,
  oval,
  pair,
  person,
  placeCard,
  rect,
  states,
  stroke,
  table,
  tv,
  word,
} from '#draw';

const SCREEN = [288, 208] as const;
const GREYS: readonly Colour[] = ['white', 'stone', 'lilac', 'coal'];

/** A screen full of snow. Each `seed` scatters it differently. */
const snow = (seed: number) =>
  frame(
    ...SCREEN,
    rect(...SCREEN, 'grey'),
    ...Array.from({ length: 26 }, (_, i) =>
      stroke('M-220 0H220', 8, GREYS[(i + seed) % 4]!, {
        flat: true,
        dash: [6 + (i % 3) * 4, 9, 5, 14 + (i % 5) * 2],
      }).at(((i * 37 + seed * 23) % 60) - 30, i * 8 - 100),
    ),
  ).plain();

export const pictures = {
  bedroom: placeCard('bedroom', { colouring: 'pink', ground: 0.26 }, table(440, 120).at(0, -238)),
  // The set has a foot for the two aerials that turn.
  tv: group(oval(110, 60, 'stone').ink().at(27, 132), tv(400, { colour: 'teal', aerial: false }).pin('screen')).crop(
    412,
    330,
    27,
    0,
  ),
  aerials: melt(
    rect(7, 220, 'silver', 3).at(0, 110),
    rect(12, 120, 'grey', 4).at(0, 60),
    oval(30, 30, 'red').at(0, 226),
  )
    .ink()
    .crop(110, 260, 0, 130),
  film: frame(
    ...SCREEN,
    rect(...SCREEN, 'wallPink').plain(),
    pair('prince', 'princess', 260, { pose: 'handInHand' }).at(0, -40),
    hearts(50).at(108, 64),
  ).plain(),
  /** "The End" */
  filmOver: frame(...SCREEN, rect(...SCREEN, 'dusk'), word('全剧终', 72, { colour: 'lemon' })).plain(),
  signal1: snow(0),
  signal2: snow(1),
  ...states({
    auntie: person('auntie', 300, { pose: 'sit', face: 'angry' }),
    auntieHopeful: person('auntie', 300, { pose: 'sit', face: 'wow' }),
    auntieCrying: person('auntie', 300, { pose: 'sit', face: 'cry' }),
  }),
  /** "It's the last episode!" */
  finale: bubble('正演大结局呢！', 'left'),
  /** "I've slapped it all evening." */
  slap: bubble('拍一晚上了，没用', 'left'),
  /** "Half of it! Leave that one so!" */
  half: bubble('有影了！这根别动', 'left'),
  /** "And now it's over?!" */
  over: bubble('这就演完啦？！', 'left'),
};
