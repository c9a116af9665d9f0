import {
  bubble,
  computer,
  draw,
  type Face,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  sparkles,
  states,
  stroke,
  word,
} from '#draw';

const hacker = (face: Face, cool: boolean) =>
  person('man', 400, {
    face,
    clothes: 'coat',
    colour: 'coal',
    hair: 'tuft',
    hairColour: 'purple',
    pose: 'carry',
    extra: cool ? ['sunglasses'] : [],
    hold: computer(116, { content: word('</>', 34, { colour: 'teal' }) }),
  });

const champion = (face: Face) => person('groom', 400, { face, pose: 'carry', hold: draw('🏆', 90).ink() });

const plaid = group(
  ...[-28, 0, 28].map((x) => rect(9, 92, 'night').plain().fade(0.35).at(x, 0)),
  ...[-30, 0, 30].map((y) => rect(84, 9, 'night').plain().fade(0.35).at(0, y)),
);
const guru = (options: PersonOptions) =>
  group(
    person('dad', 400, {
      hair: 'curly',
      clothes: 'shirt',
      colour: 'red',
      ...options,
    }),
    plaid.at(0, -26),
  );

/** A small robot on two wheels. */
const robot = group(
  ...[-26, 26].map((x) => oval(34, 34, 'coal').ink().at(x, -70)),
  rect(84, 66, 'silver', 14).ink().at(0, -36),
  draw('🤖', 100).ink().at(0, 30),
);

export const pictures = {
  office: placeCard('office', { ground: 0.36, colouring: 'mint' }),
  ...states({
    man1: hacker('smug', true),
    man1Exposed: hacker('worry', false),
  }),
  ...states({ man2: champion('smug'), man2Exposed: champion('shy') }),
  /** At first sight he is the cleaner. In the end what he has programmed does the sweeping. */
  ...states({
    man3: guru({ face: 'calm', hold: draw('🧹', 150) }),
    man3Proud: guru({ face: 'happy', pose: 'hips' }),
  }),
  robotSweeping: group(robot, draw('🧹', 150).ink().at(62, -20), stroke('M38 30Q56 34 68 14', 12, 'grey').ink()),
  /** "I'm at the computer all day" */
  hackerBoast: bubble('我天天\n敲键盘', 'middle'),
  /** "…playing games." */
  hackerTruth: bubble('其实是\n打游戏', 'middle'),
  /** "I've won a gold cup" */
  championBoast: bubble('我拿过\n大金奖', 'middle'),
  /** "…for skipping." */
  championTruth: bubble('是跳绳\n比赛的', 'middle'),
  /** "I know a little" */
  modest: bubble('我嘛，\n会一点', 'middle'),
  /** "More than meets the eye!" */
  proud: bubble('深藏\n不露！', 'middle'),
  sparkles: sparkles(90),
};
