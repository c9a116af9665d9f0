import { bubble, type Face, group, lighter, person, placeCard, rect, states, stroke } from '#draw';

const friend = (face: Face) => person('woman', 330, { face, pose: 'sit', hold: '🎂' });

export const pictures = {
  room: placeCard('livingRoom', { ground: 0.45 }),
  ...states({
    girl1: person('lady', 370, { face: 'puzzled', pose: 'hips' }),
    girl2: person('lady', 370, { face: 'happy', pose: 'coverMouth' }),
  }),
  ...states({
    man1: person('man', 390, { face: 'worry', pose: 'back' }),
    man2: person('man', 390, { face: 'smug', pose: 'hips', hair: 'long' }),
  }),
  ...states({ otherGirl: friend('shy'), friendCaught: friend('shock') }),
  chair: group(
    ...[-78, 78].map((x) => rect(24, 40, 'bark', 6).at(x, -150)),
    rect(226, 290, 'teal', 64).at(0, 15),
    rect(160, 190, lighter('teal', 0.25), 40).at(0, 35).plain(),
    rect(196, 64, lighter('teal', 0.25), 24).at(0, -68),
    rect(200, 60, 'teal', 16).at(0, -112),
    ...[-108, 108].map((x) => rect(58, 150, 'teal', 28).at(x, -70)),
  ),
  hair: stroke('M38 -68C-26 -76 -58 -42 -14 -28S52 -4 8 12S-56 30 -22 48S40 50 46 68', 6, 'hair').pad(8, 2),
  seen: bubble('我都看见啦！', 'left'),
  notMine: bubble('我可是短发！', 'left'),
  hush: bubble('嘘！别出声！', 'middle'),
};
