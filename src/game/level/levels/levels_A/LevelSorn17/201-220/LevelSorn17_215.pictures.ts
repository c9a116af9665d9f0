import { animal, bubble, card, draw, type Face, fill, frame, group, melt, oval, person, place, states } from '#draw';

const crumb = (x: number, y: number, turn: number) =>
  melt(fill('M-17 -8L4 -15L19 -2L12 13L-14 11Z', 'tan', 6), oval(18, 11, 'paper'))
    .turn(turn)
    .ink()
    .at(x, y);

const brother = (face: Face, turned: boolean) =>
  person('kid', 290, { face, pose: turned ? 'sideWalk' : 'shrug', hold: draw('🥖', 90) });
const sister = (face: Face) => person('girl', 270, { face, pose: 'fold', colour: 'pink', clothes: 'jumper' });

export const pictures = {
  road: card(
    frame(
      510,
      820,
      place('forest', 510, 820, { ground: 0.55, colouring: 'autumn' }),
      fill('M-260 410V230Q-40 200 40 90Q90 10 150 -40H230Q220 80 170 200Q110 350 0 410Z', '#FFF3DA').plain(),
    ),
  ),
  bread: group(crumb(-40, -30, 0), crumb(4, -38, 70), crumb(-12, 2, 140), crumb(34, -4, 30), crumb(22, 36, 200)).pad(
    10,
  ),
  ...states({ brother: brother('whistle', true), brotherShocked: brother('shock', false) }),
  ...states({ sister: sister('pout'), sisterInnocent: sister('whistle'), sisterChewing: sister('chew') }),
  ...states({
    sparrow: animal('sparrow', 120, { face: 'sly' }).flip(),
    sparrowOffended: animal('sparrow', 120, { face: 'angry', pose: 'fly', open: true }).flip(),
  }),
  /** "Not me! I only eat worms!" */
  notMe: bubble('不是我！我只吃虫子！', 'left'),
  /** "Have you any proof?" */
  proof: bubble('你有证据吗？', 'left'),
  /** "Is there any more?" */
  more: bubble('哥，再撒点儿！', 'left'),
};
