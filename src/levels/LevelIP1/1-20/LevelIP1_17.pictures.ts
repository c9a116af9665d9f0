import { bubble, coin, draw, group, house, type PersonOptions, person, placeCard, sign, states } from '#draw';

const pupil = (options: PersonOptions) => person('kid', 290, options);
const teacher = (options: PersonOptions) => person('teacher', 400, { pose: 'sit', ...options });

export const pictures = {
  land: placeCard(
    'park',
    { ground: 0.5, colouring: 'morning' },
    // The school, so near and yet so far.
    house(330).at(10, 140),
    sign('学校').fit({ width: 130 }).at(10, 190),
  ),
  arrived: placeCard('classroom', { ground: 0.5 }),
  ...states({
    girl1: pupil({ pose: 'give', face: 'worry' }),
    princessPouting: pupil({ pose: 'shrug', face: 'puzzled', look: 'left' }),
    /** The teacher of the day. */
    girl2: pupil({ pose: 'point', face: 'smug', extra: ['glasses'] }),
  }),
  ...states({
    boy1: teacher({ face: 'pout', look: 'left' }),
    princeChewing: teacher({ face: 'chew' }),
    princePlopped: teacher({ face: 'cry' }),
    /** The pupil of the day. */
    boy2: group(draw('🎒', 170).at(78, -10), teacher({ pose: 'wave', face: 'happy' }).ink()).at(0, -40),
  }),
  chocolate: draw('🍫', 100),
  /** A ring to eat. */
  ring: draw('🍩', 100),
  /** All his pocket money. */
  money: group(coin(60, 1).at(-28, -14), coin(60, 1).at(28, -14), coin(64, 5).at(0, 18)),
  ...states({ bag1: draw('🎒', 120), bag2: draw('🎒', 135) }),
  /** "Always the teacher! I'd like to be a pupil for once." */
  notGoing: bubble('天天当老师，\n我也想当学生！', 'middle'),
  /** "Eating in class, like a pupil: how tasty!" */
  notForSweets: bubble('像学生一样\n偷吃，真香！', 'middle'),
  /** "A doughnut? That looks like the mark I give!" */
  notForRings: bubble('甜甜圈？\n真像我打的零分！', 'middle'),
  /** "Pocket money? Only pupils get that!" */
  notForMoney: bubble('零花钱？\n当学生才有呀！', 'middle'),
  /** "Phew, it's heavy!" */
  heavy: bubble('书包好重呀！', 'middle'),
  /** A pile of homework. */
  burden: group(...[0, 1].map((i) => draw('📚️', 100).at(i % 2 ? 10 : -8, 62 * i))),
  /** "Homework? I've got all the answers!" */
  keen: bubble('作业？答案我都有！', 'middle'),
  /** "Sir, I know the answer!" */
  proud: bubble('小老师，我会！', 'middle'),
};
