import {
  type Art,
  animal,
  bubble,
  bust,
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

const sitter = (who: 'cat' | 'pig' | 'rabbit', x: number, y: number) =>
  bust(who, 124).pin('eyes', [x, y]).endsAt('bottom');
const cat = sitter('cat', -160, -12);
const pig = sitter('pig', 0, -12);
const rabbit = sitter('rabbit', 160, -22);
const photo = card(frame(500, 240, place('meadow', 500, 240, 0.3), cat, pig, rabbit), 18);

/** The photo with `lash` at five of its six eyes: the pig has only one. */
const withLashes = (lash: Art) =>
  group(
    photo,
    ...[cat, rabbit].map((face) => lash.flip().at(...face.spot('leftEye'))),
    ...[cat, pig, rabbit].map((face) => lash.at(...face.spot('rightEye'))),
  );

const owl = (face: Face) => group(animal('owl', 120, { face }).ink(), magnifier(84).at(-78, -6));

export const pictures = {
  photo,
  icon: withLashes(stroke('M6 -5Q18 -6 23 -18', 4, 'ink').plain()),
  iconCurled: withLashes(stroke('M6 -5Q26 -6 31 -22Q33 -33 24 -33', 5, 'ink').plain()),
  circle: markerRing(150),
  ...states({ owl: owl('puzzled'), owlDizzy: owl('dizzy'), owlHappy: owl('happy') }),
  /** "They look just the same…" */
  same: bubble('看着一模一样啊……', 'right'),
  /** "My eyes are swimming!" */
  dizzy: bubble('眼睛都看花啦！', 'right'),
  /** "It's mine. Come closer yourself!" */
  mine: bubble('不借！你凑近点看', 'right'),
  /** "Piggy, you've dropped one!" */
  lashes: bubble('小猪，你掉了一根！', 'right'),
};
