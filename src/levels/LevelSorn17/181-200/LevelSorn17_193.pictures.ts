import { animal, blackboard, bubble, type Colour, card, draw, frame, group, person, place, states, word } from '#draw';

const NUMBERS = ['One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven', 'Eight', 'Nine', 'Ten'];

const proudDog = animal('dog', 150, { pose: 'sit', face: 'happy' });
/** The dog with a doctor's cap: it can count to ten, too. */
const graduate = group(proudDog.ink(), draw('🎓', 96).ink().at(proudDog.spot('head')[0], 80));

/** The blackboard, with ten entries in two rows of five. */
const board = (entries: readonly string[], size: number) =>
  group(
    blackboard(480, 300),
    ...entries.map((entry, i) => {
      const colour: Colour = i === entries.length - 1 ? 'yellow' : 'white';
      return word(entry, size, { colour }).at(88 * (i % 5) - 176, i < 5 ? 36 : -62);
    }),
  );

export const pictures = {
  classroom: card(frame(510, 590, place('classroom', 510, 590, { ground: 0.2, colouring: 'mint' }))),
  icon: board([...'OTTFFSSEN?'], 80),
  spelledOut: board(NUMBERS, 28),
  /** "English today", and what it ought to say: "Counting today". */
  todayEnglish: word('今天学英语', 26, { colour: 'meadow' }),
  todayCounting: word('今天学数数', 32, { colour: 'yellow' }),
  ...states({
    teacher: person('teacher', 250, { face: 'talk', pose: 'wave', hairColour: 'gold' }),
    teacherPuzzled: person('teacher', 250, { face: 'puzzled', pose: 'think', hairColour: 'gold' }),
    teacherPleased: person('teacher', 250, { face: 'happy', pose: 'cheer', hairColour: 'gold' }).flip(),
  }),
  ...states({
    pupil: animal('dog', 150, { pose: 'sit', face: 'dizzy' }),
    pupilAmazed: graduate,
    pupilFloored: animal('dog', 150, { pose: 'lie', face: 'dizzy' }),
  }),
  /** It counts to ten, too. */
  woof: bubble('汪×10', 'right'),
  hello: bubble('Hello!', 'left'),
  /** "One capital letter, please." */
  capital: bubble('写一个大写字母', 'left'),
  /** "Oh dear! This is the counting lesson!" */
  maths: bubble('哎呀！\n这节是数学课！', 'left'),
  /** "Repeat after me: woof!" */
  repeat: bubble('跟我念：汪！', 'left'),
  praise: bubble('Very good!', 'left'),
};
