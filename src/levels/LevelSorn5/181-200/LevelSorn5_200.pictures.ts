import { bubble, bucket, bust, candle, card, crack, ghost, mirror, person, place, states } from '#draw';
import { dustyGlass } from './dustyGlass';

export const pictures = {
  bathroom: card(place('washroom', 2556, 820, { colouring: 'pink' })),
  mirror: mirror(280, 400),
  /** The fox in the mirror. */
  reflection: bust('fox', 150, { face: 'smug' }).centre(),
  dirt: dustyGlass(250, 370, 125),
  crack: crack(110),
  ghost: ghost(230, { face: 'happy', pose: 'boo' }),
  ...states({
    fox: person('fox', 290, { face: 'puzzled' }),
    foxPosing: person('fox', 290, { face: 'smug', pose: 'hips' }),
  }),
  bucket: bucket(120),
  /** A candle. */
  fire: candle(120),
  /** "I'm empty!" */
  empty: bubble('桶里没水啦！', 'right'),
  /** "I only make soot!" */
  soot: bubble('我只会熏黑它！'),
};
