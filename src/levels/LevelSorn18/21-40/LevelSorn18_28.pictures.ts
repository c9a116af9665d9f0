import {
  animal,
  basket,
  bubble,
  draw,
  type Face,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  sparkles,
  states,
  withFace,
} from '#draw';

const actor = (face: Face, options: PersonOptions = {}) => person('archer', 380, { face, ...options });
const startled = actor('wow', { pose: 'wide' });
/** His head has become a tomato. */
const tomatoHead = (face: Face) => withFace(draw('🍅', 206), face, { width: 118, at: [0, -24] });

export const pictures = {
  stage: placeCard('stage'),
  basket: basket(170, { handle: false }),
  ...states({
    boy1: actor('calm', { pose: 'hips' }),
    boyChewing: actor('chew', { pose: 'hips' }),
    boyBored: actor('bored', { pose: 'shrug' }),
    boy2: group(startled, tomatoHead('wow').at(...startled.spot('head'))),
    /** With a worm on his head. */
    boyNibbled: group(
      startled,
      tomatoHead('scared').at(...startled.spot('head')),
      animal('worm', 110, { face: 'yum' })
        .ink()
        .at(...startled.spot('head'))
        .at(-62, 96),
    ),
  }),
  /** She casts the spell. */
  ...states({
    fairy: person('fairy', 215, { face: 'smile', reach: { left: [-44, -4] }, holdLeft: draw('🪄', 62).flip() }),
    fairyCasting: person('fairy', 215, { face: 'happy', reach: { left: [-48, 16] }, holdLeft: draw('🪄', 62).flip() }),
  }),
  burner: draw('🎬️', 120),
  light: group(oval(150, 74, 'cyan').fade(0.6), oval(110, 48, 'sky'), sparkles(90).at(-20, 0)),
  tomato: draw('🍅', 96),
  wreath: draw('💐', 120),
  cut: bubble('卡！脸没红', 'right'),
  bravo: bubble('过！红透了！', 'right'),
  /** The worm: "How fresh!" */
  fresh: bubble('真新鲜！', 'left'),
};
