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
  bust(who, 146, { face: 'smile' }).pin('eyes', [x, y]).endsAt('bottom');
const cat = sitter('cat', -160, -10);
const pig = sitter('pig', 0, -10);
const rabbit = sitter('rabbit', 162, -34);
const photo = card(frame(500, 240, place('meadow', 500, 240, 0.3), cat, pig, rabbit), 18);

/** The photo with `lash` at five of its six eyes: the pig has only one. */
const withLashes = (lash: Art) =>
  group(
    photo,
    ...[cat, rabbit].map((face) => lash.flip().at(...face.spot('leftEye'))),
    ...[cat, pig, rabbit].map((face) => lash.at(...face.spot('rightEye'))),
  );

const owl = (face: Face) => animal('owl', 120, { face });
/** The owl with the lash that the pig lacks. */
const owlInLash = (face: Face) => {
  const figure = owl(face);
  const [x, y] = figure.spot('eyes');
  return group(
    figure.ink(),
    stroke('M0 0Q26 -2 34 -24Q38 -42 24 -42', 7, 'ink')
      .plain()
      .at(x + 22, y),
  );
};

export const pictures = {
  photo,
  icon: withLashes(stroke('M7 -6Q21 -7 27 -21', 4, 'ink').plain()),
  iconCurled: withLashes(stroke('M7 -6Q30 -7 36 -26Q38 -39 28 -39', 5, 'ink').plain()),
  magnifier: magnifier(170),
  circle: markerRing(150),
  ...states({
    owl: owl('puzzled'),
    owlDizzy: owl('dizzy'),
    owlHappy: owlInLash('smug'),
    owlCaught: owlInLash('scared'),
  }),
  /** "They look just the same…" */
  same: bubble('看着一模\n一样啊……', 'right'),
  /** "Eh, was that there above?" */
  odd: bubble('咦？上面那张\n有这个吗？', 'right'),
  /** "Every single eye counts!" */
  eachEye: bubble('每只眼睛\n都要算！', 'right'),
  /** "Somebody is a lash short!" */
  oneShort: bubble('有人少了\n一根睫毛！', 'right'),
  /** "My eyes are swimming!" */
  dizzy: bubble('眼睛都看花啦！', 'right'),
  /** "Take it, and look closely." */
  lent: bubble('拿去，凑近看！', 'right'),
  /** The pig in the photo: "Give me back my lash!" */
  thief: bubble('还我睫毛！', 'topRight'),
  /** "Piggy's other lash? I'm wearing it!" */
  lashes: bubble('小猪掉的那根\n我戴上啦！', 'right'),
};
