import {
  animal,
  brickWall,
  bubble,
  bust,
  cardLayer,
  draw,
  type Face,
  frame,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  speedLines,
  states,
  stroke,
  tree,
  word,
} from '#draw';

const reporter = (face: Face) => person('dad', 340, { face, hat: 'cap', pose: face === 'shock' ? 'sideRun' : 'carry' });
const lizard = draw('🦎', 110);

/** A lizard as it clings to a cap, with wide eyes. */
const clinging = group(
  melt(
    stroke('M34 -4C70 -10 84 14 64 26', 15, 'lime'),
    ...[-20, 22].map((x) => stroke(`M${x} 0L${x - 8} -24`, 13, 'lime')),
    oval(84, 36, 'lime'),
    oval(54, 44, 'lime').at(-42, 12),
  ).ink(),
  ...[-54, -32].map((x) => group(oval(20, 22, 'white').ink(), oval(9, 10, 'ink').plain()).at(x, 30)),
);

/** "Headline", with the picture of his life. The lower end is left blank for her hat. */
const frontPage = group(
  rect(216, 336, 'white', 6).at(0, -50).ink(),
  word('头条', 50, { colour: 'crimson' }).at(0, 86),
  frame(
    190,
    164,
    rect(190, 164, 'sky'),
    bust('dad', 96, { face: 'shock', hat: 'cap' }).ink().at(0, -30),
    clinging.scale(0.62).at(4, 48),
  )
    .plain()
    .at(0, -26),
);

export const pictures = {
  yard: placeCard('garden', { ground: 0.45 }),
  tree: cardLayer(tree(780, { look: 'tall', leaves: 'green' }).at(-140, 10)),
  /** The lizard, as green as the leaves. It is hard to see, so a finger may miss it a little. */
  lizard: lizard.tint('#0A9A52').plain().pad(28),
  ...states({
    girl1: person('singer', 370, { face: 'worry', hat: '👒', extra: ['sunglasses'] }),
    girl2: group(
      person('singer', 370, { face: 'happy', extra: ['sunglasses'] }).ink(),
      draw('🐤', 76).at(0, 212),
      draw('👒', 120).at(0, 300),
    ),
    /** Now it's her turn to take a picture. */
    girlSnaps: person('singer', 370, {
      face: 'happy',
      hat: '👒',
      extra: ['sunglasses'],
      pose: 'carry',
      hold: draw('📷️', 110),
      look: 'left',
    }),
    /** The paper with his face on it. */
    girlPublishes: group(
      frontPage.at(0, 364),
      person('singer', 370, {
        face: 'happy',
        hat: '👒',
        extra: ['sunglasses'],
        reach: { left: [-100, 165], right: [100, 165] },
      }).ink(),
    ),
  }),
  ...states({
    man1: group(reporter('smug').ink(), draw('📷️', 80).at(0, 5)),
    /** He takes to his heels, with the lizard on his cap. */
    man2: group(reporter('shock').ink(), speedLines(70, 110).flip().at(-125, -20), clinging.at(-2, 186)).at(9, 0),
  }),
  glare: draw('✨', 80),
  ...states({
    tiger: animal('tiger', 150, { pose: 'sit', face: 'angry', open: true }),
    tigerPosing: animal('tiger', 150, { pose: 'sit', face: 'wink' }),
  }),
  /** "A tiger? Front page!" */
  frontPage: bubble('老虎？上头条！', 'left'),
  wall: brickWall(290, 190),
  /** "Missed me! One more picture." */
  dodge: bubble('没碰着，再来一张', 'left'),
};
