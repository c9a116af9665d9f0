import { group, panel, person, placeCard, rect, states, type Who, word } from '#draw';

/** The two looks of the contestant with this number, who holds a sign over its head. */
const contestant = (n: number, who: Who) => {
  const holder = (face: 'smug' | 'shock') =>
    group(rect(10, 230, 'wood', 4).ink().at(62, 75), person(who, 220, { face, reach: { right: [62, -35] } }));
  return states({
    [`role_${n}`]: holder('smug'),
    [`outdone_${n}`]: holder('shock'),
    [`squashed_${n}`]: person(who, 220, { face: n === 2 ? 'dizzy' : 'strain', pose: 'lift' }),
  });
};

const numberSign = (digits: string) => group(panel(156, 84, 'white', 14), word(digits, 38));
const step = (x: number, top: number) =>
  group(rect(156, top + 385, 'gold', 8).ink(), word('★', 64, { colour: 'white' })).at(x, (top - 385) / 2);

export const pictures = {
  stage: placeCard('stage', {}, step(-162, -258), step(162, -258), step(0, -148)),
  ...contestant(1, 'cat'),
  ...contestant(2, 'fox'),
  ...contestant(3, 'sheep'),
  role_text_1: numberSign('99999'),
  role_text_2: numberSign('888888'),
  role_text_3: numberSign('898989'),
  role_text_4: word('别选错，哪个数最大？', 40),
  role_text_5: word('千万', 40, { colour: 'white' }).pad(18),
  banner: group(panel(480, 120, 'lemon'), word('千万 = 10000000', 56, { colour: 'red' })),
};
