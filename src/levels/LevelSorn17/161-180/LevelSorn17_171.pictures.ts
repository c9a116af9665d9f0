import { animal, bubble, type Face, fill, group, melt, oval, placeCard, rect, states, stroke } from '#draw';

const pad = melt(fill('M0 0L150 22A165 52 0 1 1 162 -10Z', 'leaf'), stroke('M0 0L-110 26M0 0L20 42', 3, 'lime')).at(
  0,
  -112,
);
const frog = (face: Face) => group(pad.scale(1.44).ink(), animal('frog', 360, { face }));
const mosquito = (face: Face) => animal('mosquito', 150, { face });

export const pictures = {
  pond: placeCard('pond', { ground: 0.5, colouring: 'morning' }),
  ...states({
    frog: frog('puzzled'),
    frogHungry: frog('pout'),
    frogSquinting: frog('bored'),
    frogFull: frog('chew'),
    lilyPad: pad.scale(1.44).ink(),
  }),
  /** The frog, carried off by what it has eaten. */
  frogFlies: group(
    ...[-1, 1].map((side) =>
      oval(140, 66, 'ice')
        .ink()
        .turn(side * -38)
        .at(side * 160, 90),
    ),
    animal('frog', 330, { face: 'shock' }).ink(),
  ).hovering(),
  /** "Bzzz!" */
  buzz: bubble('嗡嗡嗡！', 'right'),
  tongue: melt(rect(400, 20, 'pink', 10), oval(44, 36, 'pink').at(180, 0)),
  ...states({ mosquito: mosquito('sleep'), mosquitoSmug: mosquito('sly'), mosquitoStartled: mosquito('shock') }),
  /** "A mosquito? Where?" */
  where: bubble('蚊子？哪有蚊子？', 'middle'),
  /** "Too slow, I saw nothing." */
  slow: bubble('太慢了，没看见', 'middle'),
  /** "Not a thing is stirring." */
  nothingMoves: bubble('一点动静都没有', 'middle'),
  /** "Burp. It moved first!" */
  burp: bubble('嗝，是它先动的！', 'middle'),
};
