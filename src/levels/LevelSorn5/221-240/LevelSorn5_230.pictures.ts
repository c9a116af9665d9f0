import {
  animal,
  bubble,
  draw,
  fill,
  group,
  headAndBody,
  musicNotes,
  person,
  placeCard,
  row,
  states,
  tree,
  word,
} from '#draw';

export const pictures = {
  customIcon: row([person('dad', 300, { colour: 'blue' }), person('man', 300), person('lady', 300)], 40),
  meadow: placeCard('meadow', { ground: 0.45 }),
  tree: tree(740, { look: 'tall', leaves: 'green' }),
  ...states({
    girl: person('lady', 270, { face: 'bored', pose: 'fold' }),
    girlFree: person('lady', 270, { face: 'happy', pose: 'sideRun' }),
    girlWaving: person('lady', 270, { face: 'happy', pose: 'wave' }),
  }),
  ...states({
    man1: person('dad', 310, { colour: 'blue', face: 'happy', pose: 'give', hold: '🎤' }),
    man2: person('dad', 310, { colour: 'blue', face: 'love', pose: 'hips' }),
    /** A worm looks out of his apple, and has taken the microphone. */
    encore: group(
      headAndBody('dad', 310, { face: 'shock', pose: 'give' }).head.ink(),
      animal('worm', 96, { face: 'happy' }).ink().at(88, 62),
      draw('🎤', 56).ink().at(128, 72),
    ),
    man3: person('dad', 310, { colour: 'blue', face: 'chew', reach: { right: [72, 0] }, hold: draw('🍎', 84) }),
  }),
  song: musicNotes(90, { count: 3 }),
  ...states({
    boy1: person('man', 270, { face: 'worry', pose: 'coverEars' }),
    boy2: person('man', 270, { face: 'smile', pose: 'give' }),
  }),
  /** "Take a break", folded into a plane. */
  slipper: group(fill('M-54 -4L54 -34L6 34L-10 12Z', 'white', 3), fill('M-10 12L54 -34L-18 36Z', 'smoke', 3)).ink(),
  /** "Crunch, crunch!" */
  dizzy1: word('咔嚓！', 44, { colour: 'crimson' }).turn(-12),
  dizzy2: word('咔嚓！', 44, { colour: 'crimson' }).turn(8),
  headphones: draw('🎧', 76),
  /** "I'll sing louder!" */
  louder: bubble('我再大声点！', 'middle'),
  /** "My turn!" */
  myTurn: bubble('该我唱啦！', 'right'),
  apple: draw('🍎', 84),
  /** "Don't feed me, I'm singing!" */
  stillSinging: bubble('别喂，我唱着呢！', 'middle'),
  /** "A letter from a fan? Thank you!" */
  thanks: bubble('歌迷来信？谢谢！', 'middle'),
  /** "Nearly!" and "Hands off my microphone!" */
  soClose: bubble('就差一点！', 'left'),
  mine: bubble('别抢我的话筒', 'middle'),
  /** "It would be rude to leave now." */
  polite: bubble('现在走太失礼了', 'right'),
};
