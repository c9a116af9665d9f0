import { bubble, bust, button, draw, type Face, group, inCar, placeCard, poly, rect, sign, states, word } from '#draw';

const neighbour = (face: Face) => inCar('bear', 186, { paint: 'green', face });
const driver = (face: Face) => inCar('pig', 186, { paint: 'yellow', face });
/** The car with a wing on its side. */
const winged = (face: Face) => group(driver(face).ink(), draw('🪽', 70).tint('white').turn(-10).at(-62, -12).ink());
const arrow = button(
  130,
  96,
  'amber',
  poly(
    [
      [-18, -26],
      [-18, 26],
      [24, 0],
    ],
    'ink',
    5,
  ).plain(),
);

export const pictures = {
  street: placeCard('street', { ground: 0.4, colouring: 'morning' }),
  parkinglot: group(
    rect(470, 500, '#F4EFFA', 6).ink(),
    rect(470, 40, 'navy', 6).at(0, 237).ink(),
    word('停车楼', 30, { colour: 'white' }).at(0, 237),
    word('P', 150, { colour: '#C9C2DA' }).at(112, 108),
    rect(130, 186, 'stone', 6).at(135, -141).ink(),
    ...[-29, 29].map((x) =>
      rect(52, 164, 'silver', 4)
        .at(135 + x, -147)
        .ink(),
    ),
    ...[0, -245].map((y) => rect(470, 22, 'stone', 4).at(0, y).ink()),
    rect(12, 196, 'amber', 4).at(0, 110).ink(),
    ...[-226, 226].map((x) => rect(26, 510, 'stone', 4).at(x, 0).ink()),
  ),
  /** "The lift is broken." */
  liftSign: sign('升降机坏了').scale(0.66),
  ...states({
    car: driver('smile'),
    carShocked: driver('shock'),
    /** In the air, the car has wings. */
    carFlying: winged('wow'),
    carHappy: winged('smug'),
  }),
  /** "Flying licence" */
  licence: bubble(
    group(
      rect(196, 70, 'sky', 10).ink(),
      bust('pig', 40, { face: 'smug' }).fit({ height: 60 }).at(-66, 0),
      word('飞行驾照', 27).at(30, 16),
      draw('🪽', 30).tint('white').at(8, -20),
      draw('🪽', 30).tint('white').flip().at(50, -20),
    ),
    'topRight',
  ),
  ...states({ bear: neighbour('sleep'), bearAwake: neighbour('wow') }),
  left: arrow.flip(),
  right: arrow,
  /** "Don't wait for that. I'm very light!" */
  light: bubble('别等它了，\n我很轻的！', 'top'),
  /** "If only I could fly!" */
  ifOnly: bubble('我要是\n会飞就好了', 'top'),
  /** "Bang! That's the end. Who gives me a lift?" */
  bump: bubble('砰！到头啦，\n谁抬我一把？', 'top'),
};
