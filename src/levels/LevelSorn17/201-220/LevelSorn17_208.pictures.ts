import {
  blackboard,
  bubble,
  bust,
  draw,
  type Face,
  group,
  line,
  type PersonOptions,
  placeCard,
  portrait,
  states,
  word,
} from '#draw';

const chalk = (text: string, size: number) => word(text, size, { colour: 'white' });
const teacher = (face: Face) => bust('teacher', 165, { face }).ink();
const pupil = (options: PersonOptions) => bust('boy', 165, options).ink();

export const pictures = {
  office: placeCard('office', { ground: 0.12, colouring: 'blue' }),
  /** A sum in which every step is wrong. Its answer begins, as all do, with the character for "solution". */
  blackboard: group(
    blackboard(480, 440),
    word('已知 3x + 6 = 21，求 x', 36, { colour: 'lemon' }).at(0, 160),
    line(
      [
        [-200, 122],
        [200, 122],
      ],
      3,
      'meadow',
      { dash: [12, 12] },
    ).plain(),
    chalk('解：', 52).at(-140, 66),
    chalk('3x = 21 + 6', 46).at(50, 66),
    chalk('3x = 216', 46).at(20, -24),
    chalk('x = 好多', 46).at(30, -114),
    // A flower for the teacher, in case that helps.
    draw('🌷', 92).at(186, -128),
  ),
  /** His one point, in a golden frame. */
  certificate: portrait(190, 140, { content: word('1分', 66, { colour: 'red' }) }),
  mark: word('+1', 56, { colour: 'red', rim: 'white' }),
  ...states({ teacher: teacher('bored'), teacherDizzy: teacher('dizzy'), teacherGivingIn: teacher('smug') }),
  ...states({
    pupil: pupil({ face: 'worry' }),
    pupilCrying: pupil({ face: 'cry' }),
    pupilHoping: pupil({ face: 'wow' }),
    pupilProud: pupil({ face: 'wow', pose: 'lift' }),
  }),
  /** "No points for that!" */
  noPoints: bubble('这里0分！', 'right'),
  /** "I'll keep the flower. No points!" */
  onlyFlower: bubble('花收下，分不给！', 'right'),
  /** "That one isn't for free!" */
  notThis: bubble('这1分可不白给！', 'right'),
  /** "Well, that much is right." */
  onePoint: bubble('就这个字写对了', 'right'),
};
