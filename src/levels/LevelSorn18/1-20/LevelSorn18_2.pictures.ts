import { type Art, bubble, bust, button, card, draw, type Face, group, oval, rect, word } from '#draw';

type Colour = 'white' | 'lime';

/** A speech bubble whose tail points down at the speaker on the left. */
const message = (width: number, colour: Colour) =>
  group(
    rect(width, 68, colour, 14),
    rect(16, 16, colour, 3)
      .turn(45)
      .at(26 - width / 2, -32),
  ).ink();
const avatar = (content: Art) => group(oval(88, 88, 'ice'), content.fit({ width: 64 }).ink());
const player = (face: Face) => avatar(bust('auntie', 80, { face }));
const robot = avatar(draw('🤖', 60));

export const pictures = {
  /** The chat window, in which the robot has misunderstood her once already. */
  bg: card(
    group(
      rect(510, 820, 'wallBlue'),
      rect(510, 84, 'navy').at(0, 368),
      word('智能客服小智', 36, { colour: 'white' }).at(0, 364),
      rect(510, 130, 'smoke').at(0, -345),
      player('angry').at(198, 262),
      message(186, 'lime').flip().at(48, 262),
      word('我要退货！', 32).at(48, 262),
      robot.at(-198, 160),
      message(344, 'white').at(28, 160),
      word('好的，已为您再下一单', 32).at(28, 160),
    ),
  ),
  bubble1: message(120, 'white'),
  bubble2: message(120, 'lime').flip(),
  box: rect(330, 78, 'white', 16),
  bt: button(130, 78, 'green', word('发送', 34, { colour: 'white' })),
  robot,
  agent: avatar(bust('clerk', 80, { face: 'happy' })),
  /** She appears in person. */
  clerk: group(rect(500, 344, 'sky', 20), bust('clerk', 140, { face: 'happy' }).pin('bottom', [-80, -168])).ink(),
  /** "Somebody has found me at last!" */
  atLast: bubble('终于有人找到我了！', 'left'),
  player: player('bored'),
  playerCross: player('furious'),
  playerGlad: player('love'),
};
