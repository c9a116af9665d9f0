import {
  type Art,
  banana,
  bubble,
  cardLayer,
  draw,
  type Face,
  fill,
  group,
  line,
  melt,
  openHand,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  ring,
  states,
  stroke,
} from '#draw';

const monkey = (face: Face, pose: Pose) => person('monkey', 250, { face, pose }).ink();
const bite = person('monkey', 250, { face: 'chew', pose: 'give' });
const biting = (fruit: Art) => group(bite.ink(), fruit.turn(-60).at(...bite.spot('rightHand')));

const bossyHand = openHand(110, { folded: ['thumb', 'middle', 'ring', 'little'] }).ink();
/** The peel of a banana, with its four strips hanging down. */
const peel = group(
  fill('M-8 -40H8L14 -14Q50 -4 56 44Q34 30 22 14Q22 40 8 56Q-2 36 -4 14Q-16 32 -44 40Q-46 -2 -14 -14Z', 'yellow', 4),
  rect(14, 14, 'bark', 3).at(0, 42),
).ink();
const sweat = draw('💢', 44).ink().at(48, 66);

export const pictures = {
  gorge: placeCard('gorge', { ground: 0.3 }),
  /** A bough that reaches in from the right. */
  bough: cardLayer(
    melt(stroke('M280 -330Q120 -350 -40 -372L-90 -366', 34, 'wood'), stroke('M120 -350L70 -400', 18, 'wood')).ink(),
    melt(
      oval(150, 90, 'green').at(200, 380),
      oval(130, 80, 'lime').at(90, 400),
      oval(100, 60, 'green').at(-100, 380),
    ).ink(),
  ),
  line: rect(9, 100, 'tan', 4),
  /** A pulley. Its three rivets show each turn. */
  point: group(
    ring(128, 128, 18, 'wood').ink(),
    oval(96, 96, 'amber').ink(),
    oval(9, 9, 'bark').plain().at(0, 55),
    oval(9, 9, 'bark').plain().at(-48, -27),
    oval(9, 9, 'bark').plain().at(48, -27),
  ),
  /** The push button in the middle of the pulley, for "down". */
  button: group(
    melt(oval(78, 78, 'red'), oval(66, 66, 'rose').at(0, 3)).ink(),
    fill('M-18 -9H18L0 17Z', 'white').plain(),
  ),
  apple: banana(150).turn(-30),
  /** A dotted line with scissors, as if to say: cut here. */
  line_2: group(
    line(
      [
        [-130, 0],
        [130, 0],
      ],
      6,
      'red',
      { dash: [14, 14] },
    ).plain(),
    draw('✂️', 60).turn(90).at(150, 0),
  ),
  ...states({
    hand: bossyHand,
    /** With the peel over its finger. */
    handPeeled: group(bossyHand, peel.scale(1.15).at(-14, 44), sweat),
  }),
  peel,
  /** "Press slowly, lower still!" */
  slowly: bubble('慢点按，\n再低点！', 'middle'),
  ...states({
    role: monkey('sad', 'sit'),
    roleHopeful: monkey('yum', 'sit'),
    roleJumping: monkey('strain', 'lift'),
    role2: biting(banana(100)),
    rolePeeling: biting(banana(100).tint('lemon')),
  }),
};
