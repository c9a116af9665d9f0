import { animal, bubble, button, type Face, frame, melt, oval, person, place, placeCard, rect, states } from '#draw';

const photographer = (face: Face) => person('monkey', 260, { face, clothes: 'vest', colour: 'tan', hat: 'straw' });

const everybody = (elephant: Face) =>
  frame(
    1344,
    1008,
    place('savannah', 1344, 1008, { ground: 0.4 }),
    animal('giraffe', 900, { face: 'happy' }).flip().at(340, 20).ink(),
    animal('elephant', 540, { face: elephant }).at(-205, 50).ink(),
    animal('lion', 270, { face: 'wink' }).at(-560, -350).ink(),
    animal('rabbit', 210, { pose: 'sit', face: 'happy' }).at(130, -390).ink(),
    animal('penguin', 230, { face: 'smug' }).at(580, -370).ink(),
  ).scale(0.5);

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
  photo: everybody('happy'),
  /** The part of the photo round the elephant's eyes, which it has shut. */
  shutEyes: everybody('sleep').crop(150, 90, -142, 72),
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
  /** "I got in as well!" */
  meToo: bubble('我也跑进去啦！'),
};
