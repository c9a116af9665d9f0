import {
  type Art,
  animal,
  bigFace,
  bubble,
  card,
  type Face,
  frame,
  group,
  magnifier,
  markerRing,
  place,
  states,
  stroke,
} from '#draw';

const cat = bigFace('cat', 128).at(-160, -22);
const pig = bigFace('pig', 128).at(0, -22);
const rabbit = bigFace('rabbit', 122).at(160, -28);
const photo = card(frame(500, 240, place('meadow', 500, 240, 0.3), cat, pig, rabbit), 18);

const lash = stroke('M6 -5Q18 -6 23 -18', 4, 'ink').plain();
const leftLash = (face: Art) => lash.flip().at(...face.spot('leftEye'));
const rightLash = (face: Art) => lash.at(...face.spot('rightEye'));

const owl = (face: Face) => group(animal('owl', 120, { face }).ink(), magnifier(84).at(-78, -6));

export const pictures = {
  photo,
  icon: group(photo, leftLash(cat), rightLash(cat), rightLash(pig), leftLash(rabbit), rightLash(rabbit)),
  circle: markerRing(150),
  ...states({ owl: owl('puzzled'), owlDizzy: owl('dizzy'), owlHappy: owl('happy') }),
  /** "They look just the same…" */
  same: bubble('看着一模一样啊……', 'right'),
  /** "My eyes are swimming!" */
  dizzy: bubble('眼睛都看花啦！', 'right'),
  /** "Five eyelashes more!" */
  lashes: bubble('多了五根睫毛！', 'right'),
};
