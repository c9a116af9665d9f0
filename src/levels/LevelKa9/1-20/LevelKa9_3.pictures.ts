import {
  type Art,
  bubble,
  draw,
  type Face,
  group,
  melt,
  moon,
  oval,
  path,
  placeCard,
  row,
  states,
  stroke,
  withFace,
  word,
} from '#draw';

/** One arm of the whirl, in a box with the middle of the hole in its middle. */
const arm = path('M-26 -72C-24 -98 0 -110 28 -104C62 -96 88 -68 94 -36C70 -66 30 -84 -26 -72Z', 236, 236, 'purple');

/** An eye of the black hole, looking up at the stars. */
const eye = group(oval(30, 34, 'white'), oval(14, 17, 'ink').at(-3, 6), oval(5, 6, 'white').at(-5, 10));

/** The black hole without a face. */
const whirl = group(
  oval(236, 236, 'plum'),
  ...[0, 72, 144, 216, 288].map((degrees) => arm.turn(degrees)),
  oval(146, 146, 'night'),
);
/** The black hole with these eyes and this mouth. */
const hole = (eyes: Art, mouth: Art) =>
  group(whirl, ...[-1, 1].map((side) => oval(20, 11, 'rose').at(side * 44, -6)), eyes.at(0, 22), mouth.at(0, -30));

const star = (face: Face) => withFace(draw('⭐', 112), face, { width: 50, at: [0, -6] });

/** A starfish on a space walk: five round arms with dots, in a bubble of air. */
function starfish(face: Face, inBubble = true) {
  const limb = group(stroke('M0 0Q-5 -24 3 -42', 26, 'amber'), oval(6, 6, 'white').at(1, 40));
  const body = melt(...[0, 72, 144, 216, 288].map((degrees) => limb.turn(degrees)), oval(66, 66, 'amber'));
  const creature = withFace(body, face, { width: 48, at: [0, 0] });
  return inBubble ? group(oval(136, 136, 'sky').plain().fade(0.25), creature) : creature;
}

export const pictures = {
  space: placeCard('space'),
  ...states({
    hole: hole(row([eye, eye], 22), group(oval(54, 40, 'rose'), oval(36, 17, 'blush').at(0, -10))),
    /** "I can't reach!" */
    holeReaching: group(
      hole(row([eye, eye], 22), group(oval(66, 54, 'rose'), oval(44, 24, 'blush').at(0, -14))),
      bubble('够不着！').ink().at(10, 150),
    ),
    /** Too salty: it screws up its eyes and sticks out its tongue. */
    holeDisgusted: hole(
      stroke('M-38 -12L-16 0L-38 12M38 -12L16 0L38 12', 7, 'white'),
      group(oval(30, 44, 'lime').at(0, -10), stroke('M-24 -8Q0 -16 24 -8', 7, 'white')),
    ),
    holeFull: hole(
      stroke('M-40 6Q-26 -14 -12 6M12 6Q26 -14 40 6', 7, 'white'),
      stroke('M-16 -8Q0 8 16 -8', 7, 'white'),
    ),
  }),
  star: star('smile'),
  ...states({
    moon: moon(180, 'sly'),
    moonCaught: moon(180, 'shock'),
    moonConsoled: moon(180, 'smug'),
    moonRobbed: group(moon(180, 'cry'), bubble('那是我的发卡！', 'right').ink().at(-150, 92)),
  }),
  ...states({
    starfish: starfish('smile'),
    starfishCross: group(starfish('angry'), bubble('我是海星！').ink().at(30, 150)),
    starfishWorn: group(
      starfish('furious', false).scale(0.75).turn(20).ink(),
      bubble('放开，我是海星！', 'right').ink().at(-138, 66),
    ),
  }),
  burp: bubble(row([word('嗝～', 44), draw('⭐', 40).ink()], 8)),
};
