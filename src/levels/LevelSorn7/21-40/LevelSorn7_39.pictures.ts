import {
  type Art,
  animal,
  badge,
  bigFace,
  bubble,
  button,
  type Colour,
  darker,
  draw,
  egg,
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

const FACE = 190;
const dab = (width: number, height: number, colour: Colour) =>
  group(oval(width + 7, height + 7, darker(colour, 0.25)).plain(), oval(width, height, colour).plain());
const lips = (face: Face) => {
  const bend = face === 'pout' ? -10 : 12;
  return group(
    fill('M-50 0Q-30 -24 -12 -20Q0 -12 12 -20Q30 -24 50 0Q28 26 0 26Q-28 26 -50 0Z', 'red', 4),
    stroke(`M-34 1Q0 ${bend} 34 1`, 5, darker('red', 0.4)),
  );
};
const heart = (colour: Colour) =>
  fill('M0 30C-44 4 -34 -30 -12 -26Q-2 -24 0 -14Q2 -24 12 -26C34 -30 44 4 0 30Z', colour, 8);
const both = (part: (side: 1 | -1) => Art) => [part(-1), part(1)];

/** An egg in its cup, made up layer over layer: lipstick, rouge, eye shadow and at last the powder. */
const madeUp = (face: Face) =>
  group(
    egg(330, { colour: 'sand' }).ink(),
    // Painted bands, as on every Easter egg.
    stroke('M-84 -66Q0 -40 84 -66M-116 66Q0 104 116 66', 9, 'amber').plain(),
    fill('M-66 0H66Q60 44 36 56H-36Q-60 44 -66 0Z', 'cyan', 12).ink().at(0, -174),
    draw('🎀', 108).ink().at(0, 150),
    lips(face).at(0, -50),
    ...both((side) => group(heart(darker('pink', 0.2)).plain().scale(1.08), heart('pink').plain()).at(side * 56, -32)),
    ...both((side) => dab(66, 62, '#9FB4F5').at(side * 40, 8)),
    dab(78, 40, 'white').at(0, 34),
    ...both((side) =>
      oval(9, 9, 'white')
        .plain()
        .at(side * 50, 52),
    ),
    bigFace('woman', FACE, { face, only: 'eyes' }),
  );

/** What has been in the egg all the time: a chick, with the shell for a hat and the same make-up. */
const hatched = group(
  oval(64, 96, 'amber').turn(-50).at(-112, 50).ink(),
  oval(64, 96, 'amber').turn(50).at(112, 50).ink(),
  oval(206, 226, 'yellow').at(0, 34).ink(),
  group(
    ...both((side) =>
      heart('pink')
        .plain()
        .at(side * 66, -26),
    ),
    ...both((side) => dab(66, 62, '#9FB4F5').at(side * 40, 8)),
    dab(60, 30, 'white').at(0, 40),
    bigFace('woman', FACE, { face: 'love', only: 'eyes' }),
    fill('M-34 0Q0 -34 34 0Q0 12 -34 0Z', 'red', 5).ink().at(0, -26),
    fill('M-24 0H24Q0 34 -24 0Z', darker('red', 0.25), 5).ink().at(0, -40),
  ).at(0, 52),
  egg(330, { colour: 'sand', cracked: true, only: 'bottom' }).at(0, -40).ink(),
  stroke('M-108 96Q0 130 108 96', 9, 'amber').plain(),
  fill('M-66 0H66Q62 66 38 88H-38Q-62 66 -66 0Z', 'cyan', 12).ink().at(0, -174),
  group(egg(330, { colour: 'sand', cracked: true, only: 'top' }).ink(), draw('🎀', 108).ink().at(0, 150))
    .scale(0.46)
    .turn(9)
    .at(4, 108),
);
const card = (text: string) => group(panel(112, 84, 'white', 14), word(text, 34));

export const pictures = {
  room: placeCard('room', { colouring: 'pink' }),
  ...states({ girl: madeUp('smile'), girlPouting: madeUp('pout'), face: madeUp('happy'), girlHappy: hatched }),
  /** "Make-up, at the age of nought?" */
  mum: group(animal('hen', 220, { face: 'shock', open: true }).ink(), bubble('零岁就化妆？', 'left').at(-20, 175)),
  dialog: bubble('一层盖一层，\n美吧？', 'left'),
  frames: group(...steps(0, 4).map((i) => group(panel(114, 92, 'sand', 14), badge(38, i + 1)).at(i * 120 - 180, 0))),
  text1: card('扑粉'),
  text2: card('画眼影'),
  text3: card('打腮红'),
  text4: card('涂口红'),
  bt: button(200, 84, 'amber', '确定'),
};
