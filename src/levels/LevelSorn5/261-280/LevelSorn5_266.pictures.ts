import { bubble, draw, type Face, group, lighter, person, placeCard, rect, states, stroke } from '#draw';

const cat = (face: Face) => person('cat', 290, { face, pose: 'sit', hold: '🐟' });

const noodle = stroke('M38 -68C-26 -76 -58 -42 -14 -28S52 -4 8 12S-56 30 -22 48S40 50 46 68', 11, 'lemon').ink();
const slurper = person('man', 390, { face: 'kiss', pose: 'carry', hold: '🍜' });
const strands = group(
  stroke('M-9 -44C6 -22 -20 4 -12 44', 8, 'lemon').ink(),
  stroke('M7 -44C-8 -18 20 8 12 44', 8, 'lemon').ink(),
);
const whistler = person('man', 390, { face: 'whistle', pose: 'back' });

export const pictures = {
  room: placeCard('livingRoom', { ground: 0.45 }),
  ...states({
    girl1: person('lady', 345, { face: 'chew', hold: '🍚', look: 'right' }),
    girl2: person('lady', 345, { face: 'happy', hold: '🍚', look: 'right' }),
  }),
  ...states({
    /** The bowl shows behind his back. */
    man1: group(draw('🍜', 84).at(62, -28), whistler.ink()),
    man2: group(slurper.ink(), strands.at(slurper.spot('mouth')[0], slurper.spot('mouth')[1] - 44)),
  }),
  ...states({ otherGirl: cat('shy'), catCaught: cat('shock') }),
  chair: group(
    ...[-78, 78].map((x) => rect(24, 40, 'bark', 6).at(x, -150)),
    rect(226, 290, 'teal', 64).at(0, 15),
    rect(160, 190, lighter('teal', 0.25), 40).at(0, 35).plain(),
    rect(196, 64, lighter('teal', 0.25), 24).at(0, -68),
    rect(200, 60, 'teal', 16).at(0, -112),
    ...[-108, 108].map((x) => rect(58, 150, 'teal', 28).at(x, -70)),
  ),
  hair: noodle.pad(8, 2),
  seen: bubble('我都看见啦！', 'left'),
  notHers: bubble('我吃的是米饭！', 'left'),
  onlyFish: bubble('我只吃鱼！', 'middle'),
};
