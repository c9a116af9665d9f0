/*
 * Draws a living room, six framed photos, a box and a cat for a sorting puzzle. The photos come in
 * two sets with the same keys, calm and with the suffix Cross, and the level builds the second key
 * from the first, so a photo needs both.
 */
import {
  type Art,
  animal,
  box,
  bubble,
  type Colour,
  draw,
  frame,
  group,
  oval,
  placeCard,
  rect,
  states,
  stroke,
  withFace,
} from '#draw';

/**
 * The window is 20 narrower than the card and sits 11 above its centre, which leaves 10 at the
 * sides and top but 32 at the bottom, like an instant photo.
 */
const photo = (subject: Art, backdrop: Colour) =>
  group(rect(128, 146, 'white', 5).ink(), frame(108, 104, rect(108, 104, backdrop).plain(), subject).at(0, 11));
/**
 * Path y runs downwards, so a control point at 24 makes the string sag, by 12 in the middle.
 */
const string = (y: number) => stroke('M-255 0Q0 24 255 0', 5, 'bark').plain().at(0, y);
const cushion = oval(220, 62, 'rose').ink().at(0, -152);

export const pictures = {
  livingRoom: placeCard('livingRoom', { colouring: 'mint', ground: 0.4 }, string(355), string(185), cushion),
  photo_1: photo(draw('🍎', 84), 'sand'),
  photo_2: photo(animal('dog', 84, { pose: 'sit' }), 'sky'),
  photo_3: photo(draw('🍇', 84), 'sand'),
  photo_4: photo(animal('rabbit', 90), 'sky'),
  photo_5: photo(draw('🍌', 84), 'sand'),
  photo_6: photo(animal('pig', 80), 'sky'),
  photo_1Cross: photo(withFace(draw('🍎', 84), 'angry'), 'sand'),
  photo_2Cross: photo(animal('dog', 84, { pose: 'sit', face: 'furious' }), 'sky'),
  photo_3Cross: photo(withFace(draw('🍇', 84), 'angry'), 'sand'),
  photo_4Cross: photo(animal('rabbit', 90, { face: 'furious' }), 'sky'),
  photo_5Cross: photo(withFace(draw('🍌', 84), 'angry'), 'sand'),
  photo_6Cross: photo(animal('pig', 80, { face: 'furious' }), 'sky'),
  photo_box: box(185, { open: true }),
  boxFront: box(185, { open: true, only: 'front' }),
  ...states({
    cat: animal('cat', 160, { pose: 'sit', face: 'love' }),
    catSulking: animal('cat', 160, { pose: 'sit', face: 'pout' }),
    catShocked: animal('cat', 160, { pose: 'sit', face: 'shock' }),
    catAsleep: animal('cat', 160, { pose: 'sit', face: 'sleep' }),
    catContent: animal('cat', 160, { pose: 'sit', face: 'happy' }),
  }),
  grumble: bubble('两个都占了，我睡哪儿？', 'middle'),
  /** "Six of us in one box?!" */
  crowded: bubble('六个挤一箱？！', 'middle'),
  claim: bubble('都是照片嘛！\n空箱子归我啦', 'middle'),
};
