import {
  animal,
  bubble,
  bubbles,
  bust,
  draw,
  type Face,
  fill,
  group,
  hearts,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';

/** The cat sitting up, on the spot where she lay. */
const cat = (face: Face) => person('cat', 240, { face, pose: 'sit' }).at(0, -45);

const slidingCat = person('cat', 330, { face: 'shock', pose: 'lie' });

/** The puppy up to his chest in the sea. */
const puppy = (face: Face) => bust('dog', 165, { face }).pin('bottom', [0, -70]);
const bather = (face: Face) =>
  group(puppy(face).ink(), oval(220, 44, 'seaDeep').plain().at(0, -78), oval(250, 34, 'sea').plain().at(0, -92));
const goggles = draw('🥽', 130).at(...puppy('whistle').spot('eyes'));

export const pictures = {
  sea: placeCard('sea', { ground: 0.6 }),
  /** Far away and small: no place to send the cat to. */
  icemountain: group(
    fill('M-130 90L-96 -20L-50 -50L-18 -120L38 -74L66 -6L112 26L136 90Z', 'white', 6),
    fill('M-18 -120L38 -74L66 -6L112 26L136 90H30L6 10Z', 'ice', 6),
    stroke('M-96 -20L-60 10L-40 90', 4, 'ice'),
  ).scale(0.45),
  raft: group(
    ...[-165, -99, -33, 33, 99, 165].map((x) => rect(64, 92, x % 2 ? 'tan' : 'floor', 16).at(x, 0)),
    ...[-24, 24].map((y) => rect(408, 12, 'wood', 5).at(0, y)),
  ),
  ...states({
    rose_1: person('cat', 330, { face: 'smug', pose: 'lie', extra: ['sunglasses'] }),
    /** Her sunglasses have slipped. */
    roseSliding: group(
      slidingCat.ink(),
      draw('🕶️', 90)
        .turn(-75)
        .at(...slidingCat.spot('belly')),
    ),
    roseSoaked: group(cat('furious').ink(), draw('💦', 80).at(-110, 40), draw('💦', 80).flip().at(110, 40)),
    rose_2: cat('wow'),
    rose_3: cat('happy'),
  }),
  ...states({
    jack_1: bather('freeze'),
    diving: group(bather('whistle'), goggles),
    jack_2: group(person('dog', 240, { face: 'happy', pose: 'sit' }), hearts(60).at(60, 110)),
  }),
  bubbles: bubbles(110),
  ...states({
    /** "There's no room for me!" */
    noRoom: bubble('没我的\n位子！').at(15, 0),
    /** The fish: "Is there a seat for me?" */
    fishToo: bubble('还有我的座吗？'),
    /** The fish: "I'm a neighbour, not bait!" */
    notBait: bubble('我是邻居，\n不是鱼饵！').at(15, 0),
    /** "Squeeze up, it's warmer!" */
    squeeze: bubble('挤一挤，更暖和！', 'middle'),
    /** "Don't send the cat away!" */
    letHerStay: bubble('别赶走小猫！'),
  }),
  /** "Phew, I nearly gave up my seat!" */
  phew: bubble('好险，差点让座！'),
  /** "Five more minutes in the sun…" */
  later: bubble('再晒五分钟……'),
  fish: animal('fish', 80, { face: 'happy' }),
};
