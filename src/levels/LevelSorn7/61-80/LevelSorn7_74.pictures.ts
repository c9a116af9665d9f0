import {
  beam,
  confetti,
  draw,
  type Face,
  group,
  oval,
  type Pose,
  panel,
  person,
  placeCard,
  rect,
  ring,
  states,
} from '#draw';

/** The model in her wide coat, with a handbag. */
function model(face: Face, pose: Pose = 'hips') {
  const figure = person('singer', 450, { face, pose, clothes: 'coat', colour: 'purple', second: 'night' });
  return group(figure.ink(), draw('👜', 120).ink().at(112, -96));
}

export const pictures = {
  stage: placeCard('stage', { ground: 0.3, colouring: 'blue' }),
  spotlight: beam(330, 720),
  ...states({
    girl: model('smug'),
    /** What the scanner sees: her outline. */
    clothe: model('smug').shape('sky'),
    modelWinking: model('wink'),
    modelCaught: model('shy'),
  }),
  // The things to find. Each is dangerous on a plane.
  prop1: draw('✂️', 66),
  prop2: draw('🧨', 70),
  prop3: draw('🪚', 70),
  box: group(rect(40, 96, 'coal', 16).at(0, -124), ring(192, 192, 22, 'navy', 30), oval(16, 16, 'lime').at(0, -86)),
  /** The tray for what is found. */
  tray: group(panel(96, 300, 'white', 20), ...[96, 0, -96].map((y) => ring(78, 78, 4, 'silver').plain().at(0, y))),
  confetti: confetti(480, 260),
};
