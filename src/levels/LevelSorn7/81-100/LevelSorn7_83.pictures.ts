import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  group,
  magnifier,
  melt,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  states,
  steam,
  steps,
  stroke,
  telescope,
  towel,
} from '#draw';

const seeker = (face: Face, pose: Pose) => person('grandma', 300, { face, pose });
/** One bun, as large as the cat can carry. */
const bun = oval(46, 38, 'paper').ink();
/** Steamed buns in their basket: at first three. */
const basketOf = (...places: readonly number[]) =>
  group(
    ...places.map((x, i) =>
      oval(66, 54, 'paper')
        .ink()
        .at(x, i === 2 ? 38 : 16),
    ),
    melt(rect(140, 44, 'tan', 10).at(0, -16), rect(140, 10, 'wood').at(0, -14)).ink(),
  );
const buns = basketOf(-34, 34, 0);

const rock = draw('🪨', 150).tint('silver').ink();
const cap = draw('🧢', 84).ink();
const cat = animal('cat', 130, { pose: 'sit', face: 'smug' }).ink();
const paw = oval(22, 26, 'amber').ink();
const caughtCat = animal('cat', 130, { pose: 'sit', face: 'shock' }).ink();

const leaf = fill('M0 -30C24 -16 24 14 0 32C-24 14 -24 -16 0 -30Z', 'amber');
const colours = ['amber', 'orange', 'crimson', 'gold', 'wood'] as const;
/** A heap of autumn leaves, large enough to hide in. */
const heap = group(
  fill('M-210 90C-200 -10 -110 -80 0 -86S200 -10 210 90Q0 110 -210 90Z', 'orange').ink(),
  ...steps(-190, 190, 34).map((x, i) =>
    leaf
      .tint(colours[i % colours.length]!)
      .scale(1.25)
      .turn(x / 3 + (i % 2 ? 24 : -24))
      .ink()
      .at(x, 72 - (x * x) / 240),
  ),
  ...steps(0, 42, 1).map((i) => {
    const x = ((i * 83) % 380) - 190;
    const top = 80 - (x * x) / 290;
    return leaf
      .tint(colours[i % colours.length]!)
      .turn((i * 67) % 360)
      .at(x, top - ((i * 41) % (top + 84)));
  }),
);
/** A toy periscope, which looks to the right. */
const periscope = (eye: number) =>
  group(
    melt(stroke('M0 50V-30Q0 -54 26 -54', 30, 'cyan'), rect(40, 12, 'blue').at(0, 6)),
    oval(38, 44, 'white').at(38, 54).ink(),
    oval(16, 20, 'ink').at(eye, 54).plain(),
  );

export const pictures = {
  meadow: placeCard('park', { ground: 0.6, colouring: 'autumn' }),
  ...states({
    girl1: seeker('puzzled', 'salute'),
    seekerShrugging: seeker('worry', 'shrug'),
    girl2: seeker('happy', 'point'),
  }),
  /** Somebody in Grandpa's cap crouches behind the stone. */
  ...states({
    stone: group(cap.at(-6, 82), rock),
    stoneCat: group(cat.at(0, 82), cap.at(cat.spot('head')[0], cat.spot('head')[1] + 122), rock),
    stoneCatMunching: group(
      cat.at(0, 82),
      cap.at(cat.spot('head')[0], cat.spot('head')[1] + 122),
      rock,
      bun.at(cat.spot('mouth')[0], cat.spot('mouth')[1] + 70),
    ),
    stoneCatSpotted: group(
      caughtCat.at(0, 110),
      cap.at(cat.spot('head')[0], cat.spot('head')[1] + 150),
      rock,
      bun.at(cat.spot('mouth')[0] + 10, cat.spot('mouth')[1] + 80),
      ...[-14, 34].map((x) => paw.at(cat.spot('mouth')[0] + x, cat.spot('mouth')[1] + 76)),
    ),
  }),
  water: heap,
  /** The periscope at full length, with its eye on the cat. */
  spyglass: group(
    melt(
      stroke('M0 170V-90Q0 -114 26 -114', 30, 'cyan'),
      rect(40, 12, 'blue').at(0, -50),
      rect(40, 12, 'blue').at(0, 40),
    ),
    oval(50, 56, 'white').at(40, 114).ink(),
    oval(22, 28, 'ink').at(46, 118).plain(),
  ),
  ...states({ pipe: periscope(42), periscopeLooks: periscope(32) }),
  /** Leaves over the lower end of the periscope. */
  foot: group(leaf.tint('gold').turn(70).at(-12, 0), leaf.turn(110).at(14, -2)),
  flyingLeaves: group(
    ...[-60, 0, 56].map((x, i) =>
      leaf
        .tint(colours[i]!)
        .turn(50 * i)
        .at(x, x ? 0 : 36),
    ),
  ),
  ...states({
    pot1: group(buns, steam(50).at(0, 88)),
    pot2: group(buns, steam(90).at(0, 108)),
    pot3: basketOf(-34, 34),
  }),
  /** Grandpa comes up for dinner, with a leaf on his head and a hand for his periscope. */
  man: group(
    person('grandpa', 300, { face: 'yum', pose: 'cheer', colour: 'teal', reach: { right: [64, 58] } }),
    leaf.turn(70).ink().at(10, 150),
  ),
  telescope: telescope().scale(1.4),
  magnifier: magnifier(110),
  clothes: towel(90),
  smell: bubble('好香啊！\n开饭啦？', 'middle'),
  /** "Put that bun down!" */
  thief: bubble('放下我的\n包子！', 'top'),
  /** His stomach. */
  gurgle: bubble('肚子咕噜噜～', 'left'),
};
