import { animal, bottle, bubble, type Face, group, placeCard, states, sweat, withFace, word } from '#draw';

/** The margin below lets the question carry the bottle without covering it. */
const juice = (face: Face) => withFace(bottle(290, { level: 0.7, liquid: 'orange' }), face).pad(20, 26);

const cat = (face: Face) => animal('cat', 190, { pose: 'sit', face });

export const pictures = {
  /** Nothing here is flat but the question. */
  meadow: placeCard('meadow'),
  ...states({ cat: cat('shock'), catGlad: cat('happy') }),
  ...states({ wine: juice('worry'), wineFalling: juice('scared'), wineGlad: juice('happy') }),
  /** The question, bent like a shelf. */
  shelf: group(
    ...[...'别让瓶子掉下来'].map((character, i) => {
      const off = i - 3;
      return off === 0
        ? word(character, 46, { colour: 'red' }).at(0, -8)
        : word(character, 40)
            .turn(-4 * off)
            .at(44 * off, 2.4 * off * off);
    }),
    sweat(34).at(-34, -34),
    sweat(34).at(34, -34),
  ),
  /** "Ouch, so heavy!" Said by the character above. */
  groan: bubble('哎哟，好沉！', 'topRight'),
  /** "I'm too round, it takes something flat." */
  excuse: bubble('我太圆啦，得用平的', 'right'),
  /** "It falls when you let go! Put something flat under it." */
  advice: bubble('松手就掉！快垫个平的', 'right'),
  /** "Clouds are too soft, it takes something flat." */
  tooSoft: bubble('云太软啦，得用平的', 'right'),
  /** "Too low! Right under the bottle." */
  tooLow: bubble('太低啦，贴着瓶底放', 'right'),
};
