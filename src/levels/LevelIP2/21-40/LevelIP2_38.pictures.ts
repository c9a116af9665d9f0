/*
 * Draws the pictures for a level with two ponies, each in four moods. Two helpers fix the animal,
 * size and colours of each pony, so its moods differ only in the face passed in.
 */
import { type AnimalOptions, animal, bubble, draw, group, hearts, placeCard, pond, states } from '#draw';

/**
 * The options are spread last, so a caller could override even the colours given here.
 */
const brown = (options: AnimalOptions) => animal('horse', 300, { colour: 'wood', second: 'bark', ...options });
const white = (options: AnimalOptions) => animal('pony', 290, { colour: 'white', second: 'silver', ...options }).flip();

/**
 * The level's scene looks these pictures up by key, so a renamed key must change there too.
 */
export const pictures = {
  village: placeCard('village', { ground: 0.5, colouring: 'morning' }),
  ...states({
    pinkiepie: brown({ face: 'smile' }),
    brownProud: brown({ face: 'smug' }),
    brownCrying: brown({ face: 'cry' }),
    brownHappy: brown({ face: 'love' }),
  }),
  ...states({
    twilightsparkle: white({ face: 'smile' }),
    whiteProud: white({ face: 'smug' }),
    whiteCrying: white({ face: 'cry' }),
    whiteHappy: white({ face: 'love' }),
  }),
  hearts: hearts(170),
  /** In its puddle, up to the belly. */
  hippo: group(draw('🦛', 190), pond(210, 76).at(0, -52)),
  /** "I'm a horse too: a river horse!" */
  meToo: bubble('我也是马，河马！', 'left'),
};
