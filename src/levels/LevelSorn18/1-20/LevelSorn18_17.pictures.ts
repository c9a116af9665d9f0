import { animal, bottle, bubble, type Face, placeCard, states, withFace } from '#draw';

/** The margin below lets the question carry the bottle without covering it. */
const juice = (face: Face) => withFace(bottle(290, { level: 0.7, liquid: 'orange' }), face).pad(20, 26);

const cat = (face: Face) => animal('cat', 190, { pose: 'sit', face });

export const pictures = {
  /** Nothing here is flat but the question. */
  meadow: placeCard('meadow'),
  ...states({ cat: cat('shock'), catGlad: cat('happy') }),
  ...states({ wine: juice('worry'), wineFalling: juice('scared'), wineGlad: juice('happy') }),
  /** "I'm too round, it takes something flat." */
  excuse: bubble('我太圆啦，得用平的', 'right'),
  /** "It falls when you let go! Put something flat under it." */
  advice: bubble('松手就掉！快垫个平的', 'right'),
  /** "Clouds are too soft, it takes something flat." */
  tooSoft: bubble('云太软啦，得用平的', 'right'),
  /** "Too low! Right under the bottle." */
  tooLow: bubble('太低啦，贴着瓶底放', 'right'),
};
