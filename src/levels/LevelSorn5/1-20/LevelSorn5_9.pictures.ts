/*
 * Draws the street, its rabbit ladies, the husband and the speech bubbles. Three ladies come from
 * one helper and differ in colours and in what is sewn on: stripes, a single dot or stars. The
 * fourth takes her two states from the shared rabbit drawings instead.
 */
import { type Art, bubble, card, draw, hearts, oval, person, place, rect, states } from '#draw';
import { dottedRabbit, rabbitLady, warmRabbit } from './rabbitLady';

/**
 * The stripes widen by 8 for each step down, from 54 to 78.
 */
const striped = [-38, -62, -86, -108].map((y, i) => rect(54 + 8 * i, 9, 'white', 4).at(0, y));
const oneDot = [oval(50, 50, 'white').at(0, -76)];
const starry = [
  [-2, -44],
  [-24, -74],
  [24, -78],
  [0, -102],
].map(([x, y]) => draw('⭐', 24).at(x!, y!));

/**
 * The name becomes the key, so 'girl1' yields girl1 and girl1Cross. Only the face differs between
 * the two.
 */
const moods = (lady: string, colour: 'blue' | 'green' | 'purple', skin: 'white' | 'tan' | 'silver', sewnOn: Art[]) =>
  states({
    [lady]: rabbitLady(colour, { skin, pose: 'back', face: 'smile' }, ...sewnOn),
    [`${lady}Cross`]: rabbitLady(colour, { skin, pose: 'back', face: 'pout' }, ...sewnOn),
  });

/** He has been looking for her, with a rose. */
const husband = person('rabbit', 338, {
  colour: 'tan',
  clothes: 'jumper',
  pose: 'hips',
  face: 'love',
  reach: { left: [-80, -26] },
  holdLeft: '🌹',
});

export const pictures = {
  street: card(place('street', 1160, 820, 0.6), 0),
  ...moods('girl1', 'blue', 'tan', striped),
  ...moods('girl2', 'purple', 'white', oneDot),
  ...moods('girl3', 'green', 'silver', starry),
  ...states({ girl4: warmRabbit, girl4Charmed: dottedRabbit({ pose: 'clasp', face: 'love', look: 'right' }) }),
  husband,
  ladybird: draw('🐞', 56),
  love: hearts(110),
  /** "These are stripes!" */
  stripedReply: bubble('我这是条纹！', 'middle'),
  /** "I've got just one dot!" */
  oneDotReply: bubble('我只有一个点！', 'middle'),
  /** "These are stars!" */
  starryReply: bubble('我这是星星！', 'middle'),
};
