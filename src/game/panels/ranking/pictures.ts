/** The recipes of the video ranking's panel, of its list and of its entry on the start scene. */
import {
  type Art,
  type Colour,
  confetti,
  draw,
  frame,
  group,
  melt,
  oval,
  panel,
  person,
  place,
  poly,
  rect,
  ribbon,
  ring,
  states,
  word,
} from '#draw';

/** A step of the podium, with its number. Its top lies at y 0. */
const step = (number: string, height: number, colour: Colour): Art =>
  melt(rect(120, height, colour, 8), word(number, 44, { colour: 'white' })).at(0, -height / 2);

/** Stands an animal on a step. */
const winner = (who: 'cat' | 'fox' | 'rabbit', face: 'happy' | 'love' | 'wow'): Art =>
  person(who, 130, { pose: 'cheer', face }).ink().at(0, 65);

const podium = frame(
  410,
  280,
  place('stage', 410, 280),
  confetti(380, 130).at(0, 60),
  group(step('2', 70, 'silver'), winner('rabbit', 'happy')).at(-122, -70),
  group(step('3', 50, 'tan'), winner('cat', 'wow')).at(122, -90),
  group(step('1', 100, 'gold'), winner('fox', 'love')).at(0, -40),
).rounded(24);

/** One of the two ends of a medal's ribbon. */
const ribbonEnd = (colour: Colour): Art =>
  poly(
    [
      [-24, 36],
      [-8, 36],
      [6, 8],
      [-10, 8],
    ],
    colour,
  );

/** The mark of a place in the ranking, to which the game adds the number. The medal is white, to be coloured. */
const marks = states({
  badge: oval(44, 44, 'lemon'),
  medal: melt(ribbonEnd('rose').flip(), ribbonEnd('red'), oval(50, 50, 'white'), ring(42, 42, 3, 'smoke')),
});

/** One of the rays that turn behind the cup. */
const ray = poly(
  [
    [0, 0],
    [-6, 21],
    [6, 21],
  ],
  'lemon',
  2,
).plain();

export const pictures: Readonly<Record<string, Readonly<Record<string, Art>>>> = {
  Top50Video: { title: ribbon('热门视频', 'purple'), podium },
  TopVideoRank: {
    title: ribbon('最热榜单', 'purple'),
    nobody: group(
      step('2', 70, 'silver').at(-122, -30),
      step('3', 50, 'tan').at(122, -50),
      group(step('1', 100, 'gold'), person('cat', 180, { pose: 'shrug', face: 'puzzled' }).ink().at(0, 90)),
    ),
    searcher: person('rabbit', 240, { pose: 'point', face: 'wow', hold: '🔎' }).ink(),
  },
  TopVideoItem: {
    paper: panel(200, 258, 'white', 22),
    clapper: group(rect(166, 166, 'lilac').plain(), draw('🎬', 84)),
    frame: ring(174, 174, 9, 'white', 18).ink(),
    ...marks,
    heart: draw('❤️', 28).ink(),
  },
  Top50VideeUtils: {
    ligth: group(...Array.from({ length: 8 }, (_, i) => ray.turn(i * 45))),
    cup: draw('🏆', 60).fit({ width: 38, height: 31 }).ink(),
  },
};
