import {
  animal,
  balloon,
  box,
  bubble,
  draw,
  type Face,
  group,
  type PersonOptions,
  person,
  placeCard,
  states,
  withFace,
  word,
} from '#draw';

const redBalloon = (face: Face) => {
  const shape = balloon(170);
  return withFace(shape, face, { at: shape.spot('middle'), width: 88 });
};
const bear = (options: PersonOptions) => person('bear', 300, options);

export const pictures = {
  beach: placeCard('beach'),
  fish: group(animal('fish', 96, { face: 'shock' }).ink(), draw('💦', 60).at(52, 46)),
  /** "Who poured out the sea?" */
  protest: bubble('谁把海倒了？', 'left'),
  ...states({ balloon: redBalloon('smug'), balloonTeasing: redBalloon('happy'), balloonCaught: redBalloon('wow') }),
  ...states({
    role: bear({ pose: 'stand', face: 'pout' }),
    bearJumping: bear({ pose: 'lift', face: 'strain' }).hovering(),
    bearFlying: bear({ pose: 'lift', face: 'happy' }).hovering(),
  }),
  /** A crate marked "This side up". */
  ...states({
    crate: group(box(180).ink(), word('此面向上 ↑', 28).at(0, -16)),
    crateRight: group(
      withFace(box(180), 'happy', { width: 112, at: [0, 20] }).ink(),
      word('此面向上', 28).at(-18, -46),
    ),
  }),
};
