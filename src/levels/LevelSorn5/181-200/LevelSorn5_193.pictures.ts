import { bubble, draw, type Face, fill, groundShadow, group, person, placeCard, states, stroke, withFace } from '#draw';

// The outline of a heart runs from its notch down to its tip on either side, and a crack joins the two (y down).
const LEFT = 'C-30 -130 -150 -130 -150 -30C-150 60 -50 110 0 160';
const half = (face: Face) =>
  withFace(fill(`M0 -60${LEFT}L25 80L-20 30L25 -20Z`, 'rose'), face, { width: 76, at: [-76, 30] }).ink();
const otherHalf = (face: Face) =>
  withFace(fill('M0 -60L25 -20L-20 30L25 80L0 160C50 110 150 60 150 -30C150 -130 30 -130 0 -60Z', 'rose'), face, {
    width: 76,
    at: [80, 30],
  }).ink();
const woman = (face: Face, pose: 'sit' | 'wave' = 'sit') => person('lady', 390, { face, pose });

/** She hangs on to the heart's string, above her shadow. */
const flying = () => {
  const hanging = woman('happy', 'wave').hovering();
  const [x, y] = hanging.spot('rightHand');
  return group(groundShadow(150).at(0, -275), stroke(`M${x} ${-y}Q${x} -250 0 -262`, 6, 'ink').plain(), hanging.ink());
};

export const pictures = {
  park: placeCard('park', { colouring: 'evening' }),
  ...states({
    /** Only a crack, it seems: just the thing for a plaster. */
    heart1: group(half('sad').turn(-4).at(-20, 0), otherHalf('sad').turn(4).at(20, 0)),
    heartApart: group(half('shock').turn(-10).at(-52, 0), otherHalf('shock').turn(10).at(52, 0)),
    heartLonging: group(half('smile').turn(-5).at(-28, 0), otherHalf('smile').turn(5).at(28, 0)),
    heartTouching: group(half('love').turn(-2).at(-10, 0), otherHalf('love').turn(2).at(10, 0)),
    heart2: withFace(fill(`M0 -60${LEFT}C50 110 150 60 150 -30C150 -130 30 -130 0 -60Z`, 'rose'), 'love', {
      width: 150,
      at: [0, 10],
    }),
  }),
  child: person('kid', 250, { face: 'wow', look: 'up', hold: '🪙' }),
  /** "How much is the balloon?" */
  howMuch: bubble('气球多少钱？', 'right'),
  plaster: group(draw('🩹', 160).ink(), draw('❤️', 40)),
  /** The halves say: "Closer, closer!" */
  plea: bubble('再靠近一点嘛！', 'top'),
  ...states({ girl1: woman('cry'), girl2: woman('angry'), womanFlying: flying() }),
};
