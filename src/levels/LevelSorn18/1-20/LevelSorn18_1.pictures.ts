import {
  animal,
  bubble,
  bust,
  draw,
  type Face,
  group,
  oval,
  panel,
  phone,
  placeCard,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const man = (face: Face) => bust('man', 190, { face });
/** The rings of a panda: wide open, so that the eye looks out. */
const ring = group(oval(62, 66, 'plum').fade(0.28), stroke('M-27 4Q-22 31 0 32Q22 31 27 4', 9, 'plum').fade(0.8));
const [leftEye, rightEye] = [man('worry').spot('leftEye'), man('worry').spot('rightEye')];

export const pictures = {
  office: placeCard('office', { colouring: 'blue' }),
  ...states({
    man: man('worry'),
    manYawning: man('yawn'),
    manSmug: man('smug'),
    manChewing: man('chew'),
    manTickled: man('puzzled'),
    manFresh: man('wow'),
  }),
  blackeyes: group(ring.at(...leftEye), ring.at(...rightEye))
    .plain()
    .pad(14, 18),
  bubble: bubble(rect(416, 74, 'white').plain()),
  desk: group(rect(500, 150, 'wood', 10), rect(504, 26, 'tan', 10).at(0, 68)),
  phone: phone(150, { on: true, content: draw('🎮', 56) }),
  /** "Solemnly declared: these circles come from staying up late only." */
  statement: group(
    panel(170, 130, 'paper', 8),
    word('郑重声明', 30, { colour: 'red' }).at(0, 36),
    word('黑眼圈只因熬夜', 20).at(0, -2),
    word('交友请放心', 20).at(0, -32),
  ),
  watermelon: draw('🍉', 130),
  ...states({
    polarBear: animal('bear', 210, { pose: 'sit', face: 'wow', colour: 'white', second: 'smoke' }),
    panda: animal('panda', 210, { pose: 'sit', face: 'happy' }),
  }),
  /** "Now I'm a national treasure!" */
  treasure: bubble('我成国宝啦！', 'middle'),
};
