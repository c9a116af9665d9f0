import {
  type Art,
  animal,
  bubble,
  type Colour,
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

/** A big white glove with its thumb to the left, and further fingers: of the usual shape at these angles, or others. */
const glove = (...fingers: readonly (number | Art)[]) =>
  melt(
    ...fingers.map((one) => (typeof one === 'number' ? finger(one) : one)),
    finger(-88, 52),
    oval(70, 66, 'white'),
    rect(50, 18, 'white', 8).at(0, -36),
  )
    .scale(1.12)
    .ink();

/** A sausage that stands for a finger, thicker and more bent than the others. */
const sausage = (colour: Colour) => stroke('M0 -20Q14 -58 0 -90', 25, colour).turn(42);
const [INDEX, MIDDLE, RING, LITTLE] = [-58, -34, -10, 14];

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

const sixFingers = glove(INDEX, MIDDLE, RING, LITTLE, sausage('white'));
/** The glove has slipped from the sausage, up to its tip. */
const foundOut = glove(INDEX, MIDDLE, RING, LITTLE, sausage('#E8604C'), stroke('M4 -77L0 -90', 25, 'white').turn(42));

/** The sausage by itself, with a bite out of nothing yet. */
const loose = melt(stroke('M-40 6Q0 -14 40 6', 30, '#E8604C'), stroke('M-30 0Q0 -14 26 -2', 5, 'blush')).ink();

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

/** The rabbit has grown out of its hat with greed. */
const feast = () => {
  const rabbit = animal('rabbit', 250, { face: 'yum' });
  const [x, y] = rabbit.spot('mouth');
  return group(
    rabbit.ink().crop(220, 210, 0, 30),
    group(rect(112, 84, 'coal', 10).at(0, -44), rect(112, 18, 'rose').at(0, -24), rect(156, 16, 'coal', 8))
      .ink()
      .at(0, -62),
    loose
      .scale(1.35)
      .turn(-10)
      .at(x + 4, y - 8),
  );
};

export const pictures = {
  park: placeCard('park', { ground: 0.4 }),
  ball: group(oval(184, 184, 'red'), oval(120, 184, 'white'), oval(50, 184, 'blue')),
  clown: clown('happy', sixFingers),
  clownHonking: clown('sneeze', sixFingers),
  clownFoundOut: clown('shy', foundOut),
  clownRobbed: clown('shock', glove(INDEX, MIDDLE, RING, LITTLE)),
  rabbitFeasts: feast(),
  sausage: loose,
  ...states({ hat: hat(-34), hatRabbit: hat(36) }),
  ...states({ mask: mask('sly'), maskWinking: mask('wink') }),
  circle: markerRing(190, 180),
  /** "Honk! Every clown looks like this." */
  honk: bubble('嘟！小丑都长这样', 'right'),
  /** "You found the sausage that I hid!" */
  mySnack: bubble('我藏的香肠露馅啦！', 'right'),
  /** "This carrot tastes of meat!" */
  carrot: bubble('这胡萝卜有肉味！', 'left'),
};
