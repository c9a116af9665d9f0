import {
  type Art,
  badge,
  bigFace,
  bubble,
  bust,
  button,
  type Colour,
  darker,
  type Face,
  fill,
  group,
  oval,
  panel,
  placeCard,
  states,
  steps,
  stroke,
  word,
} from '#draw';

const FACE = 230;
const dab = (width: number, height: number, colour: Colour) =>
  group(oval(width + 8, height + 8, darker(colour, 0.25)).plain(), oval(width, height, colour).plain());
const lips = (face: Face) => {
  const bend = face === 'pout' ? -14 : 16;
  return group(
    fill('M-72 4Q-44 -34 -16 -30Q0 -20 16 -30Q44 -34 72 4Q40 38 0 38Q-40 38 -72 4Z', 'red', 4),
    stroke(`M-50 2Q0 ${bend} 50 2`, 6, darker('red', 0.4)),
  );
};
const both = (part: (side: 1 | -1) => Art) => [part(-1), part(1)];

/** Her make-up, layer over layer: lipstick, rouge, eye shadow and at last the powder. */
const madeUp = (face: Face) =>
  group(
    bust('woman', FACE, { face, clothes: 'robe', colour: 'lilac', without: ['eyes', 'mouth'] }),
    lips(face).at(0, -64),
    ...both((side) => dab(76, 76, 'pink').at(side * 74, -38)),
    ...both((side) => dab(84, 88, 'cyan').at(side * 48, 14)),
    dab(116, 54, 'white').at(0, 50),
    bigFace('woman', FACE, { face, only: 'eyes' }),
  );
const card = (text: string) => group(panel(112, 84, 'white', 14), word(text, 34));

export const pictures = {
  room: placeCard('room', { colouring: 'pink' }),
  ...states({ girl: madeUp('smug'), girlPouting: madeUp('pout'), face: madeUp('happy'), girlHappy: madeUp('love') }),
  dialog: bubble('一层盖一层，\n美吧？', 'left'),
  frames: group(...steps(0, 4).map((i) => group(panel(114, 92, 'sand', 14), badge(38, i + 1)).at(i * 120 - 180, 0))),
  text1: card('扑粉'),
  text2: card('画眼影'),
  text3: card('打腮红'),
  text4: card('涂口红'),
  bt: button(200, 84, 'amber', '确定'),
};
