import {
  type Art,
  animal,
  bigFace,
  bubble,
  type Face,
  fill,
  group,
  markerRing,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';

const finger = (degrees: number, length = 66) => stroke(`M0 0V${-length}`, 17, 'white').turn(degrees);

/** A big white glove with its thumb to the left, and further fingers at these angles. */
const glove = (...fingers: readonly number[]) =>
  melt(
    ...fingers.map((degrees) => finger(degrees)),
    finger(-88, 52),
    oval(70, 66, 'white'),
    rect(50, 18, 'white', 8).at(0, -36),
  )
    .scale(1.12)
    .ink();

/** The clown, who holds up a mirror in which he has a face of his own. */
function clown(face: Face, reflected: Face): Art {
  const figure = person('neighbour', 460, {
    face,
    skin: 'skin',
    hairColour: 'orange',
    clothes: 'dungarees',
    colour: 'yellow',
    second: 'purple',
    reach: { left: [-150, 60], right: [150, 40] },
  });
  const redNose = oval(32, 30, 'red').ink();
  const head = bigFace('neighbour', 100, { face: reflected, skin: 'skin', hairColour: 'orange' });
  const reflection = group(
    rect(130, 130, 'sky').plain(),
    group(head.ink(), redNose.scale(0.6).at(...head.spot('nose')))
      .centre()
      .at(0, 6),
  )
    .crop(120, 120)
    .rounded(60);
  return group(
    figure,
    redNose.at(...figure.spot('nose')),
    fill('M0 0L-34 -16V16ZM0 0L34 -16V16Z', 'green', 6)
      .at(...figure.spot('neck'))
      .at(0, -12),
    glove(-42, -13, 16, 45).flip().at(-158, 90),
    rect(20, 100, 'gold', 8).at(158, 54).ink(),
    oval(146, 146, 'gold').at(158, 142).ink(),
    reflection.at(158, 142),
    melt(...[-16, 0, 16].map((y) => rect(56, 24, 'white', 11).at(158, 40 + y))).ink(),
  ).crop(500, 550);
}

/** A top hat on its crown, with a rabbit that has risen so far. */
const hat = (rise: number) =>
  group(
    animal('rabbit', 150, { face: 'happy' }).pin('head', [0, rise]).ink().crop(96, 170, 0, 85),
    group(rect(96, 90, 'coal', 10).at(0, -44), rect(96, 18, 'rose').at(0, -24), rect(136, 16, 'coal', 8)).ink(),
  );

const laughingEye = (x: number) => fill('M-17 8Q0 -26 17 8Q0 -4 -17 8Z', 'ink').at(x, 14);

/** A carnival mask on its stand: what is dark are holes. */
const mask = (...eyes: readonly Art[]) =>
  group(
    rect(10, 110, 'wood', 4).at(0, -90),
    rect(70, 14, 'wood', 6).at(0, -145),
    stroke('M-56 -30Q-74 -4 -60 44M56 -30Q74 -4 60 44', 8, 'red').ink(),
    fill('M-60 -56Q0 -76 60 -56Q68 34 0 68Q-68 34 -60 -56Z', 'gold', 6).ink(),
    ...eyes,
    fill('M-36 10Q0 24 36 10Q28 46 0 46Q-28 46 -36 10Z', 'ink'),
  );

export const pictures = {
  park: placeCard('park', { ground: 0.4 }),
  ball: group(oval(184, 184, 'red'), oval(120, 184, 'white'), oval(50, 184, 'blue')),
  clown: clown('smile', 'sleep'),
  clownHonking: clown('sneeze', 'sleep'),
  clownFoundOut: clown('shock', 'shock'),
  clownAsleep: clown('sleep', 'smile'),
  ...states({ hat: hat(-34), hatRabbit: hat(36) }),
  ...states({
    mask: mask(laughingEye(-27), laughingEye(27)),
    maskWinking: mask(laughingEye(-27), rect(32, 7, 'ink', 3).at(27, 14)),
  }),
  circle: markerRing(190, 180),
  /** "Honk! Every clown looks like this." */
  honk: bubble('嘟！小丑都长这样', 'right'),
  /** "Oops, I nodded off!" */
  dozedOff: bubble('糟糕，我睡过头了！', 'right'),
  /** "Change of shifts! Your turn to sleep." */
  swap: bubble('换班！轮到你睡了', 'right'),
};
