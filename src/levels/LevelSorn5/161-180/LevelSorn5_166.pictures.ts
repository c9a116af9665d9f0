import {
  animal,
  bubble,
  button,
  type Face,
  frame,
  group,
  melt,
  oval,
  person,
  place,
  placeCard,
  rect,
  states,
} from '#draw';

const photographer = (face: Face) => person('monkey', 260, { face, clothes: 'vest', colour: 'tan', hat: 'straw' });

const everybody = (elephant: Face, others?: Face) => {
  const giraffe = animal('giraffe', 900, { face: others ?? 'happy' })
    .flip()
    .at(340, 20);
  const lion = animal('lion', 270, { face: others ?? 'wink' }).at(-560, -350);
  const rabbit = animal('rabbit', 210, { pose: 'sit', face: others ?? 'happy' }).at(130, -390);
  const penguin = animal('penguin', 230, { face: others ?? 'smug' }).at(580, -370);
  const art = frame(
    1344,
    1008,
    place('savannah', 1344, 1008, { ground: 0.4 }),
    giraffe.ink(),
    animal('elephant', 540, { face: elephant }).at(-205, 50).ink(),
    lion.ink(),
    rabbit.ink(),
    penguin.ink(),
  ).scale(0.5);
  return { art, smallOnes: [giraffe, lion, rabbit, penguin].map((one) => one.spot('eyes')) };
};
const blinking = everybody('happy', 'sleep');

export const pictures = {
  savannah: placeCard('savannah', { colouring: 'evening' }),
  camera: melt(
    rect(120, 50, 'coal', 14).at(-110, 170),
    rect(480, 350, 'coal', 40),
    rect(480, 60, 'silver', 26).at(0, 140),
    rect(360, 276, 'night', 12).at(0, -20),
    ...[90, 30].map((y) => oval(24, 24, 'silver').at(212, y)),
  ),
  /** The whole group, at half the size in which it is shown. */
  ...states({
    photo: everybody('happy').art,
    /** The parts round the others' eyes, which they have shut. */
    othersBlink: group(...blinking.smallOnes.map(([x, y]) => blinking.art.crop(74, 40, x / 2, y / 2))).endsAt(),
  }),
  /** The part of the photo round the elephant's eyes, which it has shut. */
  shutEyes: everybody('sleep').art.crop(150, 90, -142, 72),
  bt: button(90, 44, 'red'),
  ...states({
    photographer: photographer('puzzled'),
    photographerDazzled: photographer('dizzy'),
    photographerGlad: photographer('happy'),
  }),
  /** "It's only a belly again!" */
  complaint: bubble('怎么又是肚皮？'),
  /** "The elephant has blinked!" */
  blinked: bubble('大象闭眼啦！'),
  /** "Now the others have!" */
  othersBlinked: bubble('这回别人闭了！'),
};
