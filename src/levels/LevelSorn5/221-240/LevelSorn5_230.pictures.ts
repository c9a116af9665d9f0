import { bubble, dizzyStars, draw, musicNotes, person, placeCard, row, states, tree } from '#draw';

export const pictures = {
  customIcon: row([person('dad', 300), person('man', 300), person('lady', 300)], 40),
  meadow: placeCard('meadow', { ground: 0.45 }),
  tree: tree(740, { look: 'tall', leaves: 'green' }),
  ...states({
    girl: person('lady', 270, { face: 'bored', pose: 'fold' }),
    girlFree: person('lady', 270, { face: 'happy', pose: 'sideRun' }).flip(),
  }),
  ...states({
    man1: person('dad', 310, { face: 'happy', pose: 'give', hold: '🎤' }),
    man2: person('dad', 310, { face: 'love', pose: 'hips' }),
    man3: person('dad', 310, { face: 'dizzy' }),
  }),
  song: musicNotes(90, { count: 3 }),
  ...states({
    boy1: person('man', 270, { face: 'angry', pose: 'coverEars' }),
    boy2: person('man', 270, { face: 'angry', pose: 'give' }),
  }),
  slipper: draw('🩴', 80),
  dizzy1: dizzyStars(150),
  dizzy2: dizzyStars(150).flip(),
  apple: draw('🍎', 84),
  /** "Thank you, thank you!" */
  thanks: bubble('谢谢捧场！', 'middle'),
  /** "Nearly!" and "Hands off my microphone!" */
  soClose: bubble('就差一点！', 'left'),
  mine: bubble('别抢我的话筒', 'middle'),
  /** "It would be rude to leave now." */
  polite: bubble('现在走太失礼了', 'right'),
};
