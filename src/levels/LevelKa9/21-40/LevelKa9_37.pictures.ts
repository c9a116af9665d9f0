import {
  type AnimalOptions,
  animal,
  balloon,
  bubble,
  draw,
  type Face,
  group,
  person,
  placeCard,
  states,
  stroke,
  withFace,
} from '#draw';

const giraffe = (options: AnimalOptions) => animal('giraffe', 420, { neck: 1.7, ...options }).flip();
const ostrich = (options: AnimalOptions) => animal('ostrich', 270, options);

/** The balloon, on a string so long that the middle of the picture lies well below its face. */
const redBalloon = (face: Face) =>
  group(
    stroke('M0 0Q-12 45 0 90T0 180', 4, 'bark').plain(),
    withFace(balloon(130, { string: false }), face, { width: 72 }).pin('knot'),
  );

export const pictures = {
  park: placeCard('park', 0.36),
  ...states({
    giraffe: giraffe({ face: 'smug' }),
    giraffeStretching: giraffe({ face: 'strain', neck: 2.2 }),
    giraffeGaping: giraffe({ face: 'shock' }),
  }),
  ...states({
    ostrich: ostrich({ face: 'sly' }),
    ostrichStretching: ostrich({ face: 'strain', neck: 1.7 }),
    ostrichGaping: ostrich({ face: 'shock', open: true }),
  }),
  ...states({
    role: person('boy', 200, { pose: 'hips' }),
    boyJumping: person('boy', 200, { pose: 'jump', face: 'strain' }).at(0, 50),
    boyGaping: person('boy', 200, { pose: 'jump', face: 'wow', reach: { right: [34, 108] } }).hovering(),
  }),
  ...states({ balloon: redBalloon('calm'), balloonFlying: redBalloon('happy') }),
  /** "Mum, I've grown!" */
  news: bubble('妈，我长高了！', 'topRight'),
  /** "That stone is far too heavy!" */
  tooHeavy: bubble('石头太沉啦！', 'middle'),
  crown: draw('👑', 76),
  stone: draw('🪨', 66),
};
