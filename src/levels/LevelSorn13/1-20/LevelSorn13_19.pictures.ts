import {
  balloon,
  basket,
  draw,
  group,
  melt,
  oval,
  panel,
  person,
  place,
  rect,
  states,
  wateringCan,
  withFace,
} from '#draw';

export const pictures = {
  playground: place('playground', 2704, 820, { ground: 0.46 }),
  ...states({
    boy: person('uncle', 330, { face: 'puzzled', pose: 'shrug' }),
    manSplashed: person('uncle', 330, { face: 'shock', pose: 'coverEars' }),
    manCheering: person('uncle', 330, { face: 'happy', pose: 'cheer' }),
  }),
  gun: draw('🔫', 170),
  box: group(basket(210), panel(150, 62).at(0, -44)),
  /** A water balloon. */
  bomb: withFace(balloon(130, { colour: 'cyan', string: false }), 'sly'),
  oil: wateringCan(140),
  /** A foam dart, with a margin for the finger. */
  bullet: melt(rect(62, 26, 'blue', 6), oval(30, 34, 'orange').at(32, 0))
    .turn(-24)
    .ink()
    .pad(10, 18),
};
