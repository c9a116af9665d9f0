import {
  type Art,
  animal,
  bubble,
  draw,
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
  withFace,
} from '#draw';

const finger = (degrees: number, length = 66) => stroke(`M0 0V${-length}`, 17, 'white').turn(degrees);

/** A big white glove with its thumb to the left, and further fingers at these angles. */
const glove = (...degrees: readonly number[]) =>
  melt(
    ...degrees.map((angle) => finger(angle)),
    finger(-88, 52),
    oval(70, 66, 'white'),
    rect(50, 18, 'white', 8).at(0, -36),
  ).ink();

const sausage = stroke('M0 -20Q8 -55 0 -92', 24, '#E8604C').turn(40);

function clown(face: Face, oddGlove: Art): Art {
  const figure = person('neighbour', 460, {
    face,
    skin: 'skin',
    hairColour: 'orange',
    clothes: 'dungarees',
    colour: 'yellow',
    second: 'purple',
    reach: { left: [-150, 60], right: [150, 60] },
  });
  return group(
    figure,
    oval(32, 30, 'red')
      .at(...figure.spot('nose'))
      .ink(),
    fill('M0 0L-34 -16V16ZM0 0L34 -16V16Z', 'green', 6)
      .at(...figure.spot('neck'))
      .at(0, -12),
    glove(-42, -13, 16, 45).flip().at(-158, 90),
    oddGlove.at(158, 90),
  ).crop(500, 550);
}

const sixFingers = glove(-46, -19, 8, 35, 62);

/** A top hat on its crown, with a rabbit that has risen so far. */
const hat = (rise: number) =>
  group(
    animal('rabbit', 150, { face: 'happy' }).pin('head', [0, rise]).ink().crop(110, 170, 0, 85),
    group(rect(96, 90, 'coal', 10).at(0, -44), rect(96, 18, 'rose').at(0, -24), rect(136, 16, 'coal', 8)).ink(),
  );

const mask = (face: Face) =>
  group(
    rect(10, 110, 'wood', 4).at(0, -90),
    rect(70, 14, 'wood', 6).at(0, -145),
    draw('🪶', 70).at(24, 74),
    withFace(fill('M-54 -56Q0 -36 54 -56Q62 50 0 66Q-62 50 -54 -56Z', 'gold', 6), face, { width: 84 }).ink(),
  );

export const pictures = {
  park: placeCard('park', { ground: 0.4 }),
  ball: group(oval(184, 184, 'red'), oval(120, 184, 'white'), oval(50, 184, 'blue')),
  clown: clown('happy', sixFingers),
  clownHonking: clown('sneeze', sixFingers),
  clownFoundOut: clown('shy', group(sausage, glove(-54, -32, -10, 12))),
  ...states({ hat: hat(-34), hatRabbit: hat(36) }),
  ...states({ mask: mask('sly'), maskWinking: mask('wink') }),
  circle: markerRing(190, 180),
  /** "Honk! Every clown looks like this." */
  honk: bubble('嘟！小丑都长这样', 'right'),
  /** "You found the sausage that I hid!" */
  mySnack: bubble('我藏的香肠露馅啦！', 'right'),
};
