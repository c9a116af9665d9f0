import {
  banana,
  cardLayer,
  draw,
  type Face,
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
  /** A pulley with a big button in its middle. Its three studs show each turn. */
  point: group(
    ring(112, 112, 18, 'wood').ink(),
    oval(80, 80, 'amber').ink(),
    oval(20, 20, 'lemon').ink().at(0, 46),
    oval(20, 20, 'lemon').ink().at(-40, -23),
    oval(20, 20, 'lemon').ink().at(40, -23),
    melt(oval(58, 58, 'red'), oval(42, 42, 'rose')).ink(),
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
  hand: openHand(110, { folded: ['thumb', 'middle', 'ring', 'little'] }),
  ...states({
    role: monkey('sad', 'sit'),
    roleHopeful: monkey('yum', 'sit'),
    roleJumping: monkey('strain', 'lift'),
    role2: group(
      bite.ink(),
      banana(100)
        .turn(-60)
        .at(...bite.spot('rightHand')),
    ),
  }),
};
