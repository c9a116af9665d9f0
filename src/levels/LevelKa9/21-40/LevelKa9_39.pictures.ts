import {
  badge,
  bubble,
  button,
  card,
  draw,
  egg,
  type Face,
  frame,
  group,
  melt,
  oval,
  panel,
  place,
  rect,
  stroke,
  withFace,
} from '#draw';

const hair = stroke('M0 0C-14 -22 14 -40 0 -66', 6, 'hair').plain();
/** The hairs that are left, by their angles from the top of the head. */
const ANGLES = [-40, -20, 0, 20, 40];
const onHead = (part: typeof hair, angle: number) => part.at(0, 100).turn(angle).at(0, 42);

const numbers = ANGLES.map((angle, i) =>
  onHead(
    badge(38, i + 1)
      .turn(-angle)
      .at(0, 88),
    angle,
  ),
);

const mrEgg = (face: Face, ...more: (typeof hair)[]) =>
  frame(
    340,
    560,
    ...ANGLES.map((angle) => onHead(hair, angle)),
    withFace(egg(300), face, { at: [0, -5] }).ink(),
    draw('🎀', 80).ink().at(0, -120),
    ...more,
  );

/** The x of the hairs that are caught in the comb. */
const CAUGHT = [-48, 0, 48];
/** A comb with its teeth up, and a back that has room for a face. */
const combBody = melt(
  rect(176, 84, 'pink', 22).at(0, -50),
  ...[-72, -48, -24, 0, 24, 48, 72].map((x) => rect(11, 46, 'pink', 5).at(x, 0)),
).ink();
const comb = frame(190, 220, ...CAUGHT.map((x) => hair.at(x, 0)), combBody);

const combCounted = group(comb, ...CAUGHT.map((x, i) => badge(38, i + 6, { colour: 'pink' }).at(x, 90)));

export const pictures = {
  bathroom: card(place('bathroom', 510, 590, 0.35)),
  role: mrEgg('smug'),
  eggOffended: mrEgg('angry'),
  eggCounted: mrEgg('shock', ...numbers),
  eggRobbed: mrEgg('cry', ...numbers),
  comb,
  /** The comb has a face under its three hairs, and Mr Egg's bow. */
  combProud: group(
    combCounted,
    withFace(oval(120, 70, 'pink').fade(0), 'smug', { width: 110 })
      .at(0, -50)
      .plain(),
    draw('🎀', 44).ink().at(70, 6),
  ),
  /** "Now I have a hairstyle!" */
  styled: bubble('我也有\n发型啦！', 'middle'),
  combCounted,
  box: panel(300, 80),
  button: button(150, 80),
};
