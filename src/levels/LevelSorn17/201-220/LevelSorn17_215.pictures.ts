import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  groundShadow,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  word,
} from '#draw';

const crumb = (x: number, y: number, turn: number) =>
  melt(fill('M-17 -8L4 -15L19 -2L12 13L-14 11Z', 'tan', 6), oval(18, 11, 'paper'))
    .scale(1.25)
    .turn(turn)
    .ink()
    .at(x, y);

const brother = (face: Face, turned: boolean) =>
  person('kid', 330, {
    hair: 'side',
    hairColour: 'hair',
    face,
    pose: turned ? 'sideWalk' : 'shrug',
    hold: draw('🥖', 90),
  });
const sister = (face: Face) =>
  person('girl', 330, { hair: 'bun', face, pose: 'fold', colour: 'pink', clothes: 'jumper' });

export const pictures = {
  road: placeCard(
    'forest',
    { ground: 0.55, colouring: 'morning' },
    fill('M-260 410V230Q-40 200 40 90Q90 10 150 -40H230Q220 80 170 200Q110 350 0 410Z', '#EBC795').plain(),
    groundShadow(190).at(-105, -378),
    groundShadow(160).at(100, -28),
    groundShadow(170).at(-140, 12),
  ),
  /** The rumble of an empty tummy. */
  rumble: word('咕噜', 34).plain(),
  stump: melt(rect(110, 64, 'wood', 12), oval(110, 30, 'tan').at(0, 30)),
  bread: group(crumb(-50, -40, 0), crumb(8, -50, 70), crumb(-16, 4, 140), crumb(44, -2, 30), crumb(26, 50, 200)).pad(
    10,
  ),
  ...states({ brother: brother('whistle', true), brotherShocked: brother('shock', false) }),
  ...states({ sister: sister('pout'), sisterInnocent: sister('whistle'), sisterChewing: sister('chew') }),
  ...states({
    sparrow: animal('sparrow', 120, { face: 'sly' }).flip(),
    sparrowOffended: animal('sparrow', 120, { face: 'angry', pose: 'fly', open: true }).flip(),
    sparrowCleared: animal('sparrow', 120, { face: 'happy', pose: 'fly' }).flip(),
  }),
  /** "Not me! I only eat worms!" */
  notMe: bubble('不是我！我只吃虫子！', 'left'),
  /** "Have you any proof?" */
  proof: bubble('你有证据吗？', 'left'),
  /** "Drop some more!" */
  more: bubble('哥，再撒点儿！', 'left'),
};
