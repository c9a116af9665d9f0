/*
 * Builds the drawings for a scene with a trail of bread, a brother, a sister and a sparrow, and
 * exports them under the keys by which the level looks them up. Small factories take a face, and
 * for the brother a pose too, so that the looks of one character differ only in those. The thief
 * is built before the export because the crumb in its beak is placed from a point measured on the
 * bird.
 */
import {
  animal,
  bubble,
  draw,
  type Face,
  fill,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
  word,
} from '#draw';

/** A torn piece of bread, with its crust on one side. */
const crumb = (x: number, y: number, turn: number, size = 1) =>
  melt(
    fill('M-20 4Q-22 -10 -8 -11Q2 -20 12 -12Q23 -8 19 5Q16 14 2 12Q-14 16 -20 4Z', '#FFE9B8', 4),
    stroke('M-20 0Q-17 15 2 12Q16 15 20 1', 11, '#D08437'),
    ...[
      [-9, 4],
      [2, 7],
      [9, 3],
    ].map(([dx = 0, dy = 0]) => oval(5, 4, '#EBC27E').at(dx, dy)),
  )
    .scale(size)
    .turn(turn)
    .ink()
    .at(x, y);

/**
 * Only the first look passes `turned` and walks sideways; both later looks shrug. The baguette
 * stays in his hand in all three.
 */
const brother = (face: Face, turned: boolean) =>
  person('kid', 330, {
    hair: 'side',
    hairColour: 'hair',
    face,
    pose: turned ? 'sideWalk' : 'shrug',
    hold: draw('🥖', 90),
  });
const sister = (face: Face) => person('girl', 240, { face, pose: 'fold', colour: 'pink' });

const thief = animal('sparrow', 120, { face: 'sly', pose: 'fly' }).flip();
/**
 * Measured on the bird after its flip, the same object that `sparrowThief` groups, so the crumb at
 * (beakX + 4, beakY - 10) follows the beak if the pose or size changes.
 */
const [beakX, beakY] = thief.spot('mouth');

export const pictures = {
  road: placeCard(
    'forest',
    { ground: 0.55, colouring: 'morning' },
    fill('M-260 410V230Q-40 200 40 90Q90 10 150 -40H230Q220 80 170 200Q110 350 0 410Z', '#EBC795').plain(),
  ),
  /** The rumble of an empty tummy. */
  rumble: word('咕噜', 34).plain(),
  stump: melt(rect(110, 64, 'wood', 12), oval(110, 30, 'tan').at(0, 30)),
  bread: group(
    crumb(-50, -44, -12, 1.2),
    crumb(2, -52, 160, 0.8),
    crumb(-20, -4, 100, 0.9),
    crumb(30, -14, 15, 1.3),
    crumb(2, 34, 200),
    crumb(48, 44, -30, 0.8),
  ).pad(10),
  ...states({
    brother: brother('whistle', true),
    brotherShocked: brother('shock', false),
    brotherSharing: brother('happy', false),
  }),
  ...states({ sister: sister('pout'), sisterInnocent: sister('whistle'), sisterChewing: sister('chew') }),
  ...states({
    sparrow: animal('sparrow', 120, { face: 'sly' }).flip(),
    sparrowOffended: animal('sparrow', 120, { face: 'angry', pose: 'fly', open: true }).flip(),
    sparrowCleared: animal('sparrow', 120, { face: 'happy', pose: 'fly' }).flip(),
    sparrowThief: group(thief.ink(), crumb(beakX + 4, beakY - 10, 40, 0.9)),
  }),
  /** "Not me! I only eat worms!" */
  notMe: bubble('不是我！\n我只吃虫子！', 'left'),
  /** "I've only just dropped them!" */
  whyBack: bubble('我刚撒的，还我干吗？', 'middle'),
  /** "Have you any proof?" */
  proof: bubble('你有证据吗？', 'left'),
  /** "This time it was me!" */
  thisTime: bubble('这回是我！', 'top'),
  /** "Drop some more!" */
  more: bubble('哥，再撒点儿！', 'left'),
};
