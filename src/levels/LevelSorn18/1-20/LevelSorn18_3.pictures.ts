import {
  animal,
  basket,
  bubble,
  draw,
  type Face,
  fill,
  group,
  markerRing,
  melt,
  oval,
  placeCard,
  rect,
  states,
  steps,
  withFace,
} from '#draw';

const crocodile = (face: Face, open = false) => animal('crocodile', 170, { face, open });
const GREEN = '#55B85A';
/** A little crocodile's tail, which stands among the cucumbers. */
const tail = melt(
  fill('M20 40L34 34L22 22L34 14L20 4L30 -6L14 -14Z', 'leaf'),
  fill('M-22 60C-24 10 -16 -44 18 -66C12 -40 22 -10 24 60Z', GREEN),
);
const cucumber = melt(
  rect(36, 120, GREEN, 18),
  ...steps(0, 4).map((i) =>
    oval(5, 9, 'lime')
      .plain()
      .at(i % 2 ? 7 : -7, 42 - 20 * i),
  ),
);
const amazedCucumber = withFace(rect(66, 160, GREEN, 33), 'shock', { width: 58, at: [0, 36] }).ink();
/** The shopping, as long as somebody hides in it and afterwards. */
const shopping = (taken: boolean) =>
  basket(170, {
    handle: false,
    content: group(
      cucumber.ink().turn(-12).at(-46, 40),
      ...(taken ? [tail.ink().at(0, 44)] : []),
      cucumber.ink().turn(10).at(44, 40),
    ),
  });

export const pictures = {
  beach: placeCard('beach', { ground: 0.6 }),
  ...states({
    crocodile: crocodile('puzzled'),
    crocodileNo: crocodile('worry'),
    crocodileAmused: crocodile('shy'),
    crocodileHappy: crocodile('happy', true),
  }),
  hippo: draw('🦛', 190),
  seal: draw('🦭', 170),
  ...states({ tortoise: animal('tortoise', 130), tortoiseHiding: animal('tortoise', 130, { pose: 'hide' }) }),
  ...states({
    bag: shopping(true),
    bagOpen: shopping(false),
    /** The cucumbers stretch, and stare after him. */
    bagAmazed: basket(170, {
      handle: false,
      content: group(...[-1, 1].map((side) => amazedCucumber.turn(8 * side).at(40 * side, 50))),
    }),
  }),
  ...states({
    /** A swimming toy, of which the tail looks out, with its valve. */
    toy: group(animal('crocodile', 102).flip().ink(), rect(14, 18, 'rose', 4).ink().turn(-30).at(-56, 24)),
    /** Without its air. */
    toyFlat: animal('crocodile', 100, { face: 'dizzy' }).scale(1, 0.5).at(-70, -28),
  }),
  /** "Pfff… I'm inflatable!" */
  inflatable: bubble('噗……我是充气的！', 'middle'),
  baby: animal('crocodile', 92, { face: 'shy' }),
  circle: markerRing(210),
  /** "I… I'm a cucumber." */
  excuse: bubble('我…我是黄瓜', 'left'),
  no: bubble('不是他！', 'left'),
};
