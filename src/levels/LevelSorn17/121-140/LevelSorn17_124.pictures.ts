import {
  animal,
  bubble,
  cloud,
  draw,
  fill,
  group,
  log,
  oval,
  type PersonOptions,
  person,
  pit,
  placeCard,
  rect,
  shower,
  states,
} from '#draw';

const farmer = (options: PersonOptions) => person('farmer', 300, options);

/** The earth, cut open. Its lower corners follow those of the card. */
const earth = group(
  fill('M-252 -205H252V177Q252 203 226 203H-226Q-252 203 -252 177Z', 'floorDeep'),
  rect(504, 26, 'meadowDeep').at(0, 192),
  ...(
    [
      [-200, 100],
      [205, 60],
      [-195, -60],
      [195, -110],
    ] as const
  ).map(([x, y]) => oval(34, 18, 'floor').at(x, y)),
  pit(290, 380).at(0, 15),
).plain();

export const pictures = {
  meadow: placeCard('meadow', { ground: 0.56, colouring: 'evening' }),
  ground: earth,
  cloud: cloud(280, 'lilac').scale(1, 0.75),
  rain1: shower(280, 270, 1),
  rain2: shower(280, 270, 2),
  rain3: shower(280, 270, 3),
  water: rect(250, 226, 'seaDeep', 10).fade(0.7).plain(),
  ...states({
    man: farmer({ pose: 'lift', face: 'worry' }),
    manGargling: farmer({ pose: 'cheer', face: 'chew' }),
    manHelpful: farmer({ pose: 'give', face: 'sly', hold: draw('🪨', 96) }).flip(),
    manFree: farmer({ pose: 'cheer', face: 'happy' }),
  }),
  ...states({
    crow: animal('crow', 112, { face: 'smug', open: true }),
    crowAbashed: animal('crow', 112, { face: 'shock' }),
  }),
  stone: draw('🪨', 112),
  wood: log(130).ink().pad(14),
  /** "Throw stones in! That's how I drink." */
  advice: bubble('扔石头！\n我喝水就这样', 'right'),
  /** "Why does only the water rise?" */
  oops: bubble('咦，怎么\n只有水上来了', 'right'),
  /** The farmer, to the crow: "Would you like some stones?" */
  anyStones: bubble('要石头吗？', 'middle'),
  /** The crow, as he slides back: "The wall is slippery." */
  slippery: bubble('坑壁滑，\n我可有翅膀', 'right'),
  /** "However much it rains, he won't float." */
  heavy: bubble('雨再大，\n他也浮不起来', 'right'),
  /** "The book never said that." */
  floats: bubble('课本没教这个呀', 'left'),
};
