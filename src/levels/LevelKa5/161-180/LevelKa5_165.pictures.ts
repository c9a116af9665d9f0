import { animal, bubble, draw, type Face, group, markerRing, person, placeCard, states, stroke, word } from '#draw';

const frog = (face: Face) => {
  const body = animal('frog', 180, { face });
  const [x, y] = body.spot('head');
  return group(body.ink(), draw('👑', 62).at(x, y + 62));
};
const horse = (face: Face) => animal('horse', 275, { face, colour: 'smoke', second: 'lilac' });

/** The arms and legs of Prince Who. */
const LIMBS = 'M-48 0L-92 -34M48 0L92 -34M-20 52V92H-36M20 52V92H36';

export const pictures = {
  palace: placeCard('palace', { ground: 0.5 }),
  ...states({
    princess: person('princess', 310, { face: 'smile' }),
    princessGrateful: person('princess', 310, { pose: 'cheer', face: 'love' }),
  }),
  ...states({ horse: horse('smile'), horseShy: horse('wow') }),
  ...states({
    boy: person('prince', 300, { pose: 'hips', face: 'smug' }),
    boyShy: person('prince', 300, { pose: 'shrug', face: 'shock' }),
  }),
  ...states({ frog: frog('smile'), frogShy: frog('wow') }),
  /** "I've only just arrived." */
  boyRemark: bubble('我刚到，还没救呢'),
  /** "Croak? I only know how to swim." */
  frogRemark: bubble('呱？我只会游泳', 'right'),
  /** "I'm a white horse, no prince." */
  horseRemark: bubble('我是白马，不是王子'),
  /** "I'm the one who was saved." */
  princessRemark: bubble('被救的是我呀', 'right'),
  /** "That's no name yet!" */
  titleRemark: bubble('这可不是名字呀', 'right'),
  /** "Thank you, Prince Who!" */
  thanks: bubble('谢谢你，谁王子！', 'right'),
  /** The word from the question, with a crown, arms and legs. */
  princeWho: group(
    stroke(LIMBS, 21, 'paper').plain(),
    stroke(LIMBS, 9, 'ink').plain(),
    word('谁', 118, { colour: 'red', rim: 'paper' }),
    draw('👑', 70).at(0, 84),
  ),
  /** Round one character, with room for a thumb. */
  circle: markerRing(58, 68).pad(17, 8),
};
