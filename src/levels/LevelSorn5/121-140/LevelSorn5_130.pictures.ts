/*
 * Draws the backdrop, people, speech bubbles and faces of the garden level as one record. The
 * level's scene finds each picture by its key, so a key renamed here must be renamed there as
 * well. Looks of one figure keep the same height, 330 or 250.
 */
import { bubble, type Face, fill, group, melt, oval, person, placeCard, states, withFace, word } from '#draw';

/** A bubble so plump that it just hides the princess, and is soon out of her way. */
const PLUMP = 'M-118 0C-118 105 -80 155 0 155S118 105 118 0S80 -155 0 -155S-118 -105 -118 0Z';
/**
 * The words sit at y -75, below the face at 20. Empty text adds no word at all, so gum('smug') is
 * a bare face.
 */
const gum = (face: Face, text = '', size = 32) =>
  group(
    withFace(melt(fill(PLUMP, 'pink'), oval(48, 28, 'white').turn(-35).at(-66, 100)), face, {
      width: 130,
      at: [0, 20],
    }).ink(),
    ...(text ? [word(text, size, { rim: 'white' }).at(0, -75)] : []),
  );

export const pictures = {
  garden: placeCard('garden', { ground: 0.62 }),
  ...states({
    girl1: person('auntie', 330),
    auntieLaughing: person('auntie', 330, { face: 'happy', pose: 'wave' }),
    auntieAmazed: person('auntie', 330, { face: 'shock', look: 'right' }).at(8, 0),
  }),
  ...states({
    girl2: person('farmer', 330),
    farmerLaughing: person('farmer', 330, { face: 'happy', pose: 'shrug' }).at(-8, 0),
  }),
  girl3: person('princess', 250, { face: 'calm' }),
  princessCheering: person('princess', 250, { face: 'happy', pose: 'cheer' }),
  ...states({
    bubble: gum('smug'),
    tickled: gum('happy', '一根手指？\n好痒呀'),
    shocked: gum('shock', '这么多手指？\n要被搬走啦'),
    inTheWay: gum('smug', '还挡着她呢', 40),
    aside: gum('pout', '让开啦', 46),
    full: gum('smug', '轮到\n你藏啦', 52),
  }),
  notMe: bubble('我是来赏花的', 'left'),
  notMeEither: bubble('我是种花的', 'right'),
};
