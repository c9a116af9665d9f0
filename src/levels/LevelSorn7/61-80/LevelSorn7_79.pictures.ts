import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  stroke,
} from '#draw';

const HEIGHT = 440;
const man = (face: Face, more: PersonOptions = {}) => person('uncle', HEIGHT, { face, ...more });
const puppy = (face: Face) => animal('corgi', 210, { pose: 'sit', face });
const heart = (size: number) =>
  group(
    fill('M0 26C-44 -2 -26 -38 0 -16C26 -38 44 -2 0 26Z', 'rose', 3),
    stroke('M-20 -8Q-19 -16 -12 -16', 4.5, 'pink'),
  )
    .fit({ width: size })
    .centre();

export const pictures = {
  park: placeCard('park', { ground: 0.42, colouring: 'evening' }),
  ...states({
    man: man('smile'),
    manTickled: man('happy', { pose: 'fold' }),
    manInLove: man('love'),
  }),
  /** Dark glasses with a rosy gleam, which hide the state of his eyes. */
  eye: melt(
    stroke('M-62 -4H62', 8, 'ink'),
    ...[-32, 32].map((x) => group(oval(56, 48, 'night'), oval(20, 12, 'pink').at(-8, 10)).at(x, 0)),
  ),
  ...states({
    girl: puppy('smile'),
    puppyKissing: puppy('love'),
    /** "His lunch tastes great!" */
    puppyFed: group(
      puppy('happy').ink(),
      draw('🌭', 92).ink().at(-30, -6),
      bubble('他的午饭真香！', 'left').at(-15, 155),
    ),
  }),
  /** What his eyes shine with, once one sees them. */
  heart: group(heart(84).turn(-14).at(-44, 0), heart(84).turn(14).at(44, 0)),
  bubble1: bubble('扑通！扑通！', 'left'),
  bubble2: bubble('找到啦！', 'middle', 'lemon'),
  /** "That one doesn't throb!" */
  onlyWord: bubble('那颗又不会跳！', 'left'),
  /** "That tickles! My heart has long gone to my head!" */
  notHere: bubble('痒！心早“上头”了', 'left'),
  /** "Warm, very warm! It's close by." */
  close: bubble('热了热了，就在旁边', 'left'),
  /** "Look, but don't touch!" */
  bashful: bubble('看归看，别碰哦！', 'left'),
};
