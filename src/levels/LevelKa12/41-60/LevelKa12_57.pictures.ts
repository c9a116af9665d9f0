import {
  bubble,
  card,
  column,
  draw,
  type Face,
  fill,
  group,
  melt,
  musicNotes,
  oval,
  type Pose,
  person,
  phone,
  poster,
  rect,
  states,
  steps,
  stroke,
  word,
} from '#draw';

const cup = melt(
  fill('M8 -7L50 -42V42L8 7Z', 'crimson'),
  oval(34, 88, 'rose').at(50, 0),
  oval(20, 58, 'pink').at(52, 0),
);
/** A diabolo: two cups on an axle. */
const diabolo = melt(cup, cup.flip(), rect(24, 20, 'gold', 5));
const star = person('archer', 290, { clothes: 'robe', colour: 'red', pose: 'cheer', face: 'happy' });
/** The star with his diabolo flying above the string. */
const act = group(stroke('M-120 -84L0 -196L120 -84', 7, 'ink'), star, diabolo.fit({ width: 150 }).at(0, 242));

const director = (face: Face) => person('boss', 250, { pose: 'hips', face, hat: '🎩' });
const drummer = (face: Face, pose: Pose) => person('singer', 230, { pose, face });

export const pictures = {
  /** A circus ring, with a poster of the man who plays the diabolo. */
  setting: card(
    group(
      rect(510, 820, 'paper'),
      ...steps(-225, 226, 90).map((x) => rect(45, 560, 'rose').plain().fade(0.4).at(x, 150)),
      rect(510, 300, 'sandDeep').plain().at(0, -260),
      oval(560, 250, 'sand').at(0, -260),
      poster(190, 250, {
        content: column([word('空竹王', 46, { colour: 'red' }), act.fit({ height: 138 })], 4),
      }).at(-140, 222),
    ).crop(510, 820),
  ),
  ...states({
    boy_1: director('worry'),
    boy1Happy: director('happy'),
    directorTossed: person('boss', 250, { pose: 'wide', face: 'shock', hat: '🎩' }).hovering(),
  }),
  ...states({ girl_1: drummer('worry', 'wring'), girl1Happy: drummer('happy', 'clasp') }),
  /** The star with the sticks and the string, which sags under the diabolo. */
  boy_2: group(
    stroke('M-84 -262Q0 -130 84 -262', 5, 'ink').plain(),
    ...[-1, 1].map((side) =>
      rect(12, 130, 'wood', 5)
        .turn(8 * side)
        .at(75 * side, 200)
        .ink(),
    ),
    person('archer', 290, {
      clothes: 'robe',
      colour: 'red',
      face: 'happy',
      reach: { left: [-66, 144], right: [66, 144] },
    }).ink(),
  ),
  boy_3: person('dad', 250, { clothes: 'vest', colour: 'amber', pose: 'hips', face: 'whistle', hat: '🎉' }),
  girl_2: person('lady', 230, { pose: 'coverMouth', face: 'shy' }),
  annihilator: draw('🧯', 120),
  baseball: draw('⚾️', 76),
  phone: phone(110),
  ...states({
    diabolo_1: diabolo,
    diabolo_2: group(diabolo, musicNotes(60, { count: 2 }).at(130, 20)),
  }),
  /** "And me?!" */
  help: bubble('快放我\n下来！', 'topLeft'),
  bell: draw('🔔', 130),
  bear: person('bear', 290, { face: 'yum', pose: 'sit', hat: '🎩', hold: draw('🍴', 90) }),
  /** With the ball on its nose. */
  seal: group(draw('🦭', 185).ink(), draw('⚾️', 76).at(-53, 95).ink()),
  /** The seal: "Fish first!" */
  fishFirst: bubble('顶球？先给鱼！', 'middle'),
  /** The bear: "Is lunch ready?" */
  lunch: bubble('开饭啦？', 'middle'),
  /** "Where on earth is he?", "No answer: he is practising." and "I only sell the tickets!" */
  /** "Nothing is on fire but me!", and of the diabolo: "Gently! It's his darling!" */
  noFire: bubble('没着火，是我急！', 'left'),
  gently: bubble('轻点！\n那是他的宝贝！', 'left'),
  hurry: bubble('他人呢？急死我了', 'left'),
  noAnswer: bubble('没人接，他在练功', 'right'),
  notHer: bubble('我只是卖票的！', 'right'),
};
