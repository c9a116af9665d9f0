import {
  bubble,
  card,
  curtain,
  type Face,
  group,
  type PersonOptions,
  person,
  place,
  rect,
  rod,
  states,
  window,
  word,
} from '#draw';

const teacher = (options: PersonOptions) => person('teacher', 370, options);
const friends = (face: Face) =>
  group(
    ...[person('girl', 250, { face, pose: 'carry' }).at(-62, 0), person('kid', 250, { face, pose: 'carry' }).at(62, 0)],
  );
const rail = rod(300).at(0, 205);

const comic = group(rect(150, 92, 'amber', 8), rect(5, 92, 'orange'), word('漫画', 40, { colour: 'red' }));

export const pictures = {
  classroom: card(place('classroom', 2600, 820, { ground: 0.4 })),
  ...states({
    teacher: teacher({ face: 'puzzled', pose: 'think' }),
    teacherHelpless: teacher({ face: 'worry', pose: 'shrug' }),
    teacherStrict: teacher({ face: 'angry', hold: comic.scale(0.8) }),
    teacherLaughing: teacher({ face: 'happy', pose: 'point' }),
  }),
  /** Two friends who share a comic. */
  ...states({ boygirl: friends('happy'), friendsShocked: friends('shock') }),
  book: comic,
  window: window(230, 250),
  ...states({
    boy: person('boy', 270, { face: 'shy' }),
    boyStunned: person('boy', 270, { face: 'shock', pose: 'gasp' }),
    boyFound: person('boy', 270, { face: 'happy', pose: 'cheer' }),
  }),
  ...states({
    curtain_1: group(curtain(250, 400, 'blue'), rail),
    curtain_2: group(curtain(60, 400, 'blue').at(-110, 0), rail),
  }),
  /** Giggling, from the right. */
  giggle: bubble('嘻嘻……', 'right'),
  /** "Push the classroom with one finger? Even I can't do that!" */
  tooLarge: bubble(word('一根手指推教室？\n我都推不动！', 30), 'left'),
  /** "Confiscated!" */
  confiscated: bubble('漫画没收！', 'left'),
  /** "Nobody here!" */
  nobody: bubble('没人！别往左拉！', 'middle'),
};
