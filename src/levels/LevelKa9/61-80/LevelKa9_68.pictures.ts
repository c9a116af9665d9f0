import { type Colour, desk, group, person, placeCard, rect, states, word, zzz } from '#draw';

/** A desk with a marked paper leaning against it. The paper's left half is free for a name tag. */
const marked = (marks: number) =>
  group(
    desk(232, 160),
    rect(212, 132, 'white', 4).at(0, 6).ink(),
    word(String(marks), 54, { colour: 'red', weight: 1 }).at(50, 26),
    word('分', 26, { colour: 'red' }).at(50, -18),
    rect(180, 5, 'silver', 2).at(0, -44).plain(),
  );

const tag = (name: string, colour: Colour) => group(rect(92, 76, colour, 6).ink(), word(name, 36)).turn(-5);

export const pictures = {
  classroom: placeCard('classroom', { colouring: 'blue', ground: 0.58 }),
  ...states({
    role_1: group(person('rabbit', 270, { face: 'sleep', tilt: -12 }).ink(), zzz(60).at(80, 50)),
    rabbitAghast: person('rabbit', 270, { face: 'shock', pose: 'cheer' }),
  }),
  ...states({
    role_2: person('bear', 240, { face: 'yawn', extra: ['glasses'] }),
    bearCross: person('bear', 240, { face: 'angry', extra: ['glasses'], pose: 'hips' }),
  }),
  ...states({
    role_3: person('cat', 240, { face: 'smug' }),
    catCross: person('cat', 240, { face: 'angry', pose: 'point' }),
  }),
  ...states({
    role_4: person('monkey', 240, { face: 'worry', pose: 'think' }),
    monkeyCaught: person('monkey', 240, { face: 'whistle', pose: 'back' }),
    monkeyCheering: person('monkey', 240, { face: 'happy', pose: 'cheer' }),
  }),
  desk100: marked(100),
  desk10: marked(10),
  desk99: marked(99),
  desk0: marked(0),
  text_1: tag('小兔', 'wallPink'),
  text_2: tag('小熊', 'meadow'),
  text_3: tag('小猫', 'sea'),
  text_4: tag('小猴', 'lemon'),
};
